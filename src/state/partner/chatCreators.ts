import { items, list, lists, record } from '../core/body';
import { refusal } from '../core/failure';
import { creator } from '../core/request';
import * as f from './chatFamilies';
import { partnerService, type WrittenMessage } from './service';

/** Opens the chat with its newest messages; with the id of the oldest one held, those before it come too. */
export const getPartnerRelationsMessages = creator(
  f.getPartnerRelationsMessages,
  (relation: number, messageId?: number) => ({
    call: () => partnerService.getPartnerRelationsMessages(relation, messageId),
    expect: 200,
    requested: { relation },
    done: (body) => {
      const page = lists(body, 'messages');
      items(page.messages, 'id', 'date_created');
      return { relation, payload: page };
    },
    errored: refusal,
  }),
);

export const postPartnerMessage = creator(
  f.postPartnerMessage,
  (relation: number, message: WrittenMessage) => ({
    call: () => partnerService.postMessage(relation, message),
    expect: 200,
    done: (body) => ({ relation, payload: record(body, 'id', 'date_created') }),
    errored: refusal,
  }),
);

export const getLastMessageDate = creator(f.getLastMessageDate, (relation: number) => ({
  call: () => partnerService.getLastMessageDate(relation),
  expect: 200,
  done: (body) => ({ relation, payload: record(body).last_message_at }),
  errored: refusal,
}));

/** `datetime`: in UTC, to the millisecond. */
export const getLatestMessages = creator(f.getLatestMessages, (relation: number, datetime: string) => ({
  call: () => partnerService.getLatestMessages(relation, datetime),
  expect: 200,
  done: (body) => ({ relation, payload: list(body, 'id', 'date_created') }),
  errored: refusal,
}));
