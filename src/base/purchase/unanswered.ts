import { MINUTE } from '../dates';
import type { OrderGroupRecord } from '../records/order';
import { terms } from '../terms';
import { paymentState } from './paymentState';

/**
 * A try to pay that the server has neither accepted nor refused. It may still be working on it. The next try is another one,
 * so that its refusal doesn't end this one.
 */
export interface UnansweredPayment {
  /** Tells the tries apart. */
  id: string;
  user: number | null;
  /** The purchase. */
  groupId: number;
  /** The ids of its products. */
  products: number[];
  /** When it was sent, or when the app stopped waiting for the response. In milliseconds. */
  at: number;
  /** The money is taken at once: from a card, or from the account. Other ways are only paid afterwards. */
  takesMoney: boolean;
  /** What `recordOf` said when it was sent. */
  before: string;
}

export const productsInPurchase = ({ purchase_orders: orders = [] }: Partial<OrderGroupRecord>) =>
  orders.flatMap(({ products }) => products.map(({ product }) => product));

/** The payment that the server knows of, as a text to compare. */
export const recordOf = ({ credit_used, financial_record_in: paid }: Partial<OrderGroupRecord>): string =>
  [credit_used, paid?.type, paid?.method, paid?.preference_id, paid?.ref_id].join();

/** Whether the purchase shows that the server has decided on this payment. Both are of the same purchase. */
export function isAnswered(
  { takesMoney, before }: Pick<UnansweredPayment, 'takesMoney' | 'before'>,
  purchase: OrderGroupRecord,
): boolean {
  const state = paymentState(purchase);
  // If the buyer pays by card, the purchase may still wait for the transfer that she has chosen before.
  if (state === 'awaited') return !takesMoney && recordOf(purchase) !== before;
  return state !== 'none';
}

/**
 * How long the buyer waits for the answer to a payment that takes money before she may try anything else: the server may
 * still be charging her card. In milliseconds.
 */
const PATIENCE = 2 * MINUTE;

/**
 * The moment until which she has to wait for these payments. Undefined if she needn't. It is a whole minute, so that she
 * doesn't come too early when she has read the time.
 */
export function waitsUntil(payments: UnansweredPayment[]): number | undefined {
  const now = Date.now();
  const ends = payments
    .filter(({ takesMoney }) => takesMoney)
    .map(({ at }) => Math.ceil((at + PATIENCE) / MINUTE) * MINUTE)
    // If it seems to take longer, the phone's clock was set back since.
    .filter((end) => end > now && end <= now + PATIENCE + MINUTE);
  return ends.length ? Math.max(...ends) : undefined;
}

/**
 * Whether the app can forget a payment, now that it has read the purchase: the server has answered, or it won't do so any
 * more, because the purchase was cancelled or has lapsed.
 */
export function isSettled(payment: UnansweredPayment, purchase: OrderGroupRecord): boolean {
  const isCancelled = purchase.status.startsWith('STATUS_CANCELLED') && !waitsUntil([payment]);
  const isOld = Date.now() - payment.at > terms.minutesToPay * MINUTE;
  return isAnswered(payment, purchase) || isCancelled || isOld;
}
