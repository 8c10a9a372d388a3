import type { CommentRecord } from '~/base/records/comment';
import { flatArr } from '~/base/threads';
import type { PickedFile } from '~/platform/file.types';
import type { Deed } from '../core/deed';

/** Only plain letters and digits are compared, because the server may encode other characters differently. */
const lettersOf = (text: string) => text.replace(/[^a-z\d]/gi, '');
export const isSameText = (one: string, other: string) => lettersOf(one) === lettersOf(other);

interface Message<Said> {
  /** A name for the conversation, which no other one has. */
  to: string;
  text: string;
  files?: readonly PickedFile[];
  /** The user's last message before this one, as far as the app knows. */
  last: Said | undefined;
  /** Loads the user's last message from the server. */
  readLast: () => Promise<Said | undefined>;
  textOf: (said: Said) => string;
  /** Needed if the message can have `files`. */
  countFiles?: (said: Said) => number;
}

/**
 * The `deed` of a request that sends a message. If the response is lost, the message has arrived if the user's last
 * message on the server has the same text, all the files, and isn't `last`. Without `last`, an earlier message with the
 * same text would count too.
 */
export const messageDeed = <Said extends { id: number }>({
  to,
  text,
  files = [],
  last,
  readLast,
  textOf,
  countFiles = () => 0,
}: Message<Said>): Pick<Deed<Said>, 'of' | 'find'> => ({
  of: `message to ${to} after ${last?.id}: ${[text, ...files.map(({ uri }) => uri)].join()}`,
  find: async () => {
    const now = await readLast();
    const isNew = now && now.id !== last?.id && isSameText(textOf(now), text);
    return isNew && countFiles(now) >= files.length && now;
  },
});

/** The last message of a user in the thread of a question. */
export const lastBy = (user: number | null, thread: CommentRecord | undefined): CommentRecord | undefined =>
  flatArr(thread && [thread], 'child_comments').findLast(({ author }) => author.id === user);
