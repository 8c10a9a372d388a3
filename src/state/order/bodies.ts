import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { lists, record, type Raw } from '../core/body';

/** With what no page of an order can do without. */
export function readOrder(body: Raw<OrderRecord>): OrderRecord {
  lists(body, 'sellers', 'products', 'shippings');
  return record(body, 'id', 'status', 'buyer');
}
export function readGroup(body: Raw<OrderGroupRecord>): OrderGroupRecord {
  lists(body, 'purchase_orders');
  return record(body, 'id', 'status');
}
