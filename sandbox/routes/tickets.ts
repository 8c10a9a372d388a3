import { member, open } from '../core/call';
import { ticketOptions, ticketRecord } from '../data/tickets';

export const tickets = [
  member('GET /users/{user}/tickets', {}, ({ me, market }) => ({
    requests: market.tickets.filter(({ requester }) => requester === me).map(ticketRecord),
  })),
  open('GET /option/fields', {}, () => ticketOptions),
];
