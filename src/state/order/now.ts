import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { AppThunk } from '../store';
import { readGroup, readOrder } from './bodies';
import { groupSeen, orderSeen } from './families';
import { orderService } from './service';

/** Reads an order of which nobody knows what became of it; the pages that show it follow. */
export const orderNow =
  (orderId: number): AppThunk<Promise<OrderRecord>> =>
  async (dispatch) => {
    const order = readOrder((await orderService.getOrderById(orderId)).data);
    dispatch(orderSeen({ payload: order }));
    return order;
  };

/** What its buyer has said of it. */
export const reviewNow =
  (orderId: number): AppThunk<Promise<OrderRecord['review']>> =>
  async (dispatch) =>
    (await dispatch(orderNow(orderId))).review;

/** The same as `orderNow` for a whole purchase. */
export const groupNow =
  (groupId: number): AppThunk<Promise<OrderGroupRecord>> =>
  async (dispatch) => {
    const group = readGroup((await orderService.getOrderGroup(groupId)).data);
    dispatch(groupSeen({ payload: group }));
    return group;
  };
