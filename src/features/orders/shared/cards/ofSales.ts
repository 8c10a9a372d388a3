import type { SaleTab } from '~/base/orders/tabs';
import type { OrderRecord } from '~/base/records/order';
import type { Cards } from './cards';

export const saleCards: Record<SaleTab, Cards<OrderRecord>> = {
  pending: {},
  sending: {},
  finished: {},
};
