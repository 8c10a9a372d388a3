/*
 * Turns what a user does with help desk tickets into requests: `call` reaches the service, and
 * `done` reads the response body into the payload of the matching family. Requests that change
 * something also carry a `deed`, whose `find` or `readLast` looks on the server for the result of
 * an earlier try. For tickets, what `find` returns has the shape of a normal response body, so the
 * same `done` can read it.
 */
import type { Id } from '~/base/address';
import type { TicketCommentRecord, TicketRecord } from '~/base/records/support';
import type { PickedFile } from '~/platform/file.types';
import { isSameText, messageDeed } from '../comments/messageDeed';
import { items, list, lists, record, type Raw } from '../core/body';
import type { Answer } from '../core/client';
import { creator } from '../core/request';
import { getUser } from '../core/session';
import { userService } from '../users/service';
import { fieldOf, isOver } from './facts';
import * as f from './families';
import { ticketsService } from './service';

type About = Raw<{ request: TicketRecord }>;
const about = (body: About) => record(body, 'request');
/**
 * `items` takes a list, so the single ticket is wrapped in an array. Its result is not used:
 * `info` is returned as `about` made it.
 */
const wholeTicket = (body: About) => {
  const info = about(body);
  items([info.request], 'id', 'status', 'fields');
  return info;
};
const commentsIn = (body: Raw<{ comments: TicketCommentRecord[] }>) =>
  items(lists(body, 'comments').comments, 'id', 'html_body', 'attachments');
/**
 * Goes past the store: nothing is dispatched, so a check on the server doesn't touch the comments
 * that are kept in the state.
 */
const commentsNow = async (ticketId: Id) => commentsIn((await ticketsService.getComments(ticketId)).data);

/** The text of a comment, without the HTML that the help desk adds. */
const textOf = ({ html_body }: TicketCommentRecord) => html_body.replace(/<[^>]*>|&#?\w+;/g, '');

export const getTicketComments = creator(f.getTicketComments, (ticketId: Id) => ({
  call: () => ticketsService.getComments(ticketId),
  expect: 200,
  done: (body) => ({ payload: { comments: commentsIn(body) } }),
}));
export const getTicketInfo = creator(f.getTicketInfo, (ticketId: Id) => ({
  call: () => ticketsService.getTicketInfo(ticketId),
  expect: 200,
  done: (body) => ({ payload: wholeTicket(body) }),
}));
export const addTicketComment = creator(
  f.addTicketComment,
  (comment: string, ticketId: Id, files: readonly PickedFile[], authorId: number) => ({
    call: () => ticketsService.postComment(comment, ticketId, files),
    deed: ({ getState }) => {
      // Relies on the comments being in order of time, so that the last match is the author's
      // newest; undefined if there is none.
      const lastIn = (comments: TicketCommentRecord[]) =>
        comments.findLast(({ author_id }) => author_id === authorId);
      return messageDeed({
        to: `ticket ${ticketId}`,
        text: comment,
        files,
        last: lastIn(getState().tickets.comments),
        readLast: async () => lastIn(await commentsNow(ticketId)),
        textOf,
        countFiles: ({ attachments }) => attachments.length,
      });
    },
    expect: 200,
  }),
);

type Files = readonly PickedFile[];
interface Created {
  request: TicketRecord;
  /** The files that were sent, if the response was lost. The user may have chosen others before her next try. */
  sent?: Files;
}

/**
 * Finds an open ticket with the same texts about the same order, and with as many files. An older one counts too, because
 * nobody needs the same ticket twice.
 */
async function findTicket(
  subject: string,
  comment: string,
  order: string,
  sent: Files,
): Promise<Created | undefined> {
  const { requests } = lists((await userService.getTickets(getUser()!)).data, 'requests');
  const isAlike = (ticket: TicketRecord) =>
    !isOver(ticket) && isSameText(ticket.subject, subject) && fieldOf(ticket, 'order') === order;
  for (const request of requests.filter(isAlike)) {
    // The first comment counts as the ticket's own text. A ticket without comments is skipped, and
    // so is one with too few attachments: for two sent files, one attachment isn't enough, but
    // three are. Tickets are read one after another, so a match saves the remaining requests.
    const [description] = await commentsNow(request.id);
    if (!description || !isSameText(textOf(description), comment)) continue;
    if (description.attachments.length >= sent.length) return { request, sent };
  }
  return undefined;
}

/** `of` leaves out the files, so that a second try with others doesn't create a second ticket. */
export const addTicket = creator(
  f.addTicket,
  (subject: string, comment: string, order: string, option: string, files: Files) => ({
    call: (): Promise<Answer<Created>> => ticketsService.postTicket(subject, comment, order, option, files),
    deed: () => ({
      of: `ticket about ${order}: ${subject} ${comment}`,
      find: () => findTicket(subject, comment, order, files),
    }),
    expect: 200,
    done: (body) => {
      const { request, sent = files } = record(body, 'request');
      // A normal response has no `sent`, so `files` is compared with itself and nothing is
      // lacking. If `find` gave sent [a] and the user now sends [a, b], b has no match by `uri`
      // and the result is true.
      const lacksFiles = files.some(({ uri }) => !sent.some((one) => one.uri === uri));
      return { payload: { data: { request }, lacksFiles } };
    },
    log: true,
  }),
);
export const closeTicket = creator(f.closeTicket, (ticketId: Id) => ({
  call: () => ticketsService.closeTicket(ticketId),
  deed: () => ({
    find: async () => {
      const now = wholeTicket((await ticketsService.getTicketInfo(ticketId)).data);
      // False while the ticket is still open; with status 'solved' or 'closed' it is the whole
      // ticket, which `done` reads like the response to the closing.
      return isOver(now.request) && now;
    },
  }),
  expect: 200,
  done: (body) => ({ payload: { data: wholeTicket(body) } }),
}));
export const getTicketFields = creator(f.getTicketFields, () => ({
  call: ticketsService.getTicketFields,
  expect: 'any',
  done: (body) => ({ payload: { data: list(body, 'name', 'value') } }),
}));

export const { removeLastTicketCreated, clearComments } = f;
export const postedComment = (didCommentStatus: boolean) =>
  f.postedComment({ payload: { didCommentStatus } });
