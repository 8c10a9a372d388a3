import { labelOf } from '../labels/labelOf';
import { orderConstants } from '../labels/orders';
import { roundCents } from '../money';
import type { PaymentRecord, WayToPay } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';
import { allWays, waysToPay } from '../waysToPay';

const codeOf = ({ method }: PaymentRecord) => (method ?? '').toUpperCase();

/** The way to pay that each type of payment belongs to. Null for the type that several ways share. */
const wayOfType: Record<PaymentRecord['type'], WayToPay | null> = { Bank: 'Bank', Mercadopago: null };

/**
 * The way in which a purchase is paid. Of the type "Mercadopago", a payment that isn't named after a way to pay is
 * made in cash if it has something to show at the counter, or a network that the app knows. All others are cards.
 */
export function wayOf(payment: PaymentRecord): WayToPay {
  const way = wayOfType[payment.type] ?? allWays.find((one) => one.toUpperCase() === codeOf(payment));
  if (way) return way;
  const isCash =
    !!payment.ref_id || !!payment.ref_url || orderConstants.OFFLINE_METHODS.includes(payment.method ?? '');
  return isCash ? 'Mercadopago' : 'Card';
}

/** Whether the purchase waits for its payment. */
export const isWaiting = ({ status }: { status?: string }): boolean =>
  status === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

/** The part of the price that account money doesn't cover. */
export const leftToPay = ({
  buying_total: total = 0,
  credit_used: credit = 0,
}: Pick<Partial<OrderGroupRecord>, 'buying_total' | 'credit_used'>): number =>
  Math.max(0, roundCents(total - credit));

/** The name of the way to pay, on an unpaid purchase. */
export function paymentLabel(payment: PaymentRecord): string {
  const way = wayOf(payment);
  if (way === 'Mercadopago') return labelOf(orderConstants.METHOD, payment.method) || codeOf(payment);
  if (way !== 'Card') return waysToPay[way].name;
  return payment.type === 'Mercadopago' ? `Tarjeta ${codeOf(payment)}` : payment.type;
}

/** Who has to act next: the staff, who check a receipt, the gateway, or the buyer. */
export function paymentStep(payment: PaymentRecord): 'receipt' | 'gateway' | 'buyer' {
  const { type, status } = payment;
  const { hasReceipt, dataPage } = waysToPay[wayOf(payment)];
  if (hasReceipt && status === 'STATUS_PROCESSING') return 'receipt';
  return type === 'Mercadopago' && !dataPage ? 'gateway' : 'buyer';
}

/**
 * Whether the buyer may pay an unpaid purchase in another way. She may not if she could have paid already: a card may
 * have been charged, and a receipt says that the money was sent.
 */
export const canChangeWay = (payment: PaymentRecord): boolean =>
  wayOf(payment) !== 'Card' && paymentStep(payment) !== 'receipt';
