import type { OrderRecord } from '~/base/records/order';
import { family } from '../core/family';

export const getOrderById = family<{ payload: OrderRecord }>()(
  'ORDERS::GET_ORDER_BY_ID_REQUESTED',
  'ORDERS::GET_ORDER_BY_ID_SUCCESSFULL',
  'ORDERS::GET_ORDER_BY_ID_ERRORED',
);
