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
 * Finds out what promotions take off the purchase whenever its page is in view. Answers whether that is known. `onLost`
 * tells that another shipment has taken the discount along.
 */
export function useSums(onLost: () => void): boolean {
  const { dispatch, getState } = useStore() as AppStore;
  const [isCounted, setCounted] = useState(false);
  const left = useRef<Left>(undefined);

  const count = useCallback(() => {
    const { checkout } = getState();
    if (!checkout.shippingList.length) {
      navigate('ShippingSelection');
      return undefined;
    }
    const isLost = left.current?.discounts.id !== undefined && checkout.discounts.id === undefined;
    if (isLost && left.current?.shippingList !== checkout.shippingList) onLost();
    // One that was made or taken up since is another purchase.
    dispatch(clearOrder());
    void dispatch(findPromotions()).then(() => setCounted(true));
    return () => {
      left.current = getState().checkout;
      setCounted(false);
    };
  }, [dispatch, getState, onLost]);
  useFocusEffect(count);
  return isCounted;
}
