import { formatDayAndTimeInWords } from '../dates';
import dayjs from '../dayjs';
import { labelOf } from '../labels/labelOf';
import { orderConstants } from '../labels/orders';
import type { OrderRecord } from '../records/order';
import { paymentState } from '../purchase/paymentState';
import { paymentStep } from './payment';

const { STATUS } = orderConstants;

/** These two texts are written in small letters on an order, unlike in the table of labels. */
const cancelled = {
  STATUS_CANCELLED_BY_PAYMENT: 'Cancelado - Falta de pago',
  STATUS_CANCELLED_BY_BUYER: 'Cancelado - Por compradora',
};

/**
 * The text for the status of an order. Its exchange may have come further than the status tells. While an exchange is
 * open, sellers aren't told that the staff have verified it.
 */
export function statusText(
  {
    status,
    change_status: change,
  }: Pick<OrderRecord, 'status'> & Partial<Pick<OrderRecord, 'change_status'>>,
  isSeller = false,
): string {
  const isVerified = change?.requested && change.verified;
  if (status === 'STATUS_COMPLETED_DELIVERED' && change?.requested) {
    if (isVerified) return STATUS.STATUS_COMPLETED_DELIVERED_VERIFY;
    if (!change.punishment) return STATUS.STATUS_COMPLETED_DELIVERED_BEATEN;
  }
  if (status === 'STATUS_CHANGE_REQUESTED' && isVerified && !isSeller)
    return STATUS.STATUS_CHANGE_REQUESTED_VERIFIED;
  return labelOf(cancelled, status) || labelOf(STATUS, status);
}

/** Says until when something has to be done, or that the time is over. */
export const deadline = (date: string, what: string): string =>
  dayjs().isBefore(date)
    ? `Tenés hasta el ${formatDayAndTimeInWords(date)} para ${what}`
    : `Tiempo vencido: tenías hasta el ${formatDayAndTimeInWords(date)} para ${what}`;

/** While a payment is in review, usually only the payment says so, and not the status of the order. */
const inReview = {
  receipt: STATUS.STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK,
  gateway: STATUS.STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING,
};

/** The text for the state of an unpaid purchase's payment. */
export function getMessage(
  order: Pick<OrderRecord, 'status' | 'financial_record_in' | 'checkpoint'>,
): string {
  const { checkpoint } = order;
  const step = paymentStep(order);
  // Nobody knows yet whether she has paid on the gateway's page.
  const isAtGateway = step === 'gateway' && paymentState(order) === 'awaited';
  if (step !== 'buyer' && !isAtGateway) return inReview[step];
  if (!checkpoint) return 'Tiempo vencido';
  return isAtGateway
    ? `¿Todavía no pagaste? ${deadline(checkpoint, 'hacerlo')}`
    : deadline(checkpoint, 'pagar');
}
