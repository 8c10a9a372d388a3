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
 * The way in which a purchase is paid. Of the type "Mercadopago", whatever isn't a cash network or named after
 * a way to pay is a card.
 */
export function wayOf(payment: PaymentRecord): WayToPay {
  const way = wayOfType[payment.type];
  if (way) return way;
  if (orderConstants.OFFLINE_METHODS.includes(payment.method ?? '')) return 'Mercadopago';
  return allWays.find((one) => one.toUpperCase() === codeOf(payment)) ?? 'Card';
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
  if (way === 'Mercadopago') return labelOf(orderConstants.METHOD, payment.method);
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
