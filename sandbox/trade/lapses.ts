/*
 * Applies the deadlines of the purchases in `market.underway` each time it is called. Unpaid
 * purchases are cancelled as a whole, while orders are cancelled or finished one by one. The
 * moment when a deadline passed, not the time of the call, is handed on as the date of the change,
 * so a late call still dates it correctly.
 */
import type { Market, Order, Purchase } from '../data/model';
import { cancelOrder, cancelPurchase } from './endings';
import { expireExchange } from './exchanges';
import { tellBuyer } from './news';
import { settleDue } from './payments';
import { isOver } from './totals';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/** Returns `start` plus `later` if that moment has passed, otherwise undefined. */
function passed(start: Date | null, later = 0): Date | undefined {
  // Without a start the sum is Infinity, which makes an invalid date. Its time is NaN, the
  // comparison is false, and nothing lapses.
  const due = new Date((start?.getTime() ?? Infinity) + later);
  return due.getTime() <= Date.now() ? due : undefined;
}

function lapseUnpaid(market: Market, purchase: Purchase) {
  // Comes first, so that a payment that is due counts before the purchase can be cancelled for
  // lack of it.
  settleDue(market, purchase);
  const [order] = purchase.orders;
  const unconfirmed = order?.status === 'STATUS_CREATED' && passed(purchase.created, HOUR);
  if (unconfirmed) cancelPurchase(market, purchase, 'STATUS_CANCELLED_BY_UNCONFIRMED', unconfirmed);

  const isWaited = order?.status === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  // A payment that is being processed holds off the cancellation, however old the checkpoint is.
  const unpaid =
    isWaited && purchase.payment?.status !== 'STATUS_PROCESSING' && passed(order.checkpoint, DAY);
  if (!unpaid) return;
  cancelPurchase(market, purchase, 'STATUS_CANCELLED_BY_PAYMENT', unpaid);
  for (const each of purchase.orders) {
    tellBuyer(market, each, 'Cancelamos tu compra por falta de pago', unpaid);
  }
}

function lapse(market: Market, order: Order) {
  const { status, checkpoint } = order;
  // The seller gets a day beyond the checkpoint: if that is Monday at 10:00, the order is
  // cancelled from Tuesday at 10:00.
  const unsent = status === 'STATUS_ACCREDITED' && passed(checkpoint, DAY);
  if (unsent) cancelOrder(market, order, 'STATUS_CANCELLED_BY_REFUND', unsent);
  // The buyer asked for no exchange in time, or didn't send the products back.
  const isKept = status === 'STATUS_RECEIVED' || status === 'STATUS_CHANGE_REQUESTED';
  const kept = isKept && passed(checkpoint);
  if (kept) expireExchange(order, kept);
}

/** Cancels or finishes purchases whose deadlines have passed. One of the checks in due.ts. */
export function lapsePurchases(market: Market) {
  // Purchases leave this set during the loop, here and in `cancelPurchase`; a Set allows that
  // without skipping others.
  for (const purchase of market.underway) {
    if (!purchase.accredited) lapseUnpaid(market, purchase);
    for (const order of purchase.orders) lapse(market, order);
    if (purchase.orders.every(isOver)) market.underway.delete(purchase);
  }
}
