import type { OrderRecord } from '~/base/records/order';
import { readNow } from '../core/now';
import type { AppThunk } from '../store';
import { readGroup, readOrder } from './bodies';
import { groupSeen, orderSeen } from './families';
import { orderService } from './service';

/** Loads an order, so that all pages show it as it is now. */
export const orderNow = (orderId: number) =>
  readNow(
    () => orderService.getOrderById(orderId),
    readOrder,
    (payload) => orderSeen({ payload }),
  );

/** Loads an order like `orderNow`, and returns the review of its buyer. */
export const reviewNow =
  (orderId: number): AppThunk<Promise<OrderRecord['review']>> =>
  async (dispatch) =>
    (await dispatch(orderNow(orderId))).review;

/** The same as `orderNow`, for a purchase with all its orders. */
export const groupNow = (groupId: number) =>
  readNow(
    () => orderService.getOrderGroup(groupId),
    readGroup,
    (payload) => groupSeen({ payload }),
  );
