/*
 * Moves the newest parcel of an order through its shipping states and lets the order follow. Each
 * state on the road is entered and announced before it is applied. The buyer's own parcel changes
 * the order's status, while a return leaves that status alone until its arrival, which accepts the
 * exchange.
 */
import type { ShippingStatus } from '~/base/records/shipping';
import { refuse } from '../core/refuse';
import type { Market, Order } from '../data/model';
import { complete } from './endings';
import { acceptExchange } from './exchanges';
import { tellBuyer, tellSellers } from './news';
import { payOut, undo } from './proceeds';
import { enter, roadTo } from './shipments';
import { isOver } from './totals';

const TO_ASK = 48 * 60 * 60 * 1000;

/** Updates an order when its own parcel, not a return, has reached a state. */
function follow(order: Order, status: ShippingStatus, at: Date) {
  const wasBack = order.status === 'STATUS_UNDELIVERED';
  const isSecondTry = order.status === 'STATUS_RESEND';
  if (status === 'STATUS_PROCESSING') {
    Object.assign(order, { status: 'STATUS_SENDING', checkpoint: null });
    payOut(order, at);
  } else if (status === 'STATUS_TRAVELING' && wasBack) {
    order.status = 'STATUS_RESEND';
  } else if (status === 'STATUS_RECEIVED') {
    // Starts the 48 hours in which an exchange can be asked for. If they pass, `lapse` completes
    // the order.
    Object.assign(order, { status, checkpoint: new Date(at.getTime() + TO_ASK) });
  } else if (status === 'STATUS_UNDELIVERED' && !isSecondTry) {
    // A first failure leaves the order open. When the parcel travels again the status becomes
    // STATUS_RESEND, so the next failure falls to the branch below and ends the order.
    order.status = status;
  } else if (status === 'STATUS_UNDELIVERED') {
    // The second failure undoes the sale of all items. The 0 stands where `acceptExchange` may
    // pass the shipping cost.
    undo(order, order.items, 0, false, at);
    complete(order, 'STATUS_COMPLETED_UNDELIVERED', at);
  }
}

type News = Partial<Record<ShippingStatus, string>>;

/** What the buyer is told about the parcel that she gets, and below about the one that she sends back. */
const arrivals: News = {
  STATUS_PROCESSING: 'La vendedora despachó tu pedido',
  STATUS_WAITING_PICKUP: 'Tu pedido te espera en la sucursal',
  STATUS_RECEIVED: '¡Llegó tu pedido!',
  STATUS_UNDELIVERED: 'No pudimos entregar tu pedido',
};
const returns: News = { STATUS_RECEIVED: 'Te devolvimos el dinero del cambio' };

/** Moves the newest parcel of an order to a state, or one step on. */
export function moveParcel(market: Market, order: Order, wanted?: ShippingStatus, at = new Date()) {
  const [parcel] = order.shipments;
  // `sendBack` puts a return in front of the first parcel, so two shipments mean that the newest
  // is a return.
  const isReturn = order.shipments.length > 1;
  const isUnderWay = order.purchase.accredited && !isOver(order);
  // A return label can exist before the exchange is asked for, but it can't move until then.
  if (!parcel || !isUnderWay || (isReturn && !order.exchange)) {
    throw refuse(400, 'This order has no parcel to move');
  }
  for (const status of roadTo(parcel, wanted)) {
    enter(parcel, status, at);
    const news = (isReturn ? returns : arrivals)[status];
    if (news) tellBuyer(market, order, news, at);
    if (status === 'STATUS_UNDELIVERED' && !isReturn) {
      tellSellers(market, order, 'No pudimos entregar el pedido: vuelve a vos', at);
    }
    if (!isReturn) follow(order, status, at);
    else if (status === 'STATUS_PROCESSING') order.checkpoint = null;
    else if (status === 'STATUS_RECEIVED') acceptExchange(order, at);
  }
}
