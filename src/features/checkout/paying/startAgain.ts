import { sumsOf } from '~/base/purchase/totals';
import { navigate } from '~/navigation/navigation';
import { deleteOrder, setOrder } from '~/state/checkout/paymentCreators';
import type { CheckoutState } from '~/state/checkout/state';
import type { AppThunk } from '~/state/store';

/** It was made before this checkout and waits among the purchases: nothing here may delete it. */
export const isEarlier = ({ order, fromMyPurchases }: CheckoutState): boolean =>
  fromMyPurchases || (order !== null && order.status !== 'STATUS_CREATED');

/** Deletes the purchase that is held. What was chosen for it stays, but for the account money. */
const giveUp = (): AppThunk => (dispatch, getState) => {
  const { checkout } = getState();
  const { order } = checkout;
  // Nobody else finds it there and deletes it too.
  dispatch(setOrder(sumsOf(checkout)));
  if (order) void dispatch(deleteOrder(order.id));
};

/** The buyer leaves the payment page. What she made for it and never confirmed is deleted; an earlier purchase stays. */
export const leavePayment = (): AppThunk => (dispatch, getState) => {
  const { checkout } = getState();
  const { order, orderConfirmation, isConfirming, fromMyPurchases } = checkout;
  if (!order || isConfirming) return;
  if (fromMyPurchases) dispatch(setOrder());
  else if (!isEarlier(checkout) && orderConfirmation?.id !== order.id) dispatch(giveUp());
};

interface Failed {
  /** The purchase that wasn't paid, where it may be another than the one that is held. */
  groupId?: number;
  /** Where a purchase that was made earlier is paid anew. */
  earlier?: 'CheckoutPaymentMethod' | 'MyPurchases';
}

/** After a payment that failed: back to where the buyer can buy the same once more. */
export const startAgain =
  ({ groupId, earlier = 'CheckoutPaymentMethod' }: Failed = {}): AppThunk =>
  (dispatch, getState) => {
    const { checkout } = getState();
    const held = checkout.order?.id;
    if (held === undefined || (groupId ?? held) !== held) return navigate('MyPurchases');
    if (isEarlier(checkout)) return navigate(earlier);
    dispatch(giveUp());
    navigate('ShippingSummary');
  };
