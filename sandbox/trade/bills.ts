/*
 * Works out a seller's commission for a period and mails it. The period travels inside the
 * reference, so nothing is stored between finding bills and mailing them.
 */
import { refuse } from '../core/refuse';
import type { Market, User } from '../data/model';
import { send } from '../data/pins';
import { cents, sum } from './amounts';
import { proceedsOf } from './totals';

/**
 * What the marketplace bills a seller: its commission on all sales that were finished between two moments, in
 * Unix seconds.
 */
function bill(user: User, from: number, to: number) {
  const finished = user.sales.filter(({ finalized }) => {
    // An unfinished sale counts as -0.001 seconds, which keeps it out of any range starting at
    // zero or later.
    const second = (finalized?.getTime() ?? -1) / 1000;
    return second >= from && second <= to;
  });
  // A negative subtotal counts as zero. A subtotal of 10,000 at 30 percent gives 3,000.
  const parts = finished.flatMap((order) =>
    order.sales
      .filter(({ seller }) => seller === user)
      .map((sale) => cents((Math.max(0, proceedsOf(order, sale).subtotal) * sale.commission) / 100)),
  );
  return { sales: parts.length, total: sum(parts) };
}

const referenceOf = ({ id }: User, from: number, to: number) => `facturas-${id}-${from}-${to}`;

export function findBills(user: User, from: number, to: number): string {
  if (!bill(user, from, to).total) throw refuse(404, 'No bills found');
  return referenceOf(user, from, to);
}

export function mailBills(market: Market, user: User, month: string, reference: string) {
  // `facturas-7-0-100` gives 0 and 100. Rebuilding the reference below refuses another user's id.
  const [from = 0, to = 0] = reference.split('-').slice(2).map(Number);
  const { sales, total } = bill(user, from, to);
  if (!total || reference !== referenceOf(user, from, to)) throw refuse(400, 'There are no such bills');
  const text = `Tus facturas de ${month}: $${total} de comisiones por ${sales} ${sales > 1 ? 'ventas' : 'venta'}.`;
  send(market, { to: user.email ?? user.username, channel: 'EMAIL', text });
}
