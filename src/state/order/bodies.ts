import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { lists, record, type Raw } from '../core/body';

/** Checks the fields that the pages of an order can't do without. */
export function readOrder(body: Raw<OrderRecord>): OrderRecord {
  lists(body, 'sellers', 'products', 'shippings');
  return record(body, 'id', 'status', 'buyer');
}
export function readGroup(body: Raw<OrderGroupRecord>): OrderGroupRecord {
  lists(body, 'purchase_orders');
  return record(body, 'id', 'status');
}
