import type { Id } from '~/base/address';
import type { TicketRecord } from '~/base/records/support';
import type { PickedFile } from '~/platform/file.types';
import { items, list, lists, record, type Raw } from '../core/body';
import { problem } from '../core/failure';
import { creator } from '../core/request';
import * as f from './families';
import { ticketsService } from './service';

const about = (body: Raw<{ request: TicketRecord }>) => record(body, 'request');

export const getTicketComments = creator(f.getTicketComments, (ticketId: Id) => ({
  call: () => ticketsService.getComments(ticketId),
  expect: 200,
  done: (body) => ({
    payload: { comments: items(lists(body, 'comments').comments, 'id', 'html_body', 'attachments') },
  }),
}));
export const getTicketInfo = creator(f.getTicketInfo, (ticketId: Id) => ({
  call: () => ticketsService.getTicketInfo(ticketId),
  expect: 200,
  done: (body) => {
    const info = about(body);
    items([info.request], 'id', 'status', 'fields');
    return { payload: info };
  },
}));
export const addTicketComment = creator(
  f.addTicketComment,
  (comment: string, ticketId: Id, files: readonly PickedFile[], authorId: number) => ({
    call: () => ticketsService.postComment(comment, ticketId, files),
    expect: 200,
    done: (data) => ({
      payload: { data, ticketId, newComment: { html_body: comment, author_id: authorId } },
    }),
    errored: problem,
  }),
);
export const addTicket = creator(
  f.addTicket,
  (subject: string, comment: string, order: string, option: string, files: readonly PickedFile[]) => ({
    call: () => ticketsService.postTicket(subject, comment, order, option, files),
    expect: 200,
    done: (body) => ({ payload: { data: about(body) } }),
    errored: problem,
    log: true,
  }),
);
export const closeTicket = creator(f.closeTicket, (ticketId: Id) => ({
  call: () => ticketsService.closeTicket(ticketId),
  expect: 200,
  done: (body) => ({ payload: { data: about(body) } }),
  errored: problem,
}));
export const getTicketFields = creator(f.getTicketFields, () => ({
  call: ticketsService.getTicketFields,
  expect: 'any',
  done: (body) => ({ payload: { data: list(body, 'name', 'value') } }),
  errored: problem,
}));

export const { removeLastTicketCreated, clearComments } = f;
export const postedComment = (didCommentStatus: boolean) =>
  f.postedComment({ payload: { didCommentStatus } });
