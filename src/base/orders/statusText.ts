import { formatDayAndTimeInWords } from '../dates';
import dayjs from '../dayjs';
import { labelOf } from '../labels/labelOf';
import { orderConstants } from '../labels/orders';
import type { OrderRecord } from '../records/order';
import { canChangeWay, paymentStep } from './payment';

const { STATUS, FURTHER } = orderConstants;

/** These two texts are written in small letters on an order, unlike in the table of labels. */
const cancelled = {
  STATUS_CANCELLED_BY_PAYMENT: 'Cancelado - Falta de pago',
  STATUS_CANCELLED_BY_BUYER: 'Cancelado - Por compradora',
};

/**
 * The text for the status of an order and its exchange. While an exchange is open, sellers aren't told that
 * the staff have verified it.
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
    if (isVerified) return FURTHER.wasVerified;
    if (!change.punishment) return FURTHER.hasLapsed;
  }
  if (status === 'STATUS_CHANGE_REQUESTED' && isVerified && !isSeller) return FURTHER.isVerified;
  return labelOf(cancelled, status) || labelOf(STATUS, status);
}

/** Says until when something has to be done, or that the time is over. */
export const deadline = (date: string, what: string): string =>
  dayjs().isBefore(date)
    ? `Tenés hasta el ${formatDayAndTimeInWords(date)} para ${what}`
    : `Tiempo vencido: tenías hasta el ${formatDayAndTimeInWords(date)} para ${what}`;

/** The text for the state of an unpaid purchase's payment. */
export function getMessage({
  financial_record_in: payment,
  checkpoint,
}: Pick<OrderRecord, 'financial_record_in' | 'checkpoint'>): string {
  const step = payment && paymentStep(payment);
  if (step === 'receipt') return FURTHER.receiptInReview;
  if (step === 'gateway' && !canChangeWay(payment!)) return FURTHER.paymentInReview;
  if (!checkpoint) return 'Tiempo vencido';
  // Nobody knows yet whether she has paid on the gateway's page.
  return step === 'gateway'
    ? `¿Todavía no pagaste? ${deadline(checkpoint, 'hacerlo')}`
    : deadline(checkpoint, 'pagar');
}
