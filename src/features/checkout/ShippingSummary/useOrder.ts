/*
 * Works out the sums of the purchase when its page gets the focus, and turns the purchase into an
 * order when the buyer pays. Both steps read the checkout state through getState, so they see
 * current values even after a wait. An order is made only if a fresh request for the promotions
 * has succeeded.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { createOrderRequest } from '~/base/purchase/requests';
import { missingStep } from '~/base/purchase/shipping';
import { sumsOf } from '~/base/purchase/totals';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { navigate, openNew } from '~/navigation/navigation';
import { findPromotions } from '~/state/checkout/discountCreators';
import { createOrder, deleteOrder, setOrder } from '~/state/checkout/paymentCreators';
import { FB_EVENT_START_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { refusalText } from './refusalText';

/** Learns what the purchase comes to, makes an order of it and leads to its payment. */
export function useOrder(fromBuyNow: boolean, onMissing: (step: number) => void) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const { show, dialog } = useErrorDialog();
  const [isCounted, setCounted] = useState(false);
  const [isPaying, setPaying] = useState(false);

  // Kept stable by useCallback, because useFocusEffect would run a new function again while the
  // page is in focus. The returned cleanup makes the page busy again when it loses the focus.
  const count = useCallback(() => {
    const { checkout } = getState();
    if (!checkout.shippingList.length) {
      navigate('ShippingSelection');
      return undefined;
    }
    // An earlier purchase that was paid in between has left its own sums.
    dispatch(setOrder(sumsOf(checkout)));
    // The outcome isn't looked at here, so a failed request also frees the button. pay makes the
    // request again and does check it.
    void dispatch(findPromotions()).then(() => setCounted(true));
    return () => setCounted(false);
  }, [dispatch, getState]);
  useFocusEffect(count);

  const create = async () => {
    const { auth, checkout } = getState();
    const { completeProducts: products } = checkout;
    sendMarketingEvent(FB_EVENT_START_PAYMENT, { products, userId: auth.user, fromBuyNow });
    const last = await dispatch(createOrder(createOrderRequest(auth.user!, checkout)));
    const order = createOrder.done.match(last) ? last.payload : undefined;
    if (navigation.isFocused()) {
      if (order) openNew('CheckoutPaymentMethod', { fromBuyNow });
      else if (isFailure(last)) show({ message: refusalText(getState().checkout.error) });
    } else if (order) {
      // She has left: nobody else would let go of the products.
      void dispatch(deleteOrder(order.id));
    }
  };
  const pay = async () => {
    const missing = missingStep(getState().checkout);
    // Step 0 is a valid answer, hence the comparison instead of a test for truth.
    if (missing >= 0) return onMissing(missing);
    setPaying(true);
    if ((await dispatch(findPromotions())) && navigation.isFocused()) await create();
    setPaying(false);
  };
  return { pay, busy: isPaying || !isCounted, dialog };
}
