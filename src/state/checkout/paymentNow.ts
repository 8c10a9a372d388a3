import { isBought } from '~/base/purchase/paymentState';
import { isAnswered, waitsUntil } from '~/base/purchase/unanswered';
import type { OrderGroupRecord } from '~/base/records/order';
import { incrementCounter } from '../auth/accountFamilies';
import type { Failure } from '../core/client';
import { isRefusal } from '../core/failure';
import { EVENT_SUCCESSFUL_PURCHASE, sendMarketingEvent } from '../core/marketing';
import { groupSeen } from '../order/families';
import { groupNow } from '../order/now';
import type { AppThunk } from '../store';
import { getUserCart } from '../users/cartCreators';
import { confirmOrder, type Payment } from './paymentFamilies';
import { attemptOf, purchaseUnknown, unansweredOf } from './unanswered';

/** Loads a purchase. Resolves to undefined if it can't be read. */
export const readPurchase =
  (groupId: number): AppThunk<Promise<OrderGroupRecord | undefined>> =>
  (dispatch) =>
    dispatch(groupNow(groupId)).then(
      (now) => (now.id === groupId ? now : undefined),
      (failure: Failure) => {
        if (failure.status === 404 && isRefusal(failure)) dispatch(purchaseUnknown({ groupId }));
        return undefined;
      },
    );

/** What follows when the server has accepted a payment. */
export const afterPayment =
  ([{ id: groupId }, request, products = [], paymentMethod = '']: Payment, now: OrderGroupRecord): AppThunk =>
  (dispatch, getState) => {
    const { auth } = getState();
    sendMarketingEvent(EVENT_SUCCESSFUL_PURCHASE, {
      products,
      order: request,
      orderId: groupId,
      auth,
      paymentMethod,
    });
    dispatch(groupSeen({ payload: now }));
    dispatch(incrementCounter());
    // The server has removed the bought products from the cart.
    void dispatch(getUserCart());
  };

/**
 * Reads whether the server has accepted a payment after all, although the response said otherwise or is missing. If it has,
 * the store gets to know it as from `confirmOrder`. A card that was accepted and then refused counts too. Resolves to false
 * if the purchase is as before, and to undefined if it can't be read.
 */
export const acceptedLate =
  (payment: Payment): AppThunk<Promise<OrderGroupRecord | false | undefined>> =>
  async (dispatch) => {
    const [before, asked] = payment;
    const now = await dispatch(readPurchase(before.id));
    if (!now || !isAnswered(attemptOf(before, asked), now)) return now && false;
    dispatch(confirmOrder.done({ payload: now }));
    dispatch(afterPayment(payment, now));
    return now;
  };

/** Why the buyer can't pay for some products now. */
export type Hindrance =
  /** The server may still be taking money for one of them. `until` says how long she has to wait, in milliseconds. */
  | { is: 'unanswered'; groupId: number; until: number }
  /** Nobody can say whether she has paid one of them already. */
  | { is: 'unread' }
  /** She has bought one of them, and doesn't know it yet. Whoever asks has to tell her: the next time nothing hinders her. */
  | { is: 'bought'; purchase: OrderGroupRecord };

/**
 * Whether an earlier payment for one of these products hinders the buyer. To be asked before they are paid, and before
 * another purchase of them is made: that would cancel the first one, but not its payment. `paying` is the purchase that she
 * pays, if it is made already.
 */
export const hindranceTo =
  (products: { id: number }[], paying?: number): AppThunk<Promise<Hindrance | undefined>> =>
  async (dispatch, getState) => {
    const others = unansweredOf(getState()).filter((one) =>
      products.some(({ id }) => one.products.includes(id)),
    );
    for (const groupId of new Set(others.map((one) => one.groupId))) {
      const purchase = await dispatch(readPurchase(groupId));
      // Those that the server has answered by now are no longer among them.
      const left = unansweredOf(getState(), groupId);
      const until = waitsUntil(left);
      if (until) return { is: 'unanswered', groupId, until };
      if (left.length) {
        if (!purchase) return { is: 'unread' };
      } else if (purchase && isBought(purchase) && groupId !== paying) return { is: 'bought', purchase };
    }
    return undefined;
  };
