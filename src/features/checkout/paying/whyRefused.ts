import dayjs from '~/base/dayjs';
import { isWaiting } from '~/base/orders/payment';
import { purchaseTabs, tabOf } from '~/base/orders/tabs';
import { covers } from '~/base/purchase/payment';
import { accountMoney } from '~/base/purchase/totals';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import type { OrderGroupRecord } from '~/base/records/order';
import { navigate } from '~/navigation/navigation';
import { clearOrder, getPaymentMethods, withoutAccountMoney } from '~/state/checkout/paymentCreators';
import { purchaseNow } from '~/state/checkout/purchaseNow';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { boughtSince } from '~/state/order/boughtSince';
import type { AppThunk } from '~/state/store';
import { goneText, lostDestination, usedDiscount } from '../shared/refusalText';
import { hasLapsed } from './pay';
import { isEarlier, startAgain } from './startAgain';

interface Reason {
  message: string;
  /** Opens the page where the buyer can do something about it. */
  lead: () => void;
}

/** Opens the user's purchases on the tab with this status. */
const show =
  (status: OrderGroupRecord['status']): AppThunk =>
  (dispatch) => {
    dispatch(clearOrder());
    navigate('MyPurchases', { prevPage: 'purchaseConfirmation', tab: tabOf(purchaseTabs, status) });
  };

/**
 * Whether the buyer has less account money than she wanted to pay with. Then none is applied any more, so that she
 * chooses anew.
 */
const lacksMoney = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { order, paymentMethodAmount: wanted } = getState().checkout;
  if (!accountMoney(wanted)) return false;
  await dispatch(getPaymentMethods(order!.id));
  if (covers(getState().checkout.paymentMethods?.balance ?? wanted, wanted)) return false;
  dispatch(withoutAccountMoney());
  return true;
};

/**
 * Finds out why the server has refused to take a payment for the purchase in the store. Undefined if the purchase
 * is fine, so that the reason must be the way to pay.
 */
export const whyRefused = (): AppThunk<Promise<Reason | undefined>> => async (dispatch, getState) => {
  const state = getState();
  const order = state.checkout.order!;
  if (isEarlier(state.checkout)) {
    const now = lastReadPurchase(order.id, state) ?? order;
    const isOver = !isWaiting(now) || dayjs().isAfter(now.checkpoint);
    const message = 'Ya pasó el tiempo para pagar esta compra.';
    if (isOver) return { message, lead: () => navigate('MyPurchases') };
  } else {
    const bought = hasLapsed(order, state) ? await boughtSince(order).catch(() => undefined) : undefined;
    if (bought)
      return { message: 'Ya hiciste esta compra desde otro lado.', lead: () => dispatch(show(bought)) };
    const { gone, isDiscountGone } = await dispatch(purchaseNow());
    if (gone.length) {
      return { message: goneText(gone), lead: () => dispatch(startAgain({ anew: 'CheckoutDetail' })) };
    }
    const lead = () => dispatch(startAgain());
    if (stepWithoutPrice(getState().checkout) >= 0) return { ...lostDestination, lead };
    if (isDiscountGone) return { ...usedDiscount, lead };
  }
  const message = 'Cambió tu crédito en cuenta. Fijate cuánto te queda por pagar.';
  const chooseAgain = () => navigate('CheckoutPaymentMethod');
  return (await dispatch(lacksMoney())) ? { message, lead: chooseAgain } : undefined;
};
