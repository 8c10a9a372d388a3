import { useCallback, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { openNew } from '~/navigation/navigation';
import { useStillInView } from '~/platform/inView';
import { findPromotions } from '~/state/checkout/discountCreators';
import { createOrder, deleteOrder, makePurchase } from '~/state/checkout/paymentCreators';
import { purchaseNow } from '~/state/checkout/purchaseNow';
import { selectChoice, selectChosenTotal } from '~/state/checkout/selectors';
import { FB_EVENT_START_PAYMENT, sendMarketingEvent } from '~/state/core/marketing';
import { isFailure, isRefused, type Outcome } from '~/state/core/ask';
import { boughtLately } from '~/state/order/boughtSince';
import type { AppStore } from '~/state/store';
import { alreadyBought, whyHindered, type Reason } from '../paying/reasons';
import { tellDone } from '../paying/startAgain';
import {
  goneText,
  lostDestination,
  lostDiscount,
  newTotal,
  refusalText,
  usedDiscount,
} from '../shared/refusalText';
import { usePromotions } from './usePromotions';

interface Leads {
  fromBuyNow: boolean;
  /** Called with the step of a shipment that has no price yet. */
  onMissing: (step: number) => void;
  /** Called when the buyer has read that some of the products were sold meanwhile. */
  onGone: () => void;
}

/**
 * Has the server make the purchase, and opens the page where the buyer chooses how to pay. If the server's total
 * isn't the one that she has seen, she gets to read the new one first.
 */
export function usePlaceOrder(choiceId: number, { fromBuyNow, onMissing, onGone }: Leads) {
  const { dispatch, getState } = useStore() as AppStore;
  const choice = () => selectChoice(getState(), choiceId);
  const isStillInView = useStillInView();
  const { show, tell, dialog } = useErrorDialog();
  const lead = useRef<() => void>(undefined);
  const reasonDialog = useErrorDialog(() => lead.current?.());
  const showReason = (reason: Reason) => {
    lead.current = reason.lead;
    reasonDialog.show({ title: reason.title, message: reason.message });
  };
  const isReady = usePromotions(
    choiceId,
    useCallback(() => show(lostDiscount), [show]),
  );
  const [isPaying, setPaying] = useState(false);
  /** The last total that a dialog has told the buyer. */
  const told = useRef<number>(undefined);

  const whyGone = async (gone: ProductRecord[]): Promise<Reason> => {
    const bought = await boughtLately(gone);
    if (!bought) return { message: goneText(gone), lead: onGone };
    const isPart = bought.products.length < choice().completeProducts.length;
    return alreadyBought({ ...bought, isPart }, onGone);
  };

  const explain = async (last: Outcome) => {
    const message = refusalText(createOrder.errored.match(last) ? last.error : undefined);
    if (message || !isRefused(last)) return tell(last, { message });
    const { gone, isDiscountGone } = await dispatch(purchaseNow(choiceId));
    const step = stepWithoutPrice(choice());
    if (gone.length) showReason(await whyGone(gone));
    else if (step >= 0) showReason({ ...lostDestination, lead: () => onMissing(step) });
    else tell(last, isDiscountGone ? usedDiscount : {});
  };

  /**
   * The buyer must not pay a total that she hasn't seen. So this deletes the purchase and tells her the new
   * total.
   */
  const tellSum = async ({ id, buying_total: sum }: OrderGroupRecord, before: number) => {
    told.current = sum;
    void dispatch(deleteOrder(id));
    await dispatch(purchaseNow(choiceId));
    show(newTotal(sum, before));
  };

  const create = async (before: number) => {
    const { completeProducts: products } = choice();
    // `findPromotions` may just have found a promotion. Then the total is lower than before.
    const read = Math.min(before, selectChosenTotal(getState(), choiceId));
    sendMarketingEvent(FB_EVENT_START_PAYMENT, { products, userId: getState().auth.user, fromBuyNow });
    const last = await dispatch(makePurchase(choiceId));
    if ('hindrance' in last) {
      const { hindrance } = last;
      if (isStillInView()) showReason(whyHindered(hindrance, products, onGone));
      else if (hindrance.is === 'bought') dispatch(tellDone(hindrance.purchase));
      return;
    }
    const order = createOrder.done.match(last) ? last.payload : undefined;
    if (!isStillInView()) {
      // The buyer has left the page, so no other page knows this purchase and could delete it.
      if (order) void dispatch(deleteOrder(order.id));
    } else if (!order) {
      if (isFailure(last)) await explain(last);
    } else if ([read, told.current, undefined].includes(order.buying_total)) {
      openNew('CheckoutPaymentMethod', { groupId: order.id, fromBuyNow });
    } else await tellSum(order, read);
  };
  const pay = async () => {
    const step = stepWithoutPrice(choice());
    if (step >= 0) return onMissing(step);
    const read = selectChosenTotal(getState(), choiceId);
    setPaying(true);
    if ((await dispatch(findPromotions(choiceId))) && isStillInView()) await create(read);
    setPaying(false);
  };
  return {
    pay,
    busy: isPaying || !isReady,
    dialog: (
      <>
        {dialog}
        {reasonDialog.dialog}
      </>
    ),
  };
}
