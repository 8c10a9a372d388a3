import { useState } from 'react';
import { useStore } from 'react-redux';
import type { OrderGroupRecord } from '~/base/records/order';
import { lastReadPurchase } from '~/state/checkout/selectors';
import type { AppStore } from '~/state/store';

/** The purchase that a last page shows. It is kept as it was when the page opened. */
export function useBoughtGroup(groupId: number): OrderGroupRecord | undefined {
  const { getState } = useStore() as AppStore;
  const [group] = useState(() => lastReadPurchase(groupId, getState()));
  return group;
}
