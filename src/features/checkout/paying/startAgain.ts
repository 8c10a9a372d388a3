import { navigate } from '~/navigation/navigation';
import { clearOrder, deleteOrder } from '~/state/checkout/paymentCreators';
import type { CheckoutState } from '~/state/checkout/state';
import { isFailure, isServersFault } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { openMyPurchases } from './openMyPurchases';

/**
 * Whether the purchase in the store is already among the user's purchases, because she made it earlier or has
 * confirmed it. Such a purchase must never be deleted here.
 */
export const isEarlier = ({ order, fromMyPurchases }: CheckoutState): boolean =>
  fromMyPurchases || (order !== null && order.status !== 'STATUS_CREATED');

/**
 * For a purchase that may or may not be paid. It isn't deleted. Instead the user's purchases open, with a text
 * that asks her to look there before she pays again.
 */
export const leaveToPurchases = (): AppThunk => (dispatch) => {
  dispatch(clearOrder());
  // If the products were bought, they are no longer in the cart.
  void dispatch(getUserCart());
  dispatch(openMyPurchases());
  const error =
    'Puede que tu pago ya esté hecho. Antes de volver a pagar, fijate si tu compra está en Pendientes o En proceso.';
  dispatch(showError({ payload: { error } }));
};

/** Deletes the purchase in the store. The buyer's choices for it stay, except for the account money. */
const giveUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { order } = getState().checkout;
  // Clear the store before the request, so that no other page deletes the purchase a second time.
  dispatch(clearOrder());
  if (!order) return;
  const last = await dispatch(deleteOrder(order.id));
  const isRefused = isFailure(last) && !isServersFault(last) && last.meta?.status !== 401;
  // The server refuses to delete a purchase that was paid after all.
  if (isRefused) dispatch(leaveToPurchases());
};

/**
 * Called when the buyer leaves the ways to pay. Deletes the purchase if it was made for this payment and never
 * confirmed. An earlier purchase stays.
 */
export const leavePayment = (): AppThunk => (dispatch, getState) => {
  const { checkout } = getState();
  const { order, orderConfirmation, isConfirming, fromMyPurchases } = checkout;
  if (!order || isConfirming) return;
  if (fromMyPurchases) dispatch(clearOrder());
  else if (!isEarlier(checkout) && orderConfirmation?.id !== order.id) void dispatch(giveUp());
};

interface Failed {
  /** The id of the purchase that wasn't paid. Only needed if the store may have another one. */
  groupId?: number;
  /** The page that opens if the purchase was made earlier. */
  earlier?: 'CheckoutPaymentMethod' | 'MyPurchases';
  /** The page that opens if the purchase was made for this payment. */
  anew?: 'ShippingSummary' | 'CheckoutDetail';
}

/**
 * Called after a payment has failed. Opens a page where the buyer can try again, and deletes the purchase if it
 * was made for this payment.
 */
export const startAgain =
  ({ groupId, earlier = 'CheckoutPaymentMethod', anew = 'ShippingSummary' }: Failed = {}): AppThunk =>
  (dispatch, getState) => {
    const { checkout } = getState();
    const held = checkout.order?.id;
    if (held === undefined || (groupId ?? held) !== held) return navigate('MyPurchases');
    if (isEarlier(checkout)) return navigate(earlier);
    void dispatch(giveUp());
    navigate(anew);
  };
