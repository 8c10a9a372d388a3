import { MINUTE } from '~/base/dates';
import { terms } from '~/base/terms';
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
  order: ConfirmOrderRequest,
  products?: ProductRecord[],
  /** The name of the way to pay, for the marketing services. */
  paymentMethod?: string,
];

/** What the buyer had chosen when the server created a purchase. */
export interface Made extends OfChoice {
  /** With it the same purchase can be created again. */
  request: CreateOrderRequest;
  products: ProductRecord[];
}

/**
 * A payment that the server has neither accepted nor refused. It may still be working on it, so until the answer is
 * known, the purchase must not be deleted.
 */
export interface OpenPayment {
  user: number | null;
  groupId: number;
  /** The ids of the products. */
  products: number[];
  /** When it was sent, or when the app stopped waiting for the answer. In milliseconds. */
  at: number;
  /** The money is taken at once: from a card, or from the account. Other ways are only paid afterwards. */
  takesMoney: boolean;
}

/** An unconfirmed purchase lapses after an hour. Then the app has no more use for its payment. In milliseconds. */
export const OPEN_FOR = terms.minutesToPay * MINUTE;

export interface FailedElsewhere {
  groupId: number;
  /** Nobody knows whether the server has accepted the payment. */
  isUnsure: boolean;
}

/** `error` is the body of the server's response. */
export const createOrder = family<{ payload: OrderGroupRecord; made: Made }, { error?: unknown }>()(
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
/** If the server has refused the payment, `open` is null. */
export const confirmOrder = family<
  { payload: OrderGroupRecord },
  { groupId: number; open: OpenPayment | null },
  { payload: Payment; open: OpenPayment }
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
