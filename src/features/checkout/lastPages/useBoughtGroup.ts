import { useState } from 'react';
import { useStore } from 'react-redux';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppStore } from '~/state/store';

/**
 * The purchase that a last page shows: the one with this id, or without `id` the one that was confirmed just before.
 * It is kept as it was when the page opened, because other pages later replace it in the store.
 */
export function useBoughtGroup(id?: string | number): OrderGroupRecord | undefined {
  const { getState } = useStore() as AppStore;
  const [group] = useState(() => {
    const { checkout, order } = getState();
    if (id === undefined) return checkout.orderConfirmation ?? undefined;
    const known = [order.currentOrderGroup, checkout.order] as (OrderGroupRecord | null)[];
    return known.find((one) => one?.id === Number(id)) ?? undefined;
  });
  return group;
}
