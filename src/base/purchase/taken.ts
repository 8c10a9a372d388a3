import { isWaiting, wayOf } from '../orders/payment';
import type { ConfirmOrderRequest, PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { wayAsked } from './payment';

/** Whether the payment that the server has is of the kind that is asked for. */
function isAskedFor(payment: PaymentRecord, asked: ConfirmOrderRequest): boolean {
  const way = wayOf(payment);
  // Each network has a counter of its own.
  const isSameCounter = way !== 'Mercadopago' || payment.method === asked.mercadoPagoMethod;
  return way === wayAsked(asked) && isSameCounter;
}

/** As far as its payment goes. */
const paymentOf = ({ status, credit_used, financial_record_in: paid }: Partial<OrderGroupRecord>): string =>
  [status, credit_used, paid?.type, paid?.method, paid?.status, paid?.preference_id, paid?.ref_id].join();

/** Whether the server took the payment that was asked for, by what the purchase was before that and is now. */
export function isTaken(
  now: OrderGroupRecord,
  before: Partial<OrderGroupRecord>,
  asked: ConfirmOrderRequest,
): boolean {
  const { status, financial_record_in: payment } = now;
  if (status === 'STATUS_ACCREDITED') return true;
  if (!payment || !isAskedFor(payment, asked) || paymentOf(now) === paymentOf(before)) return false;
  const isRefusedCard = status === 'STATUS_CANCELLED_BY_PAYMENT' && wayOf(payment) === 'Card';
  return isWaiting(now) || isRefusedCard;
}

/**
 * Whether what an earlier try has done is all that may be done now. Who pays by transfer, in cash or at the gateway can
 * still choose another way; a card may have been charged.
 */
export function isEnough(found: OrderGroupRecord, asked: ConfirmOrderRequest): boolean {
  const { status, financial_record_in: payment, credit_used: credit } = found;
  if (status === 'STATUS_ACCREDITED' || !payment || wayOf(payment) === 'Card') return true;
  return isAskedFor(payment, asked) && credit > 0 === (asked.useCredit || asked.useRefunds);
}
