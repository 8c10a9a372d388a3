import { isWaiting, wayOf } from '../orders/payment';
import type { ConfirmOrderRequest, PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { wayAsked } from './payment';
import { mayBePaid } from './paymentState';

/** The ids of all products of a purchase. */
export const productsOf = ({ purchase_orders: orders = [] }: Partial<OrderGroupRecord>): number[] =>
  orders.flatMap(({ products }) => products.map(({ product }) => product.id));

/** Whether the payment that the server has is paid in the way that the request asks for. */
function isAskedFor(payment: PaymentRecord, asked: ConfirmOrderRequest): boolean {
  const way = wayOf(payment);
  if (way !== wayAsked(asked)) return false;
  // The cash networks count as different ways, because each has its own counters.
  return way !== 'Mercadopago' || payment.method?.toUpperCase() === asked.mercadoPagoMethod?.toUpperCase();
}

/** The fields of a purchase that a payment changes, as one text to compare. */
const paymentOf = ({ status, credit_used, financial_record_in: paid }: Partial<OrderGroupRecord>): string =>
  [status, credit_used, paid?.type, paid?.method, paid?.status, paid?.preference_id, paid?.ref_id].join();

/**
 * Whether the server has accepted a payment since the purchase was as in `before`. It needn't be the last one
 * that the buyer asked for: an earlier one may have arrived late.
 */
export function isPaymentAccepted(now: OrderGroupRecord, before: Partial<OrderGroupRecord>): boolean {
  const { status, financial_record_in: payment } = now;
  if (status === 'STATUS_ACCREDITED') return true;
  if (!payment || paymentOf(now) === paymentOf(before)) return false;
  const isRefusedCard = status === 'STATUS_CANCELLED_BY_PAYMENT' && wayOf(payment) === 'Card';
  return isWaiting(now) || isRefusedCard;
}

/**
 * Whether an earlier payment that the server accepted makes the new request needless. A card may have been
 * charged already, so no other payment may follow. A transfer, cash or the gateway's page can still be
 * replaced by another way to pay.
 */
export function isPaymentFinal(found: OrderGroupRecord, asked: ConfirmOrderRequest): boolean {
  const { financial_record_in: payment, credit_used: credit } = found;
  if (!payment || mayBePaid(found)) return true;
  return isAskedFor(payment, asked) && credit > 0 === (asked.useCredit || asked.useRefunds);
}
