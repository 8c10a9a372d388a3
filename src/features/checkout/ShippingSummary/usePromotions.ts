import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '~/navigation/navigation';
import { findPromotions, setDiscounts } from '~/state/checkout/discountCreators';
import { shipmentsNow } from '~/state/checkout/shipmentsNow';
import type { AppStore } from '~/state/store';

/**
 * Requests the promotions of the purchase each time the summary gets the focus. Returns false until the request has ended.
 * `onLost` is called if the buyer has changed a shipment and so lost the discount that she had applied.
 */
export function usePromotions(onLost: () => void): boolean {
  const { dispatch, getState } = useStore() as AppStore;
  const [isReady, setReady] = useState(false);

  const find = useCallback(async () => {
    // The server refuses this request too if a destination was deleted on another phone.
    if (!(await dispatch(findPromotions()))) await dispatch(shipmentsNow());
    setReady(true);
  }, [dispatch]);
  const load = useCallback(() => {
    const { checkout } = getState();
    if (!checkout.shippingList.length) {
      navigate('ShippingSelection');
      return undefined;
    }
    if (checkout.discounts.isLost) {
      onLost();
      dispatch(setDiscounts({}));
    }
    void find();
    return () => setReady(false);
  }, [dispatch, getState, onLost, find]);
  useFocusEffect(load);
  return isReady;
}
