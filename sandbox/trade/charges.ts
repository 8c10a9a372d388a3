import type { Market, Payment, Purchase } from '../data/model';
import { sum } from './amounts';
import { creditUsed, restOf } from './totals';

/** Notes that a buyer has paid. Without a payment it was account money. */
export function charge(market: Market, { id }: Purchase, payment: Payment | null, value: number) {
  const from = payment ? (payment.card ?? payment.method ?? payment.type) : 'account';
  if (value > 0) market.charges.push({ purchase: id, from, value });
}

/** Notes all that the buyer has paid for a purchase, unless it was before the sandbox started. */
export function chargeAll(market: Market, purchase: Purchase, at: Date) {
  if (!market.opened || at < market.opened) return;
  if (purchase.payment) charge(market, purchase, purchase.payment, restOf(purchase));
  charge(market, purchase, null, sum(purchase.orders.map(creditUsed)));
}

/** The gateway keeps to what it has accepted, although the purchase doesn't wait for this payment any more. */
export function chargeAccepted(market: Market, purchase: Purchase) {
  const { payment } = purchase;
  if (payment?.verdict?.accept) charge(market, purchase, payment, restOf(purchase));
}
