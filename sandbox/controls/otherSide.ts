import { open } from '../core/call';
import { flag, optional, text } from '../core/fields';
import { found } from '../data/find';
import type { Market } from '../data/model';
import { settle } from '../trade/payments';

/** By the number of a purchase or of one of its orders. */
const anyPurchase = (market: Market, id: number) =>
  found(market.purchases.get(id) ?? market.orders.get(id)?.purchase);

/** What somebody else does. */
export const otherSide = [
  open(
    'POST /orders/{id}/payments',
    { body: { accept: flag, reason: optional(text) } },
    ({ market, path, body }) => settle(market, anyPurchase(market, path.id), body.accept, body.reason),
  ),
];
