import type { PurchaseTab } from '~/base/orders/tabs';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { Cards } from './cards';

export const purchaseCards: Record<PurchaseTab, Cards<OrderRecord>> = {
  pending: {},
  inProcess: { hasChat: true },
  finished: { hasChat: true },
  cancelled: {},
};

/** Over a whole purchase, whose orders have pages of their own. */
export const groupCards: Record<PurchaseTab, Cards<OrderGroupRecord>> = {
  pending: {},
  inProcess: {},
  finished: {},
  cancelled: {},
};
