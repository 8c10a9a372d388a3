import { address, query } from '~/base/address';
import { exchangeForm, type ProductToChange } from '~/base/orders/exchange';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { CommentRecord } from '~/base/records/comment';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { TrackingEvent } from '~/base/records/shipping';
import { ApiClient } from '../core/client';
import { formData } from '../core/form';
import { getHeaders, getMultipartHeaders, getUser } from '../core/session';

export interface NewReview {
  review: string;
  /** From 1 to 5. */
  stars: number;
}
/** Where a parcel is handed in: a saved destination of the sender. */
interface From {
  shippingAddress: number;
}
/** A PDF as Base64. */
export type ShippingLabel = string;
export type Sort = 'ASC' | 'DESC';
/** Accepted, without a body that matters. */
type Done = unknown;

/** `search` is what `orderQuery` makes of the words and statuses. */
export type PageOfOrders = [search: string, offset: number, pageSize: number, sort: Sort];
const page = (...[search, offset, pageSize, sort]: PageOfOrders) =>
  `?${search}&${query({ offset, pageSize, sort }).slice(1)}`;

const get = <Body>(path: string) => ApiClient.get<Body>(path, getHeaders());
const post = <Body>(path: string, body?: unknown) => ApiClient.post<Body>(path, body, getHeaders());
const remove = <Body>(path: string) => ApiClient.delete<Body>(path, getHeaders());
const label = (path: string) => ApiClient.get<ShippingLabel>(path, { ...getHeaders(), text: true });

export const orderService = {
  getSellerOrders: (...wanted: PageOfOrders) =>
    get<OrderRecord[]>(address`/orders/${getUser()}/seller` + page(...wanted)),
  getBuyerOrders: (...wanted: PageOfOrders) =>
    get<OrderRecord[]>(address`/orders/${getUser()}/buyer` + page(...wanted)),
  getBuyerOrderGroups: (...wanted: PageOfOrders) =>
    get<OrderGroupRecord[]>(address`/orders/${getUser()}/groups/buyer` + page(...wanted)),
  getOrderById: (orderId: number) => get<OrderRecord>(address`/orders/${orderId}`),
  getOrderGroup: (groupId: number) => get<OrderGroupRecord>(address`/orders/${groupId}/group`),

  cancelOrder: (orderId: number) => remove<Done>(address`/orders/${orderId}/seller`),
  cancelOrderAsBuyer: (orderId: number) => remove<Done>(address`/orders/${orderId}`),
  cancelOrderGroup: (groupId: number) => remove<Done>(address`/orders/${groupId}/groups`),

  sendReview: (orderId: number, body: NewReview) =>
    post<ReviewRecord>(address`/orders/${orderId}/reviews`, body),
  sendAnswer: (orderId: number, reviewId: number, body: { answer: string }) =>
    post<{ review: Pick<ReviewRecord, 'answer'> }>(
      address`/orders/${orderId}/reviews/${reviewId}/answers`,
      body,
    ),
  republishProduct: (itemId: number) => post<Done>(address`/purchaseds/${itemId}/products/republishes`, {}),

  requestChange: async (orderId: number, products: ProductToChange[]) =>
    ApiClient.post<OrderRecord>(
      address`/orders/${orderId}/refunds`,
      await formData(exchangeForm(products)),
      getMultipartHeaders(),
    ),
  createChangeShipping: (orderId: number, body: From) =>
    post<OrderRecord>(address`/orders/${orderId}/changes`, body),
  cancelChange: (orderId: number) => remove<OrderRecord | null>(address`/orders/${orderId}/change`),

  getTracking: (orderId: number) =>
    get<TrackingEvent[]>(address`/shipping/orders/${orderId}/shipping/tracking`),
  /** Correo Argentino needs no branch. */
  createShipment: (orderId: number, body?: From) =>
    post<Done>(address`/shipping/orders/${orderId}/shippings`, body),
  /** Hands the parcel in elsewhere. */
  createChangeShipment: (orderId: number, body: From) =>
    ApiClient.patch<Done>(address`/shipping/orders/${orderId}/shipping`, body, getHeaders()),
  getShippingLabel: (orderId: number) => label(address`/shipping/orders/${orderId}/shipping/label`),
  getChangeLabel: (orderId: number) => label(address`/shipping/orders/${orderId}/change/label`),

  /** The chat: its first message with the others below, or an empty record. */
  getComments: (orderId: number) => get<Partial<CommentRecord>>(address`/orders/${orderId}/comments`),
  sendComment: (orderId: number, body: { comment: string }) =>
    post<CommentRecord>(address`/orders/${orderId}/comments`, body),
};
