import { isPaymentAccepted } from '~/base/purchase/taken';
import type { OrderGroupRecord } from '~/base/records/order';
import { incrementCounter } from '../auth/accountFamilies';
import { EVENT_SUCCESSFUL_PURCHASE, sendMarketingEvent } from '../core/marketing';
import { getUser, inSessionTime, isOfSomebodyElse } from '../core/session';
import { groupSeen } from '../order/families';
import { groupNow } from '../order/now';
import type { AppThunk } from '../store';
import { getUserCart } from '../users/cartCreators';
import { confirmOrder, type Payment } from './paymentFamilies';

/** How long the app waits for the purchase, in milliseconds. */
const PATIENCE = 15_000;

/**
 * Loads a purchase, and resolves to it if the server has accepted a payment since the purchase was as in `before`.
 * Resolves to false only if the purchase could be read and isn't paid. Otherwise it rejects: nobody knows.
 */
export const paidSince =
  (before: Payment[0]): AppThunk<Promise<OrderGroupRecord | false>> =>
  async (dispatch) => {
    const now = await dispatch(groupNow(before.id));
    if (now.id !== before.id) throw new TypeError('The answer is another purchase');
    return isPaymentAccepted(now, before) && now;
  };

/** What follows when the server has accepted a payment. */
export const afterPayment =
  ([{ id: orderId }, order, products = [], paymentMethod = '']: Payment, now: OrderGroupRecord): AppThunk =>
  (dispatch, getState) => {
    const { auth } = getState();
    sendMarketingEvent(EVENT_SUCCESSFUL_PURCHASE, { products, order, orderId, auth, paymentMethod });
    dispatch(groupSeen({ payload: now }));
    dispatch(incrementCounter());
    // The server has removed the bought products from the cart.
    void dispatch(getUserCart());
  };

/** Loads a purchase. Resolves to undefined if it can't be read. */
export const readPurchase =
  (groupId: number): AppThunk<Promise<OrderGroupRecord | undefined>> =>
  (dispatch) =>
    inSessionTime(dispatch(groupNow(groupId)), PATIENCE).then(
      (now) => (now.id === groupId ? now : undefined),
      () => undefined,
    );

/**
 * "open" means that the purchase reads as unpaid. That isn't a refusal: the server may still be working on the payment.
 * "unknown" means that the purchase can't be read.
 */
export type PaymentAnswer =
  | { is: 'accepted'; purchase: OrderGroupRecord }
  | { is: 'open' }
  | { is: 'unknown'; /** The session has ended. */ hasExpired: boolean };

/**
 * Finds out whether the last payment of this purchase was accepted after all, although it seemed to fail. If it was,
 * the store gets to know it as from `confirmOrder`. A card that was accepted and then refused counts too.
 */
export const paymentNow =
  (groupId: number): AppThunk<Promise<PaymentAnswer>> =>
  async (dispatch, getState) => {
    const { order, payment } = getState().checkout.purchases[groupId] ?? {};
    const user = getUser();
    const purchase = await dispatch(readPurchase(groupId));
    if (!purchase) return { is: 'unknown', hasExpired: isOfSomebodyElse(user) };
    if (!isPaymentAccepted(purchase, payment?.[0] ?? order ?? {})) return { is: 'open' };
    dispatch(confirmOrder.done({ payload: purchase }));
    if (payment) dispatch(afterPayment(payment, purchase));
    return { is: 'accepted', purchase };
  };
