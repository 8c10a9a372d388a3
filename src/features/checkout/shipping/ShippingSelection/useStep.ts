import { useMemo, useState } from 'react';
import type { ChosenPlace } from '~/base/purchase/destinations';
import { shipmentOf } from '~/base/purchase/sellers';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { setShippingList } from '~/state/checkout/shippingCreators';
import { FB_EVENT_SHIPPING_METHOD_CONFIRMED, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/**
 * Knows for which shipment the buyer is choosing now. The summary opens after the last one. If she only wants to
 * change one (`editingStep`), it opens right after that one.
 */
export function useStep() {
  const { userFromSinglePurchase, editingStep } = useParams<'ShippingSelection'>();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(({ auth }) => auth.user);
  const sellersIds = useAppSelector(({ checkout }) => checkout.sellersIds);
  const groups = useAppSelector(({ checkout }) => checkout.productsBySellers);
  const [reached, setReached] = useState(0);
  const step = editingStep ?? reached;
  const sellerId = sellersIds[step];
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
    dispatch(setShippingList({ ...place, estimateInfo, step }));
    // The buyer has come here from the summary, which is still open below, so go back to it.
    if (editingStep !== undefined) navigate('ShippingSummary', { userFromSinglePurchase });
    else if (step === sellersIds.length - 1) openNew('ShippingSummary', { userFromSinglePurchase });
    else setReached(step + 1);
  };
  return { step, shipment, confirm };
}
