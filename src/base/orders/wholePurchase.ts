import type { OrderGroupRecord, OrderRecord } from '../records/order';

/** What a payment is for: if the order is part of a whole purchase, it pays all its orders. */
export const wholePurchase = (order: OrderRecord | OrderGroupRecord): OrderRecord | OrderGroupRecord =>
  ('purchase_order_group' in order && order.purchase_order_group) || order;
