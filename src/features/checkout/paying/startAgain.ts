import { navigate } from '~/navigation/navigation';
import { isSignedIn } from '~/state/auth/selectors';
import { clearOrder, dropOrder, isConfirming } from '~/state/checkout/paymentCreators';
import type { CheckoutState } from '~/state/checkout/state';
import { showError } from '~/state/core/failure';
import { showToast } from '~/state/settings/slice';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { openMyPurchases } from './openMyPurchases';

/**
 * Whether the purchase in the store is already among the user's purchases, because she made it earlier or has
 * confirmed it. Such a purchase must never be deleted here.
 */
export const isEarlier = ({ order, fromMyPurchases }: CheckoutState): boolean =>
  fromMyPurchases || (order !== null && order.status !== 'STATUS_CREATED');

/** The texts that keep the buyer from paying a second time. Only one of them is about an error. */
const tell = {
  accepted: showToast({
    message: 'Tu compra ya está hecha, no hace falta que la hagas de nuevo. La encontrás acá.',
    type: 'warning',
    duration: 8000,
    // At the top it would cover the tabs.
    position: 'bottom',
  }),
  unknown: showError({
    payload: {
      error:
        'Puede que tu pago ya esté hecho. Antes de volver a pagar, fijate si tu compra está en Pendientes o En proceso.',
    },
  }),
};

/** Opens the user's purchases, and tells her why. */
export const leaveToPurchases =
  (answer: keyof typeof tell): AppThunk =>
  (dispatch, getState) => {
    // Her session may have ended meanwhile.
    if (isSignedIn(getState())) {
      // If the products were bought, they are no longer in the cart.
      void dispatch(getUserCart());
      dispatch(openMyPurchases());
    }
    dispatch(clearOrder());
    dispatch(tell[answer]);
  };

/**
 * Deletes the purchase in the store, unless it was paid or may have been paid. The buyer's choices for it stay,
 * except for the account money.
 */
const giveUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { order } = getState().checkout;
  // Clear the store before the request, so that no other page deletes the purchase a second time.
  dispatch(clearOrder());
  if (!order) return;
  const answer = await dispatch(dropOrder(order));
  // The server has accepted a payment by card, and then the card was refused: nothing was bought.
  const isRefused = answer.is === 'accepted' && answer.purchase.status === 'STATUS_CANCELLED_BY_PAYMENT';
  if (answer.is !== 'not accepted' && !isRefused) dispatch(leaveToPurchases(answer.is));
};

/**
 * Called when the buyer leaves the ways to pay. Deletes the purchase if it was made for this payment and never
 * confirmed. An earlier purchase stays.
 */
export const leavePayment = (): AppThunk => (dispatch, getState) => {
  const { checkout } = getState();
  const { order, payments, fromMyPurchases } = checkout;
  if (!order || isConfirming(order.id)) return;
  if (fromMyPurchases) dispatch(clearOrder());
  else if ((payments[order.id]?.[0] ?? order).status === 'STATUS_CREATED') void dispatch(giveUp());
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
