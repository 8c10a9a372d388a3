import { list, record } from '../core/body';
import { creator } from '../core/request';
import { readGroup, readOrder } from './bodies';
import * as f from './families';
import { orderService, type NewReview } from './service';

export const getOrderById = creator(f.getOrderById, (orderId: number) => ({
  call: () => orderService.getOrderById(orderId),
  expect: 200,
  done: (body) => ({ payload: readOrder(body) }),
  dialog: true,
  list: { append: false },
}));
export const getOrderGroupById = creator(f.getOrderGroupById, (groupId: number) => ({
  call: () => orderService.getOrderGroup(groupId),
  expect: 200,
  done: (body) => ({ payload: readGroup(body) }),
  dialog: true,
  list: { append: false },
}));
/** The same for the payment pages, which may try again before they tell of a failure. */
export const getOrderGroup = creator(f.getOrderGroup, (groupId: number, dialog: boolean = true) => ({
  call: () => orderService.getOrderGroup(groupId),
  expect: 200,
  done: (body) => ({ payload: readGroup(body) }),
  dialog,
}));
export const { resetCurrentOrder, resetTracking } = f;

export const getTracking = creator(f.getTracking, (orderId: number) => ({
  call: () => orderService.getTracking(orderId),
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  list: { append: false },
}));

export const sendReview = creator(f.sendReview, (orderId: number, review: NewReview) => ({
  call: () => orderService.sendReview(orderId, review),
  expect: 200,
  done: (body) => ({ payload: record(body), orderId }),
}));
/** What the seller says to a review. */
export const sendAnswer = creator(f.sendAnswer, (orderId: number, reviewId: number, answer: string) => ({
  call: () => orderService.sendAnswer(orderId, reviewId, { answer }),
  expect: 200,
  done: (body) => ({ payload: record(body, 'review'), orderId }),
}));
export const republishProduct = creator(f.republishProduct, (itemId: number) => ({
  call: () => orderService.republishProduct(itemId),
  expect: 200,
  done: () => ({ payload: { prodId: itemId } }),
  dialog: true,
}));
