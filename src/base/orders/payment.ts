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

/** Whether the purchase waits for its payment. Its status may also say who checks the payment. */
export const isWaiting = ({ status = '' }: { status?: string }): boolean =>
  status.startsWith('STATUS_WAITING_ON_FINANCIAL_RECORD_IN');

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

const IN_REVIEW = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING';
const RECEIPT_IN_REVIEW = 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK';

type Unpaid = Partial<Pick<OrderGroupRecord, 'status' | 'financial_record_in'>>;

/** Who has to act next: the staff, who check a receipt, the gateway, or the buyer. */
export function paymentStep({ status, financial_record_in: payment }: Unpaid) {
  if (status === RECEIPT_IN_REVIEW) return 'receipt';
  if (status === IN_REVIEW) return 'gateway';
  if (!payment) return 'buyer';
  const { hasReceipt, dataPage } = waysToPay[wayOf(payment)];
  if (hasReceipt && payment.status === 'STATUS_PROCESSING') return 'receipt';
  return payment.type === 'Mercadopago' && !dataPage ? 'gateway' : 'buyer';
}
