import type { ReviewRecord } from '~/base/records/catalogue';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { TrackingEvent } from '~/base/records/shipping';
import { action, family } from '../core/family';

export const getOrderById = family<{ payload: OrderRecord }>()(
  'ORDERS::GET_ORDER_BY_ID_REQUESTED',
  'ORDERS::GET_ORDER_BY_ID_SUCCESSFULL',
  'ORDERS::GET_ORDER_BY_ID_ERRORED',
);
export const getOrderGroupById = family<{ payload: OrderGroupRecord }>()(
  'ORDERS::GET_ORDER_GROUP_BY_ID_REQUESTED',
  'ORDERS::GET_ORDER_GROUP_BY_ID_SUCCESSFULL',
  'ORDERS::GET_ORDER_GROUP_BY_ID_ERRORED',
);
/** The same request for the payment pages. Its response counts even if another page loads a purchase meanwhile. */
export const getOrderGroup = family<{ payload: OrderGroupRecord }>()(
  'ORDERS::GET_ORDER_GROUP_REQUESTED',
  'ORDERS::GET_ORDER_GROUP_SUCCESSFULL',
  'ORDERS::GET_ORDER_GROUP_ERRORED',
);
/** Carry the present record of an order or of a purchase. The user may have opened another one meanwhile. */
export const orderSeen = action<{ payload: OrderRecord }>()('ORDERS::ORDER_SEEN');
export const groupSeen = action<{ payload: OrderGroupRecord }>()('ORDERS::GROUP_SEEN');

export const getTracking = family<{ payload: TrackingEvent[] }>()(
  'ORDERS::GET_TRACKING_REQUESTED',
  'ORDERS::GET_TRACKING_SUCCESSFULL',
  'ORDERS::GET_TRACKING_ERRORED',
);
export const resetTracking = action()('ORDERS::RESET_TRACKING');

export const sendReview = family<{ payload: ReviewRecord; orderId: number }>()(
  'ORDERS::SEND_REVIEW_REQUESTED',
  'ORDERS::SEND_REVIEW_SUCCESSFULL',
  'ORDERS::SEND_REVIEW_ERRORED',
);
export const sendAnswer = family<{ payload: { review: Pick<ReviewRecord, 'answer'> }; orderId: number }>()(
  'ORDERS::SEND_ANSWER_REQUESTED',
  'ORDERS::SEND_ANSWER_SUCCESSFULL',
  'ORDERS::SEND_ANSWER_ERRORED',
);
/**
 * The buyer publishes a product that she has bought. `prodId` is the id of the item in the order, not that of the
 * product.
 */
export const sellOn = family<{ payload: { prodId: number } }>()(
  'ORDERS::REPUBLISH_PRODUCT_REQUESTED',
  'ORDERS::REPUBLISH_PRODUCT_SUCCESSFULL',
  'ORDERS::REPUBLISH_PRODUCT_ERRORED',
);
