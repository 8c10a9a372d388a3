/*
 * Takes a received order through an exchange: the request, the check by the staff where one is
 * needed, the return parcel, and the refund or the expiry. The state lives in the order's status,
 * its `exchange`, the `exchange` of each item, and `checkpoint`, the deadline for the next step.
 * The newest shipment comes first, so a return sits at index 0 and the buyer's own parcel is the
 * last. When the seller is blamed, the label is made after the check; otherwise it has to exist
 * before the request.
 */
import type { ChangeMotive } from '~/base/records/order';
import type { AddressRecord } from '~/base/records/shipping';
import { afterWorkingDays } from '../core/clock';
import { refuse } from '../core/refuse';
import type { Item, Market, Order } from '../data/model';
import { homeOf } from '../data/records';
import { complete } from './endings';
import { undo } from './proceeds';
import { makeLabel, newShipment } from './shipments';
import { paidFor } from './totals';

export interface Asked {
  item: Item;
  motive: ChangeMotive;
  comment: string;
  photos: string[];
}

const MOST_PHOTOS = 6;
const TO_ASK = 48 * 60 * 60 * 1000;
const toSend = (at: Date) => afterWorkingDays(at, 3);

const blamesSeller = ({ motive }: Pick<Asked, 'motive'>) =>
  motive === 'BAD_PRODUCT' || motive === 'WRONG_PRODUCT';

/** The buyer collected the order at an office. She brings a return there herself, so it has no shipment. */
export const isOfficePickup = ({ shipments }: Order) => shipments.at(-1)?.carrier.name === 'OFFICE';

/**
 * With one shipment that parcel is the buyer's own, so there is no return.
 */
export const returnOf = ({ shipments }: Order) => (shipments.length > 1 ? shipments[0] : undefined);

/**
 * Keeps the last shipment, which is the parcel that went to the buyer.
 */
const dropReturn = (order: Order) => {
  order.shipments = order.shipments.slice(-1);
};

/** Whether the staff have to check the exchange before the products are sent back. */
const needsStaff = (order: Order) =>
  !isOfficePickup(order) && order.items.some(({ exchange }) => exchange && blamesSeller(exchange));

/**
 * A single part paid with exchange money rules the order out. Without any account money the list
 * is empty and `every` gives true.
 */
export const mayExchange = ({ credit }: Order) => credit.every(({ money }) => money.from !== 'exchange');

function mustBeAllowed(order: Order, asked: Asked[]) {
  const isAsked = (item: Item) => asked.some((one) => one.item === item);
  // Finds picked items that have a price but cost the buyer nothing. With one item paid and one
  // free, asking for the paid one alone is refused.
  const leftOut = order.items.some((item) => item.picked && item.price && !paidFor(item) && !isAsked(item));
  if (order.status !== 'STATUS_RECEIVED')
    throw refuse(422, 'Only an order that was just received can be exchanged');
  if (!mayExchange(order)) throw refuse(422, 'It was paid with the money of an exchange');
  if (leftOut) throw refuse(422, 'The free products have to be returned too');

  if (!asked.length) throw refuse(400, 'No product to exchange was named');
  // At an office there is no parcel, and `verifyExchange` covers every motive, so photos and a
  // branch aren't required.
  if (isOfficePickup(order)) return;
  // Blaming the seller takes 1 to 6 photos; with other motives 0 to 6 will do.
  const wrong = asked.some(
    (one) => one.photos.length > MOST_PHOTOS || (blamesSeller(one) && !one.photos.length),
  );
  if (wrong) throw refuse(400, `A fault is shown on 1 to ${MOST_PHOTOS} photos`);
  // No check by the staff will follow here, so the label from `sendBack` must already be there.
  if (!asked.some(blamesSeller) && !returnOf(order))
    throw refuse(400, 'The branch where the return is handed in has to be chosen first');
}

export function askExchange(order: Order, asked: Asked[], at = new Date()) {
  mustBeAllowed(order, asked);
  for (const { item, ...exchange } of asked) item.exchange = { ...exchange, punished: null, remark: null };
  order.status = 'STATUS_CHANGE_REQUESTED';
  order.exchange = { verified: false, punished: false };
  // Without a checkpoint the request can't lapse while the staff decide. In other cases the buyer
  // has three working days.
  order.checkpoint = needsStaff(order) ? null : toSend(at);
  // A label made before the request is dropped; `sendBack` makes a new one after the check.
  if (needsStaff(order)) dropReturn(order);
}

