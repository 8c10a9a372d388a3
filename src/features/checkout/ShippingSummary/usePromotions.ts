import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import { findPromotions, setDiscounts } from '~/state/checkout/discountCreators';
import { selectChoice } from '~/state/checkout/selectors';
import { shipmentsNow } from '~/state/checkout/shipmentsNow';
import type { AppStore } from '~/state/store';
import { openForChoice } from '../shared/openForChoice';

/**
 * Requests the promotions of the purchase each time the summary gets the focus. Returns false until the request has ended.
 * `onLost` is called if the buyer has changed a shipment and so lost the discount that she had applied.
 */
export function usePromotions(choiceId: number, onLost: () => void): boolean {
  const { dispatch, getState } = useStore() as AppStore;
  const [isReady, setReady] = useState(false);

  const find = useCallback(async () => {
    // The server refuses this request too if a destination was deleted on another phone.
    if (!(await dispatch(findPromotions(choiceId)))) await dispatch(shipmentsNow(choiceId));
    setReady(true);
  }, [dispatch, choiceId]);
  const load = useCallback(() => {
    const { shippingList, discounts } = selectChoice(getState(), choiceId);
    if (!shippingList.length) {
      openForChoice('ShippingSelection', { choiceId });
      return undefined;
    }
    if (discounts.isLost) {
      onLost();
      dispatch(setDiscounts(choiceId, {}));
    }
    void find();
    return () => setReady(false);
  }, [dispatch, getState, choiceId, onLost, find]);
  useFocusEffect(load);
  return isReady;
}
