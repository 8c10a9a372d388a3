import { inTime } from '~/base/inTime';
import { isPaymentAccepted } from '~/base/purchase/taken';
import type { OrderGroupRecord } from '~/base/records/order';
import { incrementCounter } from '../auth/accountFamilies';
import type { Failure } from '../core/client';
import { EVENT_SUCCESSFUL_PURCHASE, sendMarketingEvent } from '../core/marketing';
import { session } from '../core/session';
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

/** Who takes "unknown" for "not accepted" makes the buyer pay twice. */
export type PaymentAnswer =
  { is: 'accepted'; purchase: OrderGroupRecord } | { is: 'not accepted' } | { is: 'unknown' };

/**
 * Finds out whether the last payment of this purchase was accepted after all, although it seemed to fail. If it was,
 * the store gets to know it as from `confirmOrder`.
 */
export const paymentNow =
  (purchase: OrderGroupRecord): AppThunk<Promise<PaymentAnswer>> =>
  async (dispatch, getState) => {
    const payment = getState().checkout.payments[purchase.id];
    const paid = await inTime(dispatch(paidSince(payment?.[0] ?? purchase)), PATIENCE).catch(
      (failure: Failure) => void (failure.status === 401 && dispatch(session.end())),
    );
    if (!paid) return { is: paid === false ? 'not accepted' : 'unknown' };
    dispatch(confirmOrder.done({ payload: paid }));
    if (payment) dispatch(afterPayment(payment, paid));
    return { is: 'accepted', purchase: paid };
  };
