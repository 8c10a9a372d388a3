import type { CommentRecord } from '~/base/records/comment';
import { flatArr } from '~/base/threads';
import type { Deed } from '../core/deed';

/** The server may write signs and accents in its own way. */
const lettersOf = (text: string) => text.replace(/[^a-z\d]/gi, '');
export const isSameText = (one: string, other: string) => lettersOf(one) === lettersOf(other);

interface Message<Said> {
  /** The conversation, as nothing else is called. */
  to: string;
  text: string;
  /** The writer's last message, as far as she knows. */
  last: Said | undefined;
  /** And as it is now. */
  readLast: () => Promise<Said | undefined>;
  textOf: (said: Said) => string;
}

/**
 * A message as a deed. The same words may be sent again on purpose: only one that wasn't there when she wrote them is
 * the one that she sent.
 */
export const messageDeed = <Said extends { id: number }>({
  to,
  text,
  last,
  readLast,
  textOf,
}: Message<Said>): Pick<Deed<Said>, 'of' | 'find'> => ({
  of: `message to ${to} after ${last?.id}: ${text}`,
  find: async () => {
    const now = await readLast();
    return now && now.id !== last?.id && isSameText(textOf(now), text) && now;
  },
});

/** Somebody's latest word about a question. */
export const lastBy = (user: number | null, thread: CommentRecord | undefined): CommentRecord | undefined =>
  flatArr(thread && [thread], 'child_comments').findLast(({ author }) => author.id === user);
