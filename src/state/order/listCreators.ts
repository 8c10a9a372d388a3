import { mayBePaid } from '~/base/purchase/paymentState';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { list, type Raw } from '../core/body';
import type { Answer, Failure } from '../core/client';
import { creator } from '../core/request';
import { readGroup, readOrder } from './bodies';
import * as f from './listFamilies';
import { groupNow, orderNow } from './now';
import { orderService, type PageOfOrders, type Sort } from './service';
import type { GroupListKey, OrderListKey } from './state';

/** Loads a page of the list that `key` names. `search` comes from `orderQuery`. */
const pages =
  <Key extends string, Row>(
    call: (...wanted: PageOfOrders) => Promise<Answer<Row[]>>,
    ...needed: (keyof Row)[]
  ) =>
  (key: Key, search: string, offset: number, pageSize: number, sort: Sort = 'ASC') => ({
    call: () => call(search, offset, pageSize, sort),
    expect: 200,
    done: (body: Raw<Row[]>) => {
      const data = list(body, ...needed);
      return { payload: { key, data, reset: offset === 0, search, isLast: data.length < pageSize } };
    },
    dialog: 'refusals' as const,
    list: { append: offset > 0, of: key },
  });
const rowNeeds = ['id', 'status', 'buyer', 'sellers', 'shippings'] as const;

export const getSellerOrders = creator(
  f.getSellerOrders,
  pages<OrderListKey, OrderRecord>(orderService.getSellerOrders, ...rowNeeds),
);
export const getBuyerOrders = creator(
  f.getBuyerOrders,
  pages<OrderListKey, OrderRecord>(orderService.getBuyerOrders, ...rowNeeds),
);
export const getBuyerOrderGroups = creator(
  f.getBuyerOrderGroups,
  pages<GroupListKey, OrderGroupRecord>(orderService.getBuyerOrderGroups, 'id', 'purchase_orders'),
);

/** Cancels a sale, as its seller. */
export const cancelOrder = creator(f.cancelOrder, (orderId: number) => ({
  call: () => orderService.cancelOrder(orderId),
  deed: ({ dispatch }) => ({
    find: async () => (await dispatch(orderNow(orderId))).status === 'STATUS_CANCELLED_BY_REFUND',
  }),
  expect: 200,
  done: () => ({ payload: orderId }),
  // It is too late to cancel. The page tells the user so, and no generic dialog opens.
  instead: { 409: f.cancelOrder.errored },
}));

/**
 * The buyer may have paid on another phone since she opened the page. The server would cancel even a purchase whose card
 * is being charged.
 */
function mustBeUnpaid(now: Parameters<typeof mayBePaid>[0]) {
  if (mayBePaid(now)) throw { status: 409 } satisfies Failure;
}
export const cancelOrderAsBuyer = creator(
  f.cancelOrderAsBuyer,
  (orderId: number, isPaid: boolean = true) => ({
    call: async () => {
      if (!isPaid) mustBeUnpaid(readOrder((await orderService.getOrderById(orderId)).data));
      return orderService.cancelOrderAsBuyer(orderId);
    },
    deed: ({ dispatch }) => ({
      find: async () => (await dispatch(orderNow(orderId))).status === 'STATUS_CANCELLED_BY_BUYER',
    }),
    expect: 200,
    done: () => ({ payload: orderId }),
    instead: { 409: f.cancelOrderAsBuyer.errored },
  }),
);
export const cancelOrderGroupAsBuyer = creator(f.cancelOrderGroupAsBuyer, (groupId: number) => ({
  call: async () => {
    mustBeUnpaid(readGroup((await orderService.getOrderGroup(groupId)).data));
    return orderService.cancelOrderGroup(groupId);
  },
  deed: ({ dispatch }) => ({
    // An unconfirmed purchase gets another status than one that waits for its payment.
    find: async () => /BY_(BUYER|UNCONFIRMED)$/.test((await dispatch(groupNow(groupId))).status),
  }),
  expect: 200,
  done: () => ({ payload: groupId }),
  instead: { 409: f.cancelOrderGroupAsBuyer.errored },
}));
