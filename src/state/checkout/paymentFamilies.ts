import type { UnansweredPayment } from '~/base/purchase/unanswered';
import type { ConfirmOrderRequest, PaymentOptionsRecord } from '~/base/records/checkout';
import type { CreateOrderRequest, OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import { action, family } from '../core/family';
import type { OfChoice } from './purchaseFamilies';

/** How the buyer wants to pay. Several pages fill in the fields, one after the other. */
export interface PaymentChoice extends Omit<ConfirmOrderRequest, 'marketingData'> {
  cardId?: string;
}
/** The account money that pays a part. `others` is always 0. */
export interface PaymentAmounts {
  refunds: number;
  credit: number;
  others: number;
}

/** The parameters of `confirmOrder`. */
export type Payment = [
  /** The purchase as it was before the buyer pressed the button. */
  before: Pick<OrderGroupRecord, 'id'> & Partial<OrderGroupRecord>,
  request: ConfirmOrderRequest,
  products?: ProductRecord[],
  /** The name of the way to pay, for the marketing services. */
  paymentMethod?: string,
];

/** What the buyer had chosen when the server created a purchase. */
export interface Chosen extends OfChoice {
  /** With it the same purchase can be created again. */
  request: CreateOrderRequest;
  products: ProductRecord[];
}

export interface FailedElsewhere {
  groupId: number;
  title: string;
  message: string;
  /** Opens the page where the buyer can do something about it. Without it she can try again. */
  lead?: () => void;
}

/** `error` is the body of the server's response. */
export const createOrder = family<{ payload: OrderGroupRecord; chosen: Chosen }, { error?: unknown }>()(
  'CHECKOUT::CREATE_ORDER_REQUESTED',
  'CHECKOUT::CREATE_ORDER_SUCCESSFULL',
  'CHECKOUT::CREATE_ORDER_ERRORED',
);
export const getPaymentMethods = family<
  { payload: PaymentOptionsRecord; groupId: number },
  object,
  { groupId: number }
>()(
  'CHECKOUT::GET_PAYMENT_METHODS_REQUESTED',
  'CHECKOUT::GET_PAYMENT_METHODS_SUCCESSFULL',
  'CHECKOUT::GET_PAYMENT_METHODS_ERRORED',
);
/** `attempt` is missing if the app has read that an earlier payment was accepted. */
export const confirmOrder = family<
  { payload: OrderGroupRecord; attempt?: UnansweredPayment },
  { attempt: UnansweredPayment; isRefused: boolean },
  { attempt: UnansweredPayment }
>()(
  'CHECKOUT::CONFIRM_ORDER_REQUESTED',
  'CHECKOUT::CONFIRM_ORDER_SUCCESSFULL',
  'CHECKOUT::CONFIRM_ORDER_ERRORED',
);
/** A payment has failed while the buyer was on another page. Null when she has read that. */
export const failedElsewhere = action<{ payload: FailedElsewhere | null }>()('CHECKOUT::FAILED_ELSEWHERE');
export const uploadReceipt = family()(
  'CHECKOUT::UPLOAD_RECEIPT_REQUESTED',
  'CHECKOUT::UPLOAD_RECEIPT_SUCCESSFULL',
  'CHECKOUT::UPLOAD_RECEIPT_ERRORED',
);
/** The payload is the id of the deleted purchase. */
export const deleteOrder = family<{ payload: number }>()(
  'CHECKOUT::DELETE_ORDER_REQUESTED',
  'CHECKOUT::DELETE_ORDER_SUCCESSFULL',
  'CHECKOUT::DELETE_ORDER_ERRORED',
);

export const setOrder = action<{ payload: OrderGroupRecord }>()('CHECKOUT::SET_ORDER');
export const selectPaymentMethod = action<{ groupId: number; payload: Partial<PaymentChoice> }>()(
  'CHECKOUT::SET_PAYMENT_METHOD',
);
export const setPaymentAmount = action<{ groupId: number; payload: Partial<PaymentAmounts> }>()(
  'CHECKOUT::SET_PAYMENT_METHOD_AMOUNT',
);
