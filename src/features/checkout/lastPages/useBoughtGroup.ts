import type { OrderGroupRecord } from '~/base/records/order';
import { lastReadPurchase } from '~/state/checkout/selectors';
import { useAppSelector } from '~/state/hooks';

/** The purchase that a last page shows. */
export const useBoughtGroup = (groupId: number): OrderGroupRecord | undefined =>
  useAppSelector((state) => lastReadPurchase(groupId, state));
