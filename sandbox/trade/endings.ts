import { refuse } from '../core/refuse';
import type { Market, Order, Purchase } from '../data/model';
import { addReview } from '../data/reviews';
import { cents } from './amounts';
import { chargeAccepted } from './charges';
import { book, newMoney } from './money';
import { tellBuyer, tellSellers } from './news';
import { letGo, takeBack } from './stock';
import { creditUsed, isCancelled, statusOf, totalsOf } from './totals';

/**
 * Returns the account money that paid for an order. Money from exchanges is booked apart, because it may not
 * be withdrawn.
 */
export function returnCredit(order: Order, at: Date) {
  const back = order.credit.map(({ money, value }) => ({ money, value: -value }));
  for (const exchange of [true, false]) {
    const changes = back.filter(({ money }) => (money.from === 'exchange') === exchange);
    if (changes.length) book(order.purchase.buyer, changes, { type: 'Purchase', at, order });
  }
}

/**
 * Pays back what account money didn't cover. Bank transfers and payments through Rapipago go to the buyer's
 * account; the gateway refunds all others itself.
 */
function returnPayment(order: Order, at: Date) {
  const { payment, buyer } = order.purchase;
  const value = cents(totalsOf(order).toPay - creditUsed(order));
  if (value <= 0 || (payment?.type !== 'Bank' && payment?.method !== 'rapipago')) return;
  book(buyer, [{ money: newMoney('other'), value }], { type: 'Purchase', at, order });
}

type Unpaid = 'STATUS_CANCELLED_BY_UNCONFIRMED' | 'STATUS_CANCELLED_BY_PAYMENT' | 'STATUS_CANCELLED_BY_BUYER';

/** Cancels an unpaid purchase. Its products are on sale again, and in the buyer's cart. */
export function cancelPurchase(market: Market, purchase: Purchase, status: Unpaid, at = new Date()) {
  const { orders, buyer, discount } = purchase;
  const wasConfirmed = orders[0]?.status !== 'STATUS_CREATED';
  chargeAccepted(market, purchase);
  for (const order of orders) {
    order.status = status;
    if (!wasConfirmed) continue;
    returnCredit(order, at);
    for (const { product } of order.items) {
      letGo(market, product);
      buyer.cart.add(product);
    }
  }
  if (discount && wasConfirmed) discount.left += 1;
  market.underway.delete(purchase);
}

/** Cancels a paid order that won't be sent. Its products are on sale again only if the buyer cancelled it. */
export function cancelOrder(
  market: Market,
  order: Order,
  status: 'STATUS_CANCELLED_BY_BUYER' | 'STATUS_CANCELLED_BY_REFUND',
  at = new Date(),
) {
  order.status = status;
  returnCredit(order, at);
  returnPayment(order, at);
  if (status === 'STATUS_CANCELLED_BY_BUYER') {
    for (const { product } of order.items) takeBack(market, product);
    tellSellers(market, order, 'La compradora canceló el pedido', at);
    return;
  }
  tellBuyer(market, order, 'La vendedora no envió tu pedido: te devolvemos el dinero', at);
  const { buyer } = order.purchase;
  const text = 'La vendedora no envió el pedido.';
  addReview(market, {
    author: buyer,
    receivers: order.sales.map(({ seller }) => seller),
    stars: 1,
    text,
    at,
  });
}

export function complete(
  order: Order,
  status: 'STATUS_COMPLETED_DELIVERED' | 'STATUS_COMPLETED_UNDELIVERED',
  at: Date,
) {
  Object.assign(order, { status, finalized: at, checkpoint: null });
}

/** The buyer cancels a purchase that she hasn't paid. */
export function giveUp(market: Market, purchase: Purchase) {
  const status = statusOf(purchase);
  if (isCancelled({ status })) return;
  if (purchase.accredited) throw refuse(409, 'This purchase is paid');
  const isNew = status === 'STATUS_CREATED';
  cancelPurchase(market, purchase, isNew ? 'STATUS_CANCELLED_BY_UNCONFIRMED' : 'STATUS_CANCELLED_BY_BUYER');
}

export function cancelAsBuyer(market: Market, order: Order, at = new Date()) {
  const { purchase, status, checkpoint, shipments } = order;
  if (!purchase.accredited) {
    if (!purchase.single) throw refuse(400, 'An unpaid purchase is cancelled as a whole');
    return giveUp(market, purchase);
  }
  const isSent = status !== 'STATUS_ACCREDITED' || shipments[0]?.tracking;
  if (isSent || (checkpoint && checkpoint <= at)) throw refuse(409, 'It is too late to cancel this order');
  cancelOrder(market, order, 'STATUS_CANCELLED_BY_BUYER', at);
}

export function cancelAsSeller(market: Market, order: Order, at = new Date()) {
  if (order.status !== 'STATUS_ACCREDITED') throw refuse(409, 'It is too late to cancel this order');
  cancelOrder(market, order, 'STATUS_CANCELLED_BY_REFUND', at);
}
