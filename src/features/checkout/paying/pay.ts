import { createOrderRequest } from '~/base/purchase/requests';
import type { OrderGroupRecord } from '~/base/records/order';
import { confirmOrder, createOrder } from '~/state/checkout/paymentCreators';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { isFailure, type Outcome } from '~/state/core/ask';
import type { AppThunk } from '~/state/store';
import { isEarlier } from './startAgain';

/** The parameters of `confirmOrder` after the id of the purchase. */
export type How = Parameters<typeof confirmOrder> extends [unknown, ...infer Rest] ? Rest : never;

/**
 * Pays a purchase. If it has expired because the buyer took too long, it is made again, and paid if the total is
 * still the same.
 */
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
