import dayjs from '~/base/dayjs';
import { isWaiting } from '~/base/orders/payment';
import { navigate } from '~/navigation/navigation';
import { purchaseNow } from '~/state/checkout/purchaseNow';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppThunk } from '~/state/store';
import { goneText, usedDiscount } from '../shared/refusalText';
import { isEarlier, startAgain } from './startAgain';

interface Reason {
  message: string;
  /** Opens the page where the buyer can do something about it. */
  lead: () => void;
}

/**
 * Finds out why the server has refused to take a payment for the purchase in the store. Undefined if the purchase
 * is fine, so that the reason must be the way to pay.
 */
export const whyRefused = (): AppThunk<Promise<Reason | undefined>> => async (dispatch, getState) => {
  const { checkout } = getState();
  if (isEarlier(checkout)) {
    const now = { ...checkout.order, ...lastReadPurchase(checkout.order!.id, getState()) };
    const isOver = !isWaiting(now) || dayjs().isAfter(now.checkpoint);
    const message = 'Ya pasó el tiempo para pagar esta compra.';
    return isOver ? { message, lead: () => navigate('MyPurchases') } : undefined;
  }
  const { gone, isDiscountGone } = await dispatch(purchaseNow());
  if (gone.length) {
    return { message: goneText(gone), lead: () => dispatch(startAgain({ anew: 'CheckoutDetail' })) };
  }
  return isDiscountGone ? { ...usedDiscount, lead: () => dispatch(startAgain()) } : undefined;
};
