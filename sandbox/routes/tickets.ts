import { member } from '../core/call';
import { ticketRecord } from '../data/tickets';

export const tickets = [
  member('GET /users/{user}/tickets', {}, ({ me, market }) => ({
    requests: market.tickets.filter(({ requester }) => requester === me).map(ticketRecord),
  })),
];