export const mayBeVerified = (order: Order) =>
  order.status === 'STATUS_CHANGE_REQUESTED' &&
  !order.exchange?.verified &&
  (needsStaff(order) || isOfficePickup(order));

/**
 * The staff decide who is to blame, judging by the photos. If the products are returned to an office, the
 * staff also accept them with this.
 */
export function verifyExchange(order: Order, punished: boolean, at = new Date()) {
  const { exchange, items } = order;
  if (!exchange || !mayBeVerified(order)) throw refuse(400, 'There is nothing to verify');
  Object.assign(exchange, { verified: true, punished });
  for (const { exchange: one } of items) {
    if (!one) continue;
    // Blame is decided per item. If `punished` is true and one item is BAD_PRODUCT while another
    // has a motive that doesn't blame the seller, the first gets true and the second false.
    one.punished = punished && blamesSeller(one);
    one.remark = one.punished ? 'El defecto se ve en las fotos' : null;
  }
  order.checkpoint = toSend(at);
  if (isOfficePickup(order)) acceptExchange(order, at);
}

/** Makes the label for the return. It replaces one that wasn't used. */
export function sendBack(market: Market, order: Order, { store: from }: AddressRecord, at = new Date()) {
  // A label can be made ahead of the request, or after it once no check is pending.
  const isReady =
    order.status === 'STATUS_RECEIVED'
      ? mayExchange(order)
      : order.status === 'STATUS_CHANGE_REQUESTED' && (order.exchange?.verified || !needsStaff(order));
  // A missing return counts as idle. Once the parcel has left that state, its label can't be
  // replaced.
  const isUsed = (returnOf(order)?.status ?? 'STATUS_IDLE') !== 'STATUS_IDLE';
  if (!isReady || isUsed || isOfficePickup(order)) throw refuse(400, 'Nothing can be sent back now');
  // This must come before the carrier is read, so that index 0 is the buyer's own parcel and not
  // the old return.
  dropReturn(order);
  const { carrier } = order.shipments[0]!;
  const back = newShipment({ carrier, to: { address: homeOf(market, order.sales[0]!.seller) } });
  makeLabel(back, from);
  order.shipments.unshift(back);
  // Before a request the 48 hours after the arrival keep running, so a label alone doesn't extend
  // them.
  if (order.status === 'STATUS_CHANGE_REQUESTED') order.checkpoint = toSend(at);
}

export function withdrawExchange(order: Order, at = new Date()) {
  if (order.status !== 'STATUS_CHANGE_REQUESTED') throw refuse(400, 'No exchange was asked for');
  if ((returnOf(order)?.status ?? 'STATUS_IDLE') !== 'STATUS_IDLE') throw refuse(409, 'It is on its way');
  dropReturn(order);
  for (const item of order.items) item.exchange = null;
  const received = order.shipments[0]?.received ?? at;
  // Restores the original 48 hours, but no earlier than now. Received on Monday at 10:00 and
  // withdrawn on Tuesday, the deadline is Wednesday at 10:00; withdrawn on Thursday, it is that
  // same moment, and the next `lapsePurchases` finishes the order.
  const checkpoint = new Date(Math.max(at.getTime(), received.getTime() + TO_ASK));
  Object.assign(order, { status: 'STATUS_RECEIVED', exchange: null, checkpoint });
}

/** Refunds the buyer and finishes the order, because the products are back with the seller. */
export function acceptExchange(order: Order, at: Date) {
  const { exchange } = order;
  const items = order.items.filter((item) => item.exchange);
  // Items that the staff didn't judge are still null here and count as not punished.
  for (const item of items) item.exchange!.punished ??= false;
  // The shipping cost is passed along only if there was a return parcel; an office return passes
  // 0.
  undo(order, items, returnOf(order) ? order.shipping : 0, !!exchange?.punished, at);
  Object.assign(exchange!, { verified: true });
  complete(order, 'STATUS_COMPLETED_DELIVERED', at);
}

/** Finishes the order, because the time to ask for an exchange or to send the products back is over. */
export function expireExchange(order: Order, at: Date) {
  // A return on its way doesn't lapse, because `moveParcel` clears the checkpoint when that parcel
  // is processed.
  dropReturn(order);
  if (order.exchange) order.exchange = { verified: false, punished: false };
  complete(order, 'STATUS_COMPLETED_DELIVERED', at);
}
