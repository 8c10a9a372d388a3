import { useMemo, useState } from 'react';
import { getEstimatesByShippingMethods } from '~/base/purchase/shipping';
import type { Shipment } from '~/base/purchase/sellers';
import { useAnswer } from '~/blocks/useAnswer';
import { useChoice } from '~/features/checkout/shared/useChoice';
import { useInView } from '~/platform/inView';
import { getMultiEstimates } from '~/state/checkout/shippingCreators';
import { useAppDispatch, useAppSelector } from '~/state/hooks';

/**
 * Loads the prices for sending a shipment to each chosen destination, and again when one of them changes.
 * `isReady` is false until the saved destinations were loaded, because a chosen one may have been deleted elsewhere, and
 * until the seller's carriers were loaded or failed to load.
 */
export function useEstimates({ sellerId, products }: Shipment, isReady: boolean) {
  const dispatch = useAppDispatch();
  const isInView = useInView();
  const { shippingMethodSelected: chosen } = useChoice();
  const carriers = useAppSelector(({ user }) => user.sellersCarriers);
  const wanted = useMemo(
    () => getEstimatesByShippingMethods(products, chosen, carriers, sellerId),
    [products, chosen, carriers, sellerId],
  );
  // While another page covers this one, it requests nothing and keeps its prices.
  const [question, ask] = useState<typeof wanted>();
  const present = isReady && wanted.length > 0 ? wanted : undefined;
  if (isInView && question !== present) ask(present);
  return useAnswer(question, async (addressed) => {
    const last = await dispatch(getMultiEstimates(addressed));
    const entries = getMultiEstimates.done.match(last) ? last.payload : [];
    return entries.length > 0 ? entries : undefined;
  });
}
