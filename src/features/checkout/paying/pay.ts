import { createOrderRequest } from '~/base/purchase/requests';
import type { OrderGroupRecord } from '~/base/records/order';
import { confirmOrder, createOrder } from '~/state/checkout/paymentCreators';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { isFailure, type Outcome } from '~/state/core/ask';
import type { AppThunk } from '~/state/store';
import { isEarlier } from './startAgain';

/** All that `confirmOrder` is told beside the purchase. */
export type How = Parameters<typeof confirmOrder> extends [unknown, ...infer Rest] ? Rest : never;

/** Pays a purchase. One that lapsed while its buyer made up her mind is made anew, and paid if it costs the same. */
export const pay =
  ({ id, buying_total: sum }: OrderGroupRecord, ...how: How): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const last = await dispatch(confirmOrder(id, ...how));
    const { auth, checkout } = getState();
    const hasLapsed = lastReadPurchase(id, getState()).status === 'STATUS_CANCELLED_BY_UNCONFIRMED';
    if (!isFailure(last) || !hasLapsed || isEarlier(checkout)) return last;
    const made = await dispatch(createOrder(createOrderRequest(auth.user!, checkout)));
    const isSame = createOrder.done.match(made) && made.payload.buying_total === sum;
    return isSame ? dispatch(confirmOrder(made.payload.id, ...how)) : last;
  };
