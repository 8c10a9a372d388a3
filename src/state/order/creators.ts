/*
 * Defines the requests for one order or purchase, its tracking, its review and the resale of an
 * item. Bodies are checked before they become a payload. Requests that change something also have
 * a `deed`, whose `find` looks up the present order or review to tell whether the change has been
 * made.
 */
import { list, record } from '../core/body';
import { upToDate } from '../core/now';
import { creator } from '../core/request';
import { readGroup, readOrder } from './bodies';
import * as f from './families';
import { orderNow, reviewNow } from './now';
import { orderService, type NewReview } from './service';

export const getOrderById = creator(f.getOrderById, (orderId: number) => ({
  call: upToDate(() => orderService.getOrderById(orderId)),
  expect: 200,
  done: (body) => ({ payload: readOrder(body) }),
  dialog: 'refusals',
  list: { append: false },
}));
export const getOrderGroupById = creator(f.getOrderGroupById, (groupId: number) => ({
  call: upToDate(() => orderService.getOrderGroup(groupId)),
  expect: 200,
  done: (body) => ({ payload: readGroup(body) }),
  dialog: 'refusals',
  list: { append: false },
}));
/** The same request for the payment pages. They pass `dialog` as false if they handle a failure themselves. */
export const getOrderGroup = creator(f.getOrderGroup, (groupId: number, dialog: boolean = true) => ({
  call: upToDate(() => orderService.getOrderGroup(groupId)),
  expect: 200,
  // There is no `list` here, in contrast to `getOrderGroupById`, so that a purchase loaded by
  // another page doesn't cost the payment page its response.
  done: (body) => ({ payload: readGroup(body) }),
  dialog: dialog && 'refusals',
}));
export const { resetTracking } = f;

export const getTracking = creator(f.getTracking, (orderId: number) => ({
  call: () => orderService.getTracking(orderId),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  list: { append: false },
}));

export const sendReview = creator(f.sendReview, (orderId: number, review: NewReview) => ({
  call: () => orderService.sendReview(orderId, review),
  deed: ({ dispatch }) => ({ find: () => dispatch(reviewNow(orderId)) }),
  expect: 200,
  // The payload has only the review, so `orderId` goes beside it to tell which order it belongs
  // to.
  done: (body) => ({ payload: record(body), orderId }),
}));
/** Sends the seller's answer to a review. */
export const sendAnswer = creator(f.sendAnswer, (orderId: number, reviewId: number, answer: string) => ({
  call: () => orderService.sendAnswer(orderId, reviewId, { answer }),
  deed: ({ dispatch }) => ({
    find: async () => {
      const review = await dispatch(reviewNow(orderId));
      // False without a review or without an answer to it. Otherwise the review is wrapped, to
      // have the same form as the body that `done` reads.
      return !!review?.answer && { review };
    },
  }),
  expect: 200,
  done: (body) => ({ payload: record(body, 'review'), orderId }),
}));
/**
 * `orderId` isn't sent to the server. Only `find` needs it, to load the order that has the item.
 */
export const sellOn = creator(f.sellOn, (orderId: number, itemId: number) => ({
  call: () => orderService.sellOn(itemId),
  deed: ({ dispatch }) => ({
    find: async () => {
      const { products } = await dispatch(orderNow(orderId));
      // Both conditions must hold for the same item: if item 7 has been republished and item 8 has
      // not, the result for 8 is false.
      return products.some((item) => item.id === itemId && item.republished_as);
    },
  }),
  expect: 200,
  done: () => ({ payload: { prodId: itemId } }),
}));
