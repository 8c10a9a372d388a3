import { address } from '~/base/address';
import type { OrderRecord } from '~/base/records/order';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

export const orderService = {
  getOrderById: (orderId: number) => ApiClient.get<OrderRecord>(address`/orders/${orderId}`, getHeaders()),
  sendReview: (orderId: number, body: { review: string; stars: number }) =>
    ApiClient.post<unknown>(address`/orders/${orderId}/reviews`, body, getHeaders()),
};
