import { useMemo, useState } from 'react';
import type { ChosenPlace } from '~/base/purchase/destinations';
import { shipmentOf } from '~/base/purchase/sellers';
import type { ShippingEstimateEntry } from '~/base/records/shipping';
import { navigate, openNew } from '~/navigation/navigation';
import { useParams } from '~/navigation/useParams';
import { setShippingList } from '~/state/checkout/shippingCreators';
import { FB_EVENT_SHIPPING_METHOD_CONFIRMED, sendMarketingEvent } from '~/state/core/marketing';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/** Whose shipment is chosen now. The summary comes after the last one, and after one that is chosen anew. */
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
    // The summary lies below: it sent her here.
    if (editingStep !== undefined) navigate('ShippingSummary', { userFromSinglePurchase });
    else if (step === sellersIds.length - 1) openNew('ShippingSummary', { userFromSinglePurchase });
    else setReached(step + 1);
  };
  return { step, shipment, confirm };
}
