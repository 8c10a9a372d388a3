import { navigate } from '~/navigation/navigation';
import { clearOrder, deleteOrder } from '~/state/checkout/paymentCreators';
import type { CheckoutState } from '~/state/checkout/state';
import { isFailure, isServersFault } from '~/state/core/ask';
import { showError } from '~/state/core/failure';
import type { AppThunk } from '~/state/store';
import { getUserCart } from '~/state/users/cartCreators';
import { openMyPurchases } from './openMyPurchases';

/** It was made before this checkout and waits among the purchases: nothing here may delete it. */
export const isEarlier = ({ order, fromMyPurchases }: CheckoutState): boolean =>
  fromMyPurchases || (order !== null && order.status !== 'STATUS_CREATED');

/** Nobody can tell whether the purchase is paid. Nothing here touches it any more: it is among the others. */
export const leaveToPurchases = (): AppThunk => (dispatch) => {
  dispatch(clearOrder());
  // What was bought has left it.
  void dispatch(getUserCart());
  dispatch(openMyPurchases());
  const error =
    'Puede que tu pago ya esté hecho. Antes de volver a pagar, fijate si tu compra está en Pendientes o En proceso.';
  dispatch(showError({ payload: { withError: true, error } }));
};

/** Deletes the purchase that is held. What was chosen for it stays, but for the account money. */
const giveUp = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { order } = getState().checkout;
  // Nobody else finds it there and deletes it too.
  dispatch(clearOrder());
  if (!order) return;
  const last = await dispatch(deleteOrder(order.id));
  const isRefused = isFailure(last) && !isServersFault(last) && last.meta?.status !== 401;
  // It was paid after all.
  if (isRefused) dispatch(leaveToPurchases());
};

/** The buyer leaves the payment page. What she made for it and never confirmed is deleted; an earlier purchase stays. */
export const leavePayment = (): AppThunk => (dispatch, getState) => {
  const { checkout } = getState();
  const { order, orderConfirmation, isConfirming, fromMyPurchases } = checkout;
  if (!order || isConfirming) return;
  if (fromMyPurchases) dispatch(clearOrder());
  else if (!isEarlier(checkout) && orderConfirmation?.id !== order.id) void dispatch(giveUp());
};

interface Failed {
  /** The purchase that wasn't paid, where it may be another than the one that is held. */
  groupId?: number;
  /** Where a purchase that was made earlier is paid anew. */
  earlier?: 'CheckoutPaymentMethod' | 'MyPurchases';
  /** Where one that was made for this payment is begun anew. */
  anew?: 'ShippingSummary' | 'CheckoutDetail';
}

/** After a payment that failed: back to where the buyer can buy the same once more. */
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
