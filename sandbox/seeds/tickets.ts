import type { Market, Ticket } from '../data/model';
import { account } from './people';

const DAY = 24 * 60 * 60 * 1000;

type Row = [Ticket['status'], subject: string, option: string, order: string | null, days: number];
const rows: Row[] = [
  ['new', 'El correo dice entregado y no recibí nada', 'compra_no_llega', '10023417', 0.1],
  ['open', 'Pagué dos veces la misma compra', 'compra_pago', '10022980', 1],
  ['pending', 'El vestido tiene el cierre roto', 'compra_cambio', '10022851', 3],
  ['solved', 'Necesito cambiar mi mail', 'cuenta_datos', null, 20],
  ['closed', 'No me llega el código al celular', 'cuenta_datos', null, 90],
];

/** One in each status. */
export function addTickets(market: Market) {
  const requester = account(market, 'buyer');
  for (const [status, subject, option, order, days] of rows) {
    const updated = new Date(Date.now() - days * DAY);
    market.tickets.push({ id: market.newId(), requester, status, subject, option, order, updated });
  }
}
