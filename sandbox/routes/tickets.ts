/*
 * Lets members list, read, open, answer and close their tickets, and gives two open routes for the
 * ticket options and the state of the chat. Routes that take a ticket_id go through ownTicket
 * before they read or change anything. Tickets live in market.tickets and are changed in place, so
 * later requests see the result. Texts pass through typed and attachments through keepFile before
 * they become a comment.
 */
import { member, open } from '../core/call';
import { file, id, like, list, optional, secret, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { found } from '../data/find';
import type { Market, Ticket, User } from '../data/model';
import {
  ask,
  keepFile,
  ticketCommentRecord,
  ticketOptions,
  ticketRecord,
  typed,
  write,
} from '../data/tickets';

/**
 * Compares the requester by identity, so "me" must be the very object that the market holds; a
 * copy of the user would be refused with 403.
 */
function ownTicket(market: Market, me: User, wanted: number): Ticket {
  const ticket = found(market.tickets.find((one) => one.id === wanted));
  if (ticket.requester !== me) throw refuse(403, 'This belongs to others');
  return ticket;
}

const about = { ticket_id: id };
const files = { attachments: optional(list(file)) };
// Like a password, the text may not be blank and isn't trimmed.
const words = secret;

export const tickets = [
  member('GET /users/{user}/tickets', {}, ({ me, market }) => ({
    requests: market.tickets
      .filter(({ requester }) => requester === me)
      .toSorted((a, b) => b.updated.getTime() - a.updated.getTime())
      .map(ticketRecord),
  })),
  member('GET /ticket/info', { query: about }, ({ me, market, query }) => ({
    request: ticketRecord(ownTicket(market, me, query.ticket_id)),
  })),
  member('GET /ticket/comments', { query: about }, ({ me, market, query }) => ({
    comments: ownTicket(market, me, query.ticket_id).comments.map(ticketCommentRecord),
  })),
  member(
    'POST /tickets',
    {
      query: {
        subject: words,
        comment: words,
        order: like(/^(\d{8}|No Aplica)$/, 'eight digits or "No Aplica"'),
        option: optional(text),
      },
      body: files,
    },
    ({ me, market, query, body }) => {
      const { subject, order, option = '' } = query;
      // Joins market.tickets after its files and first comment are done, so if one of those steps
      // throws, this handler hasn't listed a half-made ticket.
      const ticket: Ticket = {
        id: market.newId(),
        requester: me,
        status: 'new',
        subject,
        option,
        order,
        updated: new Date(),
        comments: [],
      };
      // Stays undefined, not an empty list, when the request has no attachments.
      const kept = body.attachments?.map((one) => keepFile(market, one));
      write(market, ticket, me, { html: typed(query.comment), files: kept });
      market.tickets.push(ticket);
      return { request: ticketRecord(ticket) };
    },
  ),
  member(
    'POST /tickets/comments',
    { query: { ...about, comment: words }, body: files },
    ({ me, market, query, body }) => {
      // Comes before keepFile, so a refused request leaves no files behind.
      const ticket = ownTicket(market, me, query.ticket_id);
      const kept = body.attachments?.map((one) => keepFile(market, one));
      ask(market, ticket, { html: typed(query.comment), files: kept });
      return { request: ticketRecord(ticket) };
    },
  ),
  member('POST /tickets/closes', { query: about }, ({ me, market, query }) => {
    const ticket = ownTicket(market, me, query.ticket_id);
    // Closing a solved ticket again is accepted and renews its date, which moves it up in the
    // list.
    Object.assign(ticket, { status: 'solved', updated: new Date() });
    return { request: ticketRecord(ticket) };
  }),
  open('GET /option/fields', {}, () => ticketOptions),
  open('GET /live/chat/status', {}, ({ market }) => ({ live_chat: market.isChatStaffed })),
];
