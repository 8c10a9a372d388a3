import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { AppThunk } from '../store';
import { readGroup, readOrder } from './bodies';
import { groupSeen, orderSeen } from './families';
import { orderService } from './service';

/** Loads an order and updates it in the store, so that all pages show it as it is now. Rejects if that fails. */
export const orderNow =
  (orderId: number): AppThunk<Promise<OrderRecord>> =>
  async (dispatch) => {
    const order = readOrder((await orderService.getOrderById(orderId)).data);
    dispatch(orderSeen({ payload: order }));
    return order;
  };

/** Loads an order like `orderNow`, and returns the review of its buyer. */
export const reviewNow =
  (orderId: number): AppThunk<Promise<OrderRecord['review']>> =>
  async (dispatch) =>
    (await dispatch(orderNow(orderId))).review;

/** The same as `orderNow`, for a purchase with all its orders. */
export const groupNow =
  (groupId: number): AppThunk<Promise<OrderGroupRecord>> =>
  async (dispatch) => {
    const group = readGroup((await orderService.getOrderGroup(groupId)).data);
    dispatch(groupSeen({ payload: group }));
    return group;
  };
