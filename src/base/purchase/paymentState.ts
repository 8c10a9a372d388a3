import { isWaiting, paymentStep, wayOf } from '../orders/payment';
import type { OrderGroupRecord } from '../records/order';

/**
 * What a purchase tells of its payment:
 * - none: nobody has paid it, or it was cancelled.
 * - awaited: the buyer still has to pay, as by transfer or in cash. Until then she may choose another way.
 * - inReview: a payment was accepted and isn't decided yet. A card may have been charged, a transfer was sent.
 * - paid
 * - refused: the server has refused the payment, or has waited for it in vain.
 *
 * If the answer to a payment is missing, the purchase knows nothing of that payment yet, and tells what was before it.
 */
export type PaymentState = 'none' | 'awaited' | 'inReview' | 'paid' | 'refused';

type Purchase = Partial<Pick<OrderGroupRecord, 'status' | 'financial_record_in'>>;

/** The one answer to that question, for a whole purchase or one of its orders. */
export function paymentState(purchase: Purchase): PaymentState {
  const { status = 'STATUS_CREATED', financial_record_in: payment } = purchase;
  if (status === 'STATUS_CANCELLED_BY_PAYMENT') return 'refused';
  if (status === 'STATUS_CREATED' || status.startsWith('STATUS_CANCELLED')) return 'none';
  if (!isWaiting(purchase)) return 'paid';
  const isCard = !!payment && wayOf(payment) === 'Card';
  const isChecked = paymentStep(purchase) === 'receipt' || status.endsWith('_PENDING');
  return isCard || isChecked ? 'inReview' : 'awaited';
}

/** Whether the buyer may have paid already. Then she must neither pay again nor cancel the purchase. */
export const mayBePaid = (purchase: Purchase): boolean =>
  ['inReview', 'paid'].includes(paymentState(purchase));

/** Whether the buyer has ordered it, also if she still has to pay. */
export const isBought = (purchase: Purchase): boolean =>
  mayBePaid(purchase) || paymentState(purchase) === 'awaited';
