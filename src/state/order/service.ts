/*
 * Turns each operation on orders into one request of the `member` client and returns its promise.
 * The response types are not checked here, so callers validate the bodies they use. Nothing is
 * stored either: creators and helpers such as `orderNow` pass the results on to the slice. The
 * methods don't use `this`, and must not, because `parcels.ts` takes some of them out of the
 * object and calls them on their own.
 */
import { address, query } from '~/base/address';
import { exchangeForm, type ProductToChange } from '~/base/orders/exchange';
import type { ReviewRecord } from '~/base/records/catalogue';
import type { CommentRecord } from '~/base/records/comment';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { TrackingEvent } from '~/base/records/shipping';
import type { RequestOptions } from '../core/client';
import { formData } from '../core/form';
import { member } from '../core/member';
import { getUser } from '../core/session';

export interface NewReview {
  review: string;
  /** From 1 to 5. */
  stars: number;
}
/** The id under which the server has saved the branch where the parcel will be handed in. */
interface From {
  /**
   * `handInAt` gets it from `postShippingStore`, so the branch must be saved before the label is
   * requested.
   */
  shippingAddress: number;
}
/** A PDF as Base64. */
export type ShippingLabel = string;
export type Sort = 'ASC' | 'DESC';
/** The app doesn't read the body of these responses. */
type Done = unknown;

/** `search` comes from `orderQuery`. */
export type PageOfOrders = [search: string, offset: number, pageSize: number, sort: Sort];
/**
 * `search` is inserted as it is, so it must already be encoded and have no question mark. For
 * example, `search=` with offset 20 begins as `?search=&offset=20`.
 */
const page = (...[search, offset, pageSize, sort]: PageOfOrders) =>
  `?${search}&${query({ offset, pageSize, sort }).slice(1)}`;

export const orderService = {
  // The user is read at the time of the call, so a request after another sign-in uses the new id.
  getSellerOrders: (...wanted: PageOfOrders) =>
    member.get<OrderRecord[]>(address`/orders/${getUser()}/seller` + page(...wanted)),
  getBuyerOrders: (...wanted: PageOfOrders) =>
    member.get<OrderRecord[]>(address`/orders/${getUser()}/buyer` + page(...wanted)),
  getBuyerOrderGroups: (...wanted: PageOfOrders) =>
    member.get<OrderGroupRecord[]>(address`/orders/${getUser()}/groups/buyer` + page(...wanted)),
  getOrderById: (orderId: number, options?: RequestOptions) =>
    member.get<OrderRecord>(address`/orders/${orderId}`, options),
  getOrderGroup: (groupId: number) => member.get<OrderGroupRecord>(address`/orders/${groupId}/group`),

  // The end of the path decides what is cancelled: a sale, a purchased order or a whole purchase.
  // The last one takes the id of the group, not of an order.
  cancelOrder: (orderId: number) => member.delete<Done>(address`/orders/${orderId}/seller`),
  cancelOrderAsBuyer: (orderId: number) => member.delete<Done>(address`/orders/${orderId}`),
  cancelOrderGroup: (groupId: number) => member.delete<Done>(address`/orders/${groupId}/groups`),

  sendReview: (orderId: number, body: NewReview) =>
    member.post<ReviewRecord>(address`/orders/${orderId}/reviews`, body),
  sendAnswer: (orderId: number, reviewId: number, body: { answer: string }) =>
    member.post<{ review: Pick<ReviewRecord, 'answer'> }>(
      address`/orders/${orderId}/reviews/${reviewId}/answers`,
      body,
    ),
  sellOn: (itemId: number) => member.post<Done>(address`/purchaseds/${itemId}/products/republishes`, {}),

  requestChange: (orderId: number, products: ProductToChange[]) =>
    member.post<OrderRecord>(address`/orders/${orderId}/refunds`, formData(exchangeForm(products))),
  // Easily confused with `createChangeShipment`: this one makes the label with which a buyer
  // returns products, the other replaces the label of a sale.
  createChangeShipping: (orderId: number, body: From) =>
    member.post<OrderRecord>(address`/orders/${orderId}/changes`, body),
  // The body can be null when the server answers 204, so callers can't rely on getting the order
  // back.
  cancelChange: (orderId: number) => member.delete<OrderRecord | null>(address`/orders/${orderId}/change`),

  getTracking: (orderId: number) =>
    member.get<TrackingEvent[]>(address`/shipping/orders/${orderId}/shipping/tracking`),
  /** Correo Argentino needs no branch, so there is no `body`. */
  createShipment: (orderId: number, body?: From) =>
    member.post<Done>(address`/shipping/orders/${orderId}/shippings`, body),
  /** Makes a new label, for another branch than before. */
  createChangeShipment: (orderId: number, body: From) =>
    member.patch<Done>(address`/shipping/orders/${orderId}/shipping`, body),
  // Base64 is not JSON, so the client is told to leave the body as text.
  getShippingLabel: (orderId: number) =>
    member.get<ShippingLabel>(address`/shipping/orders/${orderId}/shipping/label`, { text: true }),
  getChangeLabel: (orderId: number) =>
    member.get<ShippingLabel>(address`/shipping/orders/${orderId}/change/label`, { text: true }),

  /** The response is the first message of the chat with the others in it, or an empty record. */
  getComments: (orderId: number) => member.get<Partial<CommentRecord>>(address`/orders/${orderId}/comments`),
  sendComment: (orderId: number, body: { comment: string }) =>
    member.post<CommentRecord>(address`/orders/${orderId}/comments`, body),
};
