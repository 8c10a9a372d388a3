/*
 * Lets a test or a person play the help desk: list tickets, answer them, set their status and open
 * or close the live chat. Tickets and the chat flag live in the market, so changes made here are
 * seen by whatever else reads it. The list is sorted as a copy, which leaves market.tickets in its
 * own order.
 */
import { open } from '../core/call';
import { filled, flag, list, oneOf, optional } from '../core/fields';
import { pdf } from '../core/pdf';
import { found } from '../data/find';
import type { Market, Ticket, TicketFile } from '../data/model';
import { garmentPhoto } from '../data/photos';
import { answerTicket, keepFile, typed } from '../data/tickets';

const theTicket = (market: Market, id: number): Ticket =>
  found(market.tickets.find((ticket) => ticket.id === id));

/**
 * Makes an attachment for an answer. A pdf gets real bytes and goes through keepFile, while both
 * image kinds describe the same garment photo and differ only in their type, such as image/png.
 */
function sample(market: Market, kind: 'jpeg' | 'png' | 'pdf'): TicketFile {
  if (kind === 'pdf')
    return keepFile(market, { name: 'guia.pdf', type: 'application/pdf', bytes: pdf(['Paso a paso']) });
  const photo = garmentPhoto('t-shirt', 'a9c5a0');
  return { id: market.newId(), type: `image/${kind}`, photo, hasThumbnail: true };
}

/** What the staff of the help desk do. */
export const helpDesk = [
  open('GET /tickets', {}, ({ market }) =>
    market.tickets
      .toSorted((a, b) => b.updated.getTime() - a.updated.getTime())
      .map(({ id, subject, status, requester }) => ({ id, subject, status, requester: requester.username })),
  ),
  open(
    'POST /tickets/{id}/comments',
    { body: { comment: filled, files: optional(list(oneOf('jpeg', 'png', 'pdf'))) } },
    ({ market, path, body }) =>
      answerTicket(market, theTicket(market, path.id), {
        html: typed(body.comment),
        files: body.files?.map((kind) => sample(market, kind)),
      }),
  ),
  open(
    'PATCH /tickets/{id}',
    { body: { status: oneOf('new', 'open', 'pending', 'solved', 'closed') } },
    ({ market, path, body }) => {
      // The new date also moves the ticket to the top of GET /tickets, which puts the latest
      // update first.
      Object.assign(theTicket(market, path.id), { status: body.status, updated: new Date() });
    },
  ),
  open('GET /help', {}, ({ market }) => ({ live_chat: market.isChatStaffed })),
  open('PATCH /help', { body: { live_chat: flag } }, ({ market, body }) => {
    market.isChatStaffed = body.live_chat;
    // Returns the body as the response, in the same shape as GET /help.
    return body;
  }),
];
