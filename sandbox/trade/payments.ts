import { afterWorkingDays } from '../core/clock';
import { refuse } from '../core/refuse';
import type { Market, Order, Purchase } from '../data/model';
import { isOnSale } from '../data/products';
import { cents, share, sum } from './amounts';
import { charge, chargeAccepted, chargeAll } from './charges';
import { cancelPurchase, returnCredit } from './endings';
import { book, creditOf, takeFrom } from './money';
import { tellPartner } from '../programme/news';
import { tellBuyer, tellSellers } from './news';
import { hold, sell } from './stock';
import { totalsOf } from './totals';
import { type Means, paymentBy } from './ways';

const DAY = 24 * 60 * 60 * 1000;
const TO_PAY = 2 * DAY;

/**
 * The account money that the buyer can spend on this purchase, including what she has already put into it.
 */
export function creditFor({ buyer, orders }: Purchase) {
  const { credit, refunds } = creditOf(buyer);
  const used = orders.flatMap((order) => order.credit);
  const usedOf = (exchange: boolean) =>
    used.map(({ money, value }) => ((money.from === 'exchange') === exchange ? -value : 0));
  return { credit: sum([credit, ...usedOf(false)]), refunds: sum([refunds, ...usedOf(true)]) };
}

/**
 * Pays with account money. Both kinds are divided among the orders: the money from exchanges (`refunds`) and
 * the rest.
 */
function spend({ buyer, orders }: Purchase, refunds: number, credit: number, at: Date) {
  const costs = orders.map((order) => totalsOf(order).toPay);
  const shares = share(sum([refunds, credit]), costs);
  const ofExchanges = share(refunds, shares);
  for (const [i, order] of orders.entries()) {
    order.credit = [
      ...takeFrom(buyer, ofExchanges[i]!, 'exchange'),
      ...takeFrom(buyer, cents(shares[i]! - ofExchanges[i]!), 'COOLDOWN', 'READY'),
    ];
    if (order.credit.length) book(buyer, order.credit, { type: 'Purchase', at, order });
  }
}

function mustBePayable({ orders, discount }: Purchase, at: Date) {
  const [{ status, checkpoint }] = orders as [Order];
  if (status === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN') {
    if (checkpoint && checkpoint <= at) throw refuse(400, 'It is too late to pay');
    return;
  }
  if (status !== 'STATUS_CREATED') throw refuse(400, 'This purchase is paid or cancelled');
  const items = orders.flatMap((order) => order.items);
  if (!items.every(({ product }) => isOnSale(product)))
    throw refuse(400, 'A product is not on sale any more');
  if (discount && !discount.left) throw refuse(400, 'The discount is used up');
}

function reserve(market: Market, { orders, buyer, discount }: Purchase, at: Date) {
  for (const order of orders) {
    order.status = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
    order.checkpoint = new Date(at.getTime() + TO_PAY);
    for (const { seller } of order.sales) seller.sales.unshift(order);
    for (const { product } of order.items) {
      hold(market, product);
      buyer.cart.delete(product);
    }
  }
  if (discount) discount.left -= 1;
}

/** Checks a payment, and divides the price between account money and the other way to pay. */
function planOf(market: Market, purchase: Purchase, means: Means, at: Date) {
  mustBePayable(purchase, at);
  const cost = sum(purchase.orders.map((order) => totalsOf(order).toPay));
  const available = creditFor(purchase);
  const refunds = means.useRefunds ? Math.min(available.refunds, cost) : 0;
  const credit = means.useCredit ? Math.min(available.credit, cents(cost - refunds)) : 0;
  const rest = cents(cost - refunds - credit);
  return { refunds, credit, rest, payment: rest > 0 ? paymentBy(market, purchase, means, at) : null };
}

/**
 * Confirms a purchase with a way to pay. Until it is paid, the buyer may confirm it again with another way,
 * which replaces the first.
 */
export function confirmPurchase(market: Market, purchase: Purchase, means: Means, at = new Date()) {
  const { orders } = purchase;
  const { refunds, credit, payment } = planOf(market, purchase, means, at);
  chargeAccepted(market, purchase);
  if (orders[0]?.status === 'STATUS_CREATED') reserve(market, purchase, at);
  for (const order of orders) returnCredit(order, at);
  spend(purchase, refunds, credit, at);
  purchase.payment = payment;
  if (!payment) accredit(market, purchase, at);
  else settleDue(market, purchase);
}

/**
 * Confirms a purchase once the work on its payment has ended. If the purchase can't be paid any more by then,
 * the money is taken all the same: the buyer has paid for nothing, or twice.
 */
export async function paySlowly(market: Market, purchase: Purchase, means: Means, work: Promise<void>) {
  const { refunds, credit, rest, payment } = planOf(market, purchase, means, new Date());
  await work;
  try {
    confirmPurchase(market, purchase, means);
  } catch (refusal) {
    if (payment?.verdict?.accept) charge(market, purchase, payment, rest);
    if (!payment) {
      const { buyer, orders } = purchase;
      const changes = [
        ...takeFrom(buyer, refunds, 'exchange'),
        ...takeFrom(buyer, credit, 'COOLDOWN', 'READY'),
      ];
      book(buyer, changes, { type: 'Purchase', at: new Date(), order: orders[0] });
      charge(market, purchase, null, cents(refunds + credit));
    }
    throw refusal;
  }
}

function accredit(market: Market, purchase: Purchase, at: Date) {
  purchase.accredited = at;
  chargeAll(market, purchase, at);
  for (const order of purchase.orders) {
    order.status = 'STATUS_ACCREDITED';
    order.checkpoint = afterWorkingDays(at, 5);
    for (const { product } of order.items) sell(market, product);
    tellSellers(market, order, '¡Vendiste! Prepará el envío', at);
    tellBuyer(market, order, 'Tu pago fue acreditado', at);
    const agreements = new Set(order.items.flatMap(({ product }) => product.relation ?? []));
    for (const one of agreements) tellPartner(market, one, 'supplier', 'Tu revendedor vendió prendas tuyas');
  }
}

/**
 * Accepts or refuses a payment, as the gateway does, or the staff for the receipt of a transfer. After a
 * refused receipt the buyer may send another one.
 */
export function settle(
  market: Market,
  purchase: Purchase,
  accept: boolean,
  reason?: string,
  at = new Date(),
) {
  const { payment, orders } = purchase;
  if (!payment || orders[0]?.status !== 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN') {
    throw refuse(400, 'This purchase does not wait for a payment');
  }
  payment.verdict = null;
  payment.status = accept ? 'STATUS_ACCREDITED' : 'STATUS_REJECTED';
  if (accept) accredit(market, purchase, at);
  else if (payment.type === 'Bank') {
    payment.rejection = reason ?? 'El comprobante no se puede leer';
    for (const order of orders) order.checkpoint = new Date(at.getTime() + TO_PAY);
  } else cancelPurchase(market, purchase, 'STATUS_CANCELLED_BY_PAYMENT', at);
}

/** Settles the payment if the gateway has decided on it by now. */
export function settleDue(market: Market, purchase: Purchase) {
  const verdict = purchase.payment?.verdict;
  if (verdict && verdict.at.getTime() <= Date.now()) {
    settle(market, purchase, verdict.accept, undefined, verdict.at);
  }
}
