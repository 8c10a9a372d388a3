/*
 * Defines calls that stand for the bank, the staff and others outside the app. The handlers look
 * up their target from the path, pass it to a trade function and return what that gives. A payment
 * accepts the number of a purchase or of an order, with the purchase first, and an account is
 * looked up by seed key before nickname. An exchange counts as punished unless the body says
 * false.
 */
import { open } from '../core/call';
import { flag, oneOf, optional, text } from '../core/fields';
import { found } from '../data/find';
import type { Market, User } from '../data/model';
import { findUser } from '../data/users';
import { moveParcel } from '../trade/deliveries';
import { verifyExchange } from '../trade/exchanges';
import { settle } from '../trade/payments';
import { movePayout } from '../trade/withdrawals';

/** By the number of a purchase or of one of its orders. */
const anyPurchase = (market: Market, id: number) =>
  found(market.purchases.get(id) ?? market.orders.get(id)?.purchase);

/** By its key or its nickname. */
const theAccount = (market: Market, name: string): User =>
  found([...market.users.values()].find(({ seed }) => seed?.key === name) ?? findUser(market, name));

/**
 * The call for shipments wraps this in optional, so a body may name one of these seven or leave
 * the status out.
 */
const shipmentStatus = oneOf(
  'STATUS_IDLE',
  'STATUS_PROCESSING',
  'STATUS_TRAVELING',
  'STATUS_FAILED_DELIVERY',
  'STATUS_WAITING_PICKUP',
  'STATUS_RECEIVED',
  'STATUS_UNDELIVERED',
);

/** What somebody else does. */
export const otherSide = [
  open(
    'POST /orders/{id}/payments',
    { body: { accept: flag, reason: optional(text) } },
    ({ market, path, body }) => settle(market, anyPurchase(market, path.id), body.accept, body.reason),
  ),
  open(
    'POST /orders/{id}/shipments',
    { body: { status: optional(shipmentStatus) } },
    ({ market, path, body }) => moveParcel(found(market.orders.get(path.id)), body.status),
  ),
  open('POST /orders/{id}/exchanges', { body: { punishment: optional(flag) } }, ({ market, path, body }) =>
    verifyExchange(found(market.orders.get(path.id)), body.punishment ?? true),
  ),
  open(
    'POST /accounts/{account}/withdrawals',
    { body: { status: oneOf('PROCESSING', 'ACCREDITED', 'REJECTED') } },
    ({ market, path, body }) => movePayout(theAccount(market, path.account), body.status),
  ),
];
