/*
 * Plays the bank, the carrier and the staff for orders in progress. The handlers find a purchase
 * or an order, leave the change itself to the trade modules, and in some cases send the news to
 * buyer or sellers. The number for a payment may be that of a purchase or an order, and the
 * purchase wins if both exist; shipments and exchanges take an order number only.
 */
import { open } from '../core/call';
import { flag, oneOf, optional, text } from '../core/fields';
import { found } from '../data/find';
import type { Market, Order } from '../data/model';
import { makeHistories } from '../data/market';
import { moveParcel } from '../trade/deliveries';
import { mayBeVerified, verifyExchange } from '../trade/exchanges';
import { tellBuyer, tellSellers } from '../trade/news';
import { settle } from '../trade/payments';
import { isOver } from '../trade/totals';

/** Finds a purchase by its own number or by that of one of its orders. */
const anyPurchase = (market: Market, id: number) =>
  found(market.purchases.get(id) ?? market.orders.get(id)?.purchase);

const shipmentStatus = oneOf(
  'STATUS_IDLE',
  'STATUS_PROCESSING',
  'STATUS_TRAVELING',
  'STATUS_FAILED_DELIVERY',
  'STATUS_WAITING_PICKUP',
  'STATUS_RECEIVED',
  'STATUS_UNDELIVERED',
);

/**
 * Applied after filtering and sorting, so with 45 open orders the five from the oldest purchases
 * are left out.
 */
const MOST_SHOWN = 40;

/**
 * Needs an order with at least one shipment. The first one gives the parcel status, and a second
 * one marks the order as a return.
 */
const row = (order: Order) => ({
  id: order.id,
  status: order.status,
  purchase: order.purchase.id,
  buyer: order.purchase.buyer.username,
  sellers: order.sales.map(({ seller }) => seller.username),
  parcel: order.shipments[0]!.status,
  isReturn: order.shipments.length > 1,
  toVerify: mayBeVerified(order),
});

/** What banks, carriers and the staff do with an order. */
export const orders = [
  open('GET /orders', {}, ({ market }) => {
    // Comes first so that the purchases it adds to the market are in the list as well.
    makeHistories(market);
    return [...market.underway]
      .flatMap((purchase) => purchase.orders)
      .filter((order) => !isOver(order) && order.status !== 'STATUS_CREATED')
      .sort((a, b) => b.purchase.created.getTime() - a.purchase.created.getTime())
      .slice(0, MOST_SHOWN)
      .map(row);
  }),
  open('GET /charges', {}, ({ market }) => market.charges),
  open(
    'POST /orders/{id}/payments',
    { body: { accept: flag, reason: optional(text) } },
    ({ market, path, body: { accept, reason } }) => {
      const purchase = anyPurchase(market, path.id);
      settle(market, purchase, accept, reason);
      if (accept) return;
      // A refused payment concerns the whole purchase, so the buyer is told once for each order:
      // three orders give three messages.
      for (const order of purchase.orders) tellBuyer(market, order, 'No aceptamos tu pago', new Date());
    },
  ),
  open(
    'POST /orders/{id}/shipments',
    { body: { status: optional(shipmentStatus) } },
    ({ market, path, body }) => moveParcel(market, found(market.orders.get(path.id)), body.status),
  ),
  open('POST /orders/{id}/exchanges', { body: { punishment: optional(flag) } }, ({ market, path, body }) => {
    const order = found(market.orders.get(path.id));
    // Punishment applies unless the body says false. The ?? keeps an explicit false, which ||
    // would turn into true.
    verifyExchange(order, body.punishment ?? true);
    for (const tell of [tellBuyer, tellSellers]) {
      tell(market, order, 'Verificamos la solicitud de cambio', new Date());
    }
  }),
];
