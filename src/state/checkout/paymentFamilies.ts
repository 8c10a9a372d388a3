import type { ConfirmOrderRequest, PaymentOptionsRecord } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { action, family } from '../core/family';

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

/** `error` is the body of the server's response. */
export const createOrder = family<{ payload: OrderGroupRecord }, { error?: unknown }>()(
  'CHECKOUT::CREATE_ORDER_REQUESTED',
  'CHECKOUT::CREATE_ORDER_SUCCESSFULL',
  'CHECKOUT::CREATE_ORDER_ERRORED',
);
export const getPaymentMethods = family<{ payload: PaymentOptionsRecord }>()(
  'CHECKOUT::GET_PAYMENT_METHODS_REQUESTED',
  'CHECKOUT::GET_PAYMENT_METHODS_SUCCESSFULL',
  'CHECKOUT::GET_PAYMENT_METHODS_ERRORED',
);
export const confirmOrder = family<{ payload: OrderGroupRecord }>()(
  'CHECKOUT::CONFIRM_ORDER_REQUESTED',
  'CHECKOUT::CONFIRM_ORDER_SUCCESSFULL',
  'CHECKOUT::CONFIRM_ORDER_ERRORED',
);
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
export const clearOrder = action()('CHECKOUT::CLEAR_ORDER');
export const selectPaymentMethod = action<{ payload: Partial<PaymentChoice> }>()(
  'CHECKOUT::SET_PAYMENT_METHOD',
);
export const setPaymentAmount = action<{ payload: Partial<PaymentAmounts> }>()(
  'CHECKOUT::SET_PAYMENT_METHOD_AMOUNT',
);
