import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '~/navigation/navigation';
import { findPromotions } from '~/state/checkout/discountCreators';
import { clearOrder } from '~/state/checkout/paymentCreators';
import type { CheckoutState } from '~/state/checkout/state';
import type { AppStore } from '~/state/store';

type Left = Pick<CheckoutState, 'discounts' | 'shippingList'>;

/**
 * Requests the promotions of the purchase each time the summary gets the focus. Returns false until the request has ended.
 * `onLost` is called when the buyer changed a shipment and so lost the discount that she had applied.
 */
export function usePromotions(onLost: () => void): boolean {
  const { dispatch, getState } = useStore() as AppStore;
  const [isReady, setReady] = useState(false);
  const left = useRef<Left>(undefined);

  const load = useCallback(() => {
    const { checkout } = getState();
    if (!checkout.shippingList.length) {
      navigate('ShippingSelection');
      return undefined;
    }
    const isLost = left.current?.discounts.id !== undefined && checkout.discounts.id === undefined;
    if (isLost && left.current?.shippingList !== checkout.shippingList) onLost();
    // The store may still hold the purchase that the buyer has just paid or looked at. The summary starts a new one.
    dispatch(clearOrder());
    void dispatch(findPromotions()).then(() => setReady(true));
    return () => {
      left.current = getState().checkout;
      setReady(false);
    };
  }, [dispatch, getState, onLost]);
  useFocusEffect(load);
  return isReady;
}
