import { address } from '../../base/address';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

export const orderService = {
  sendReview: (orderId: number, body: { review: string; stars: number }) =>
    ApiClient.post<unknown>(address`/orders/${orderId}/reviews`, body, getHeaders()),
};
