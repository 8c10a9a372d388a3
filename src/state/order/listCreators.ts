import { list } from '../core/body';
import { creator } from '../core/request';
import * as f from './listFamilies';
import { orderService, type Sort } from './service';
import type { GroupListKey, OrderListKey } from './state';

/** `query` is what `orderQuery` makes of the words and statuses. */
export const getSellerOrders = creator(
  f.getSellerOrders,
  (key: OrderListKey, query: string, offset: number, pageSize: number, sort: Sort = 'ASC') => ({
    call: () => orderService.getSellerOrders(query, offset, pageSize, sort),
    expect: 200,
    done: (body) => ({ payload: { key, data: list(body), reset: offset === 0 } }),
    dialog: true,
    list: { append: offset > 0, of: key },
  }),
);
export const getBuyerOrders = creator(
  f.getBuyerOrders,
  (key: OrderListKey, query: string, offset: number, pageSize: number, sort: Sort = 'ASC') => ({
    call: () => orderService.getBuyerOrders(query, offset, pageSize, sort),
    expect: 200,
    done: (body) => ({ payload: { key, data: list(body), reset: offset === 0 } }),
    dialog: true,
    list: { append: offset > 0, of: key },
  }),
);
export const getBuyerOrderGroups = creator(
  f.getBuyerOrderGroups,
  (key: GroupListKey, query: string, offset: number, pageSize: number, sort: Sort = 'ASC') => ({
    call: () => orderService.getBuyerOrderGroups(query, offset, pageSize, sort),
    expect: 200,
    done: (body) => ({ payload: { key, data: list(body), reset: offset === 0 } }),
    dialog: true,
    list: { append: offset > 0, of: key },
  }),
);

/** The seller gives up a sale. */
export const cancelOrder = creator(f.cancelOrder, (orderId: number) => ({
  call: () => orderService.cancelOrder(orderId),
  expect: 200,
  done: () => ({ payload: orderId }),
  dialog: true,
}));
export const cancelOrderAsBuyer = creator(f.cancelOrderAsBuyer, (orderId: number) => ({
  call: () => orderService.cancelOrderAsBuyer(orderId),
  expect: 200,
  done: () => ({ payload: orderId }),
  dialog: true,
}));
export const cancelOrderGroupAsBuyer = creator(f.cancelOrderGroupAsBuyer, (groupId: number) => ({
  call: () => orderService.cancelOrderGroup(groupId),
  expect: 200,
  done: () => ({ payload: groupId }),
  dialog: true,
}));
export const removePendingPurchase = (orderId: number) => f.removePendingPurchase({ payload: orderId });
