/*
 * Leads the buyer through the shipments of a purchase. `step` is an index into `sellersIds`, and
 * the shipment follows from it. Confirming stores the place and price for the step, then asks the
 * updated store which step still lacks a price.
 */
import { useMemo, useState } from 'react';
import { useStore } from 'react-redux';
import type { ChosenPlace } from '~/base/purchase/destinations';
import { shipmentOf } from '~/base/purchase/sellers';
import { stepWithoutPrice } from '~/base/purchase/shipping';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import { openForChoice } from '~/features/checkout/shared/openForChoice';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { useParams } from '~/navigation/useParams';
import { selectChoice } from '~/state/checkout/selectors';
import { setShippingList } from '~/state/checkout/shippingCreators';
import { FB_EVENT_SHIPPING_METHOD_CONFIRMED, sendMarketingEvent } from '~/state/core/marketing';
import { useAppSelector } from '~/state/hooks';
import type { AppStore } from '~/state/store';

/**
 * Knows for which shipment the buyer is choosing now, from the first one, or from the one that she wants to change
 * (`editingStep`). The summary opens when all have their prices.
 */
export function useStep() {
  const { choiceId, userFromSinglePurchase, editingStep } = useParams<'ShippingSelection'>();
  const { dispatch, getState } = useStore() as AppStore;
  const userId = useAppSelector(({ auth }) => auth.user);
  const { sellersIds, productsBySellers: groups } = useChoice();
  // `editingStep` counts only when the page mounts; later params don't move the step.
  const [step, setStep] = useState(editingStep ?? 0);
  const sellerId = sellersIds[step];
  // Keeps the same object between renders, because `useEstimates` takes a new `products` array for
  // a new question and would load the prices again.
  const shipment = useMemo(
    () => (sellerId === undefined ? undefined : shipmentOf(sellerId, groups)),
    [sellerId, groups],
  );

  const confirm = (place: ChosenPlace, estimateInfo: ShippingEstimateEntry) => {
    sendMarketingEvent(FB_EVENT_SHIPPING_METHOD_CONFIRMED, {
      userId,
      shippingNumber: step + 1,
      fromBuyNow: userFromSinglePurchase !== undefined,
    });
    dispatch(setShippingList(choiceId, { ...place, estimateInfo, step }));
    // Read from the store after the dispatch, since the choice of this render lacks the new price.
    // With two sellers, confirming step 0 gives 1 at first, but a negative number if step 1
    // already has its price.
    const next = stepWithoutPrice(selectChoice(getState(), choiceId));
    if (next >= 0) setStep(next);
    else openForChoice('ShippingSummary', { choiceId, userFromSinglePurchase });
  };
  return { step, shipment, confirm };
}
