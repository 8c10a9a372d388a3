import { useState } from 'react';
import { useStore } from 'react-redux';
import type { OrderGroupRecord } from '~/base/records/order';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppStore } from '~/state/store';

/**
 * The purchase that a last page shows: the one with this id, or without `id` the one that was confirmed just before.
 * It is kept as it was when the page opened, because other pages later replace it in the store.
 */
export function useBoughtGroup(id?: string | number): OrderGroupRecord | undefined {
  const { getState } = useStore() as AppStore;
  const [group] = useState(() => {
    const state = getState();
    return id === undefined
      ? (state.checkout.orderConfirmation ?? undefined)
      : lastReadPurchase(Number(id), state);
  });
  return group;
}
