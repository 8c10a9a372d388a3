import { useState } from 'react';
import { useStore } from 'react-redux';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppStore } from '~/state/store';

/**
 * The purchase that a result page shows. It is kept as it was when the page opened, because other pages later
 * replace it in the store.
 */
export function useBoughtGroup(id: string | number | undefined): OrderGroupRecord | undefined {
  const { getState } = useStore() as AppStore;
  const [group] = useState(() => {
    const { checkout, order } = getState();
    const known = [order.currentOrderGroup, checkout.order] as (OrderGroupRecord | null)[];
    return known.find((one) => one?.id === Number(id)) ?? undefined;
  });
  return group;
}
