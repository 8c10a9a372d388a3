import { covers } from '~/base/purchase/payment';
import { createOrderRequest } from '~/base/purchase/requests';
import { mayBePaid } from '~/base/purchase/taken';
import { accountMoney } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import { confirmOrder, createOrder } from '~/state/checkout/paymentCreators';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { checkoutService } from '~/state/checkout/service';
import { ask, isFailure, type Outcome } from '~/state/core/ask';
import { record } from '~/state/core/body';
import { boughtSince } from '~/state/order/boughtSince';
import { groupNow } from '~/state/order/now';
import type { AppState, AppThunk } from '~/state/store';
import { isEarlier } from './startAgain';

/** The parameters of `confirmOrder` after the purchase. */
export type How = Parameters<typeof confirmOrder> extends [unknown, ...infer Rest] ? Rest : never;

/** Whether the buyer took so long that the server has cancelled the purchase, or has begun it again elsewhere. */
export const hasLapsed = ({ id }: OrderGroupRecord, state: AppState): boolean =>
  lastReadPurchase(id, state)?.status === 'STATUS_CANCELLED_BY_UNCONFIRMED';

/**
 * Changes how an earlier purchase is paid. Reads it first, because the buyer may have paid it on another phone: then
 * nothing is sent, and that payment counts.
 */
const payEarlier =
  (id: number, ...how: How): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    const now = await dispatch(groupNow(id)).catch(() => undefined);
    if (!now) return { ...dispatch(confirmOrder.errored()), meta: {} };
    return dispatch(mayBePaid(now) ? confirmOrder.done({ payload: now }) : confirmOrder(now, ...how));
  };

/**
 * Pays the purchase in the store. If it has expired because the buyer took too long, it is made again, and paid if the
 * total is still the same and she hasn't bought it elsewhere.
 */
export const pay =
  (purchase: OrderGroupRecord, ...how: How): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const { paymentMethodAmount: applied } = getState().checkout;
    // A card is charged at once, also with the part that the account money doesn't pay any more.
    if (how[0].cardToken && accountMoney(applied)) {
      const options = () => checkoutService.getPaymentMethods(purchase.id);
      const { body: isCovered, meta } = await ask(options, (now) =>
        covers(record(now, 'balance').balance, applied),
      );
      if (!isCovered)
        return { ...dispatch(confirmOrder.errored()), meta: meta ? { told: meta.told } : { status: 400 } };
    }
    if (isEarlier(getState().checkout)) return dispatch(payEarlier(purchase.id, ...how));
    const last = await dispatch(confirmOrder(purchase, ...how));
    if (!isFailure(last) || !hasLapsed(purchase, getState())) return last;
    const isBought = await boughtSince(purchase).catch(() => true);
    if (isBought) return last;
    const { auth, checkout } = getState();
    const made = await dispatch(createOrder(createOrderRequest(auth.user!, checkout)));
    const isSame = createOrder.done.match(made) && made.payload.buying_total === purchase.buying_total;
    return isSame ? dispatch(confirmOrder(made.payload, ...how)) : last;
  };
