import { useNavigation } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { createOrderRequest } from '~/base/purchase/requests';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import type { OrderGroupRecord } from '~/base/records/order';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openNew } from '~/navigation/navigation';
import { findPromotions } from '~/state/checkout/discountCreators';
import { createOrder, deleteOrder } from '~/state/checkout/paymentCreators';
import { purchaseNow } from '~/state/checkout/purchaseNow';
import { selectChosenTotal } from '~/state/checkout/selectors';
import { FB_EVENT_START_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure, isServersFault, type Outcome } from '~/state/core/ask';
import type { AppStore } from '~/state/store';
import { exactPrice } from '../shared/exactPrice';
import { goneText, lostDiscount, refusalText, usedDiscount } from '../shared/refusalText';
import { usePromotions } from './usePromotions';

interface Leads {
  fromBuyNow: boolean;
  /** To a shipment that has no price yet. */
  onMissing: (step: number) => void;
  /** Away from a purchase of which something was sold meanwhile. */
  onGone: () => void;
}

/** Makes an order of the purchase and leads to its payment, at the sum that she has read. */
export function usePlaceOrder({ fromBuyNow, onMissing, onGone }: Leads) {
  const { dispatch, getState } = useStore() as AppStore;
  const navigation = useNavigation();
  const { show, dialog } = useErrorDialog();
  const gone = useErrorDialog(onGone);
  const isReady = usePromotions(useCallback(() => show(lostDiscount), [show]));
  const [isPaying, setPaying] = useState(false);
  /** The sum that she was told last. */
  const told = useRef<number>(undefined);

  const explain = async (last: Outcome) => {
    const message = refusalText(createOrder.errored.match(last) ? last.error : undefined);
    if (message || isServersFault(last)) return show({ message });
    const news = await dispatch(purchaseNow());
    if (news.gone.length) gone.show({ message: goneText(news.gone) });
    else show(news.isDiscountGone ? usedDiscount : {});
  };

  /** Nothing is paid at a sum that she hasn't read. */
  const tellSum = async ({ id, buying_total: sum }: OrderGroupRecord, before: number) => {
    told.current = sum;
    void dispatch(deleteOrder(id));
    await dispatch(purchaseNow());
    const message = `Ahora es ${exactPrice(sum)} (antes ${exactPrice(before)}).`;
    show({ title: 'Cambió el total de tu compra', message });
  };

  const create = async (before: number) => {
    const { auth, checkout } = getState();
    const { completeProducts: products } = checkout;
    // A promotion that was learned of only now makes it cheaper.
    const read = Math.min(before, selectChosenTotal(getState()));
    sendMarketingEvent(FB_EVENT_START_PAYMENT, { products, userId: auth.user, fromBuyNow });
    const last = await dispatch(createOrder(createOrderRequest(auth.user!, checkout)));
    const order = createOrder.done.match(last) ? last.payload : undefined;
    if (!navigation.isFocused()) {
      // She has left: nobody else would let go of the products.
      if (order) void dispatch(deleteOrder(order.id));
    } else if (!order) {
      if (isFailure(last)) await explain(last);
    } else if ([read, told.current, undefined].includes(order.buying_total)) {
      openNew('CheckoutPaymentMethod', { fromBuyNow });
    } else await tellSum(order, read);
  };
  const pay = async () => {
    const missing = stepWithoutPrice(getState().checkout);
    if (missing >= 0) return onMissing(missing);
    const read = selectChosenTotal(getState());
    setPaying(true);
    if ((await dispatch(findPromotions())) && navigation.isFocused()) await create(read);
    setPaying(false);
  };
  return {
    pay,
    busy: isPaying || !isReady,
    dialog: (
      <>
        {dialog}
        {gone.dialog}
      </>
    ),
  };
}
