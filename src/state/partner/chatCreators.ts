import type { PartnerMessageRecord } from '~/base/records/partner';
import { messageDeed } from '../comments/messageDeed';
import { ask } from '../core/ask';
import { items, list, lists, record, type Raw } from '../core/body';
import { creator } from '../core/request';
import type { AppState } from '../store';
import * as f from './chatFamilies';
import { partnerService, type WrittenMessage } from './service';
import { FETCH_BUTTON, type ChatRow } from './state';

interface Page {
  messages: PartnerMessageRecord[];
  hasNextPage: boolean;
}
function readPage(body: Raw<Page>): Page {
  const page = lists(body, 'messages');
  items(page.messages, 'id', 'date_created');
  return page;
}

/** Loads the newest messages of a chat. With the id of the oldest loaded message, the page before it is loaded too. */
export const getPartnerRelationsMessages = creator(
  f.getPartnerRelationsMessages,
  (relation: number, messageId?: number) => ({
    call: () => partnerService.getPartnerRelationsMessages(relation, messageId),
    expect: 200,
    requested: { relation },
    done: (body) => ({ relation, payload: readPage(body) }),
  }),
);

/** The last of the loaded messages that the signed-in member has written. */
export const lastWritten = (
  { auth, partner }: AppState,
  rows: readonly ChatRow[] = partner.comments,
): PartnerMessageRecord | undefined =>
  rows
    .filter((row) => row !== FETCH_BUTTON)
    .findLast(({ author }) => author && author.id === auth.userDetails.partner?.id);

export const postPartnerMessage = creator(
  f.postPartnerMessage,
  (relation: number, message: WrittenMessage) => ({
    call: () => partnerService.postMessage(relation, message),
    deed: ({ getState }) =>
      messageDeed({
        to: `agreement ${relation}`,
        text: message.comment,
        files: message.attachment && [message.attachment],
        last: lastWritten(getState()),
        readLast: async () => {
          const { messages } = readPage((await partnerService.getPartnerRelationsMessages(relation)).data);
          return lastWritten(getState(), [...messages].reverse());
        },
        textOf: ({ comment }) => comment,
        countFiles: ({ attachment }) => (attachment ? 1 : 0),
      }),
    expect: 200,
    done: (body) => ({ relation, payload: record(body, 'id', 'date_created') }),
  }),
);

/** Null if nobody has written yet. */
export const getLastMessageDate = (relation: number) =>
  ask(
    () => partnerService.getLastMessageDate(relation),
    (body) => record(body).last_message_at,
    200,
  );

/** Loads the messages after `datetime`, which is an ISO date in UTC with milliseconds. */
export const getLatestMessages = creator(f.getLatestMessages, (relation: number, datetime: string) => ({
  call: () => partnerService.getLatestMessages(relation, datetime),
  expect: 200,
  done: (body) => ({ relation, payload: list(body, 'id', 'date_created') }),
}));
