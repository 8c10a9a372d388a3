import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { family } from '../core/family';
import type { GroupListKey, OrderListKey } from './state';

/** A page of the list that `key` names. With `reset` it is the first page and replaces the list. */
interface Page<Key, Row> {
  payload: { key: Key; data: Row[]; reset: boolean; search: string; isLast: boolean };
}

export const getSellerOrders = family<Page<OrderListKey, OrderRecord>>()(
  'ORDERS::GET_SELLER_ORDERS_REQUESTED',
  'ORDERS::GET_SELLER_ORDERS_SUCCESSFULL',
  'ORDERS::GET_SELLER_ORDERS_ERRORED',
);
export const getBuyerOrders = family<Page<OrderListKey, OrderRecord>>()(
  'ORDERS::GET_BUYER_ORDERS_REQUESTED',
  'ORDERS::GET_BUYER_ORDERS_SUCCESSFULL',
  'ORDERS::GET_BUYER_ORDERS_ERRORED',
);
export const getBuyerOrderGroups = family<Page<GroupListKey, OrderGroupRecord>>()(
  'ORDERS::GET_BUYER_ORDER_GROUPS_REQUESTED',
  'ORDERS::GET_BUYER_ORDER_GROUPS_SUCCESSFULL',
  'ORDERS::GET_BUYER_ORDER_GROUPS_ERRORED',
);

// The payload is the id of the cancelled order or purchase.
export const cancelOrder = family<{ payload: number }>()(
  'ORDERS::CANCEL_ORDER_REQUESTED',
  'ORDERS::CANCEL_ORDER_SUCCESSFULL',
  'ORDERS::CANCEL_ORDER_ERRORED',
);
export const cancelOrderAsBuyer = family<{ payload: number }>()(
  'ORDERS::CANCEL_ORDER_AS_BUYER_REQUESTED',
  'ORDERS::CANCEL_ORDER_AS_BUYER_SUCCESSFULL',
  'ORDERS::CANCEL_ORDER_AS_BUYER_ERRORED',
);
export const cancelOrderGroupAsBuyer = family<{ payload: number }>()(
  'CANCEL_ORDER_GROUP_AS_BUYER_REQUESTED',
  'CANCEL_ORDER_GROUP_AS_BUYER_SUCCESSFULL',
  'CANCEL_ORDER_GROUP_AS_BUYER_ERRORED',
);
