/*
 * Handles the parcel of an order: making its label, changing the branch where it is handed in,
 * printing labels and tracking. The seller must first make a label, which is what gives the parcel
 * its `tracking`; the later steps use that field to tell whether a label exists. Changing the
 * branch is possible only until the parcel leaves its idle status. Tracking is open to both
 * parties, latest event first.
 */
import { member } from '../core/call';
import { stamp } from '../core/clock';
import { id, optional } from '../core/fields';
import { refuse } from '../core/refuse';
import { handInOf } from '../data/destinations';
import { found } from '../data/find';
import type { Order, User } from '../data/model';
import { isOfficePickup, returnOf } from '../trade/exchanges';
import { boughtOrder, ownOrder, soldOrder } from '../trade/find';
import { label } from '../trade/label';
import { makeLabel } from '../trade/shipments';

/**
 * The last shipment is the current one. The `!` relies on every order that gets here having at
 * least one.
 */
const parcelOf = ({ shipments }: Order) => shipments.at(-1)!;
/**
 * Finds the branch among the member's own hand-in places. The `!` assumes that the place found is
 * a branch and so has a `store`.
 */
const branchOf = (me: User, wanted: number) => handInOf(me, wanted).store!;

export const parcels = [
  member(
    'POST /shipping/orders/{id}/shippings',
    { body: { shippingAddress: optional(id) } },
    ({ me, market, path, body }) => {
      const order = soldOrder(market, me, path.id);
      const parcel = parcelOf(order);
      // Checked before the status, so a second request for a label gets 409 even when the order
      // has moved on. A new branch goes through the PATCH call instead.
      if (parcel.tracking) throw refuse(409, 'This parcel has its label');
      if (order.status !== 'STATUS_ACCREDITED') throw refuse(400, 'This order is not to be sent');
      if (parcel.carrier.name === 'Oca' && !body.shippingAddress)
        throw refuse(400, 'The branch where the parcel is handed in is missing');
      // Oca has been refused without a branch by now, so null reaches `makeLabel` only for other
      // carriers.
      makeLabel(parcel, body.shippingAddress ? branchOf(me, body.shippingAddress) : null);
      return {};
    },
  ),
  member(
    'PATCH /shipping/orders/{id}/shipping',
    { body: { shippingAddress: id } },
    ({ me, market, path, body }) => {
      const parcel = parcelOf(soldOrder(market, me, path.id));
      if (!parcel.tracking) throw refuse(400, 'This parcel has no label yet');
      if (parcel.status !== 'STATUS_IDLE') throw refuse(409, 'This parcel was handed in');
      // Makes the label again with the new branch, through the same function as the first time.
      makeLabel(parcel, branchOf(me, body.shippingAddress));
      return {};
    },
  ),
  member('GET /shipping/orders/{id}/shipping/label', {}, ({ me, market, path }) => {
    const order = soldOrder(market, me, path.id);
    // Only a guard: its result is dropped, and it stops the call when there is no label yet.
    found(parcelOf(order).tracking);
    return label(order, parcelOf(order), false);
  }),
  member('GET /shipping/orders/{id}/change/label', {}, ({ me, market, path }) => {
    const order = boughtOrder(market, me, path.id);
    // An exchange of an order picked up at the office has no return parcel to look for, so the
    // label is made without one. In every other case the return must exist.
    const byHand = isOfficePickup(order) && order.exchange;
    return label(order, byHand ? undefined : found(returnOf(order)), true);
  }),
  member('GET /shipping/orders/{id}/shipping/tracking', {}, ({ me, market, path }) =>
    parcelOf(ownOrder(market, me, path.id))
      .events.map(({ text, at }) => ({ string: text, date: stamp(at) }))
      .reverse(),
  ),
];
