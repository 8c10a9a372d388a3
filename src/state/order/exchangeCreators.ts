/*
 * Requests and cancels the exchange of products of an order, and passes on the products and photos
 * chosen for it. Both requests have a `find` that loads the present order and returns it if the
 * change has been made, otherwise false.
 */
import { isExchange, type ProductToChange } from '~/base/orders/exchange';
import { optional } from '../core/body';
import { errorBody } from '../core/failure';
import { creator } from '../core/request';
import { sellPhoto, type AnyPhoto } from '../sell/photo';
import { readOrder } from './bodies';
import { getOrderById } from './creators';
import * as f from './exchangeFamilies';
import { orderNow } from './now';
import { orderService } from './service';
import type { ProductBeingChanged } from './state';

/** Ends with `requestChangeDenied` when the server refuses the exchange. */
export const requestChange = creator(f.requestChange, (orderId: number, products: ProductToChange[]) => ({
  call: () => orderService.requestChange(orderId, products),
  deed: ({ dispatch }) => ({
    find: async () => {
      const order = await dispatch(orderNow(orderId));
      // Returns the order and not just true, because `done` reads an order.
      return isExchange(order) && order;
    },
  }),
  expect: 200,
  done: (body) => ({ payload: readOrder(body) }),
  instead: { 422: f.requestChangeDenied },
  errored: (failure) => ({ error: errorBody(failure) }),
}));

export const cancelChange = creator(f.cancelChange, (orderId: number) => ({
  call: () => orderService.cancelChange(orderId),
  deed: ({ dispatch }) => ({
    find: async () => {
      const order = await dispatch(orderNow(orderId));
      // An order without `change_status` counts as cancelled too.
      return !order.change_status?.requested && order;
    },
  }),
  expect: 'any',
  // A record without an id counts as no order. The null then makes `after` load it.
  done: (body) => {
    const order = optional(body);
    return { order: order?.id ? order : null };
  },
  // Loads the order only while it is still the current one. Otherwise its response could replace
  // another order that the user has opened meanwhile.
  after: (dispatch, { order }, state) => {
    if (!order && state.order.currentOrder.id === orderId) void dispatch(getOrderById(orderId));
  },
}));

export const setProductsToChange = (products: ProductBeingChanged[]) =>
  f.setProductsToChange({ payload: products });

/** Adds photos to those of the exchange. */
export const setProductImagesToChange = (photos: AnyPhoto[]) =>
  f.setProductImagesToChange({ payload: photos.map(sellPhoto) });
export const { cleanProductImagesToChange } = f;
