import { labelOf } from '../labels/labelOf';
import { orderConstants } from '../labels/orders';
import { roundCents } from '../money';
import type { PaymentRecord } from '../records/checkout';
import type { OrderGroupRecord } from '../records/order';

/** Money or credit that she has at the gateway: until it is paid the purchase can still be given up. */
const hosted: Record<string, string> = {
  PASARELA: 'Dinero en Mercado Pago',
  PASARELA_MC: 'Mercado Crédito',
};
const codeOf = ({ method }: PaymentRecord) => (method ?? '').toUpperCase();
export const isHosted = (payment: PaymentRecord): boolean => Object.hasOwn(hosted, codeOf(payment));

const isInCash = ({ method }: PaymentRecord): boolean =>
  orderConstants.OFFLINE_METHODS.includes(method ?? '');

/** How a purchase is paid. A card is charged at once; all others wait for the buyer. */
export function wayOf(payment: PaymentRecord): 'transfer' | 'cash' | 'hosted' | 'card' {
  if (payment.type === 'Bank') return 'transfer';
  if (isInCash(payment)) return 'cash';
  return isHosted(payment) ? 'hosted' : 'card';
}

/** It is made, and not paid. */
export const isWaiting = ({ status }: { status?: string }): boolean =>
  status === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

/** What is to be paid beside the account money. */
export const leftToPay = ({
  buying_total: total = 0,
  credit_used: credit = 0,
}: Pick<Partial<OrderGroupRecord>, 'buying_total' | 'credit_used'>): number =>
  Math.max(0, roundCents(total - credit));

/** How an unpaid purchase is to be paid. */
export function paymentLabel(payment: PaymentRecord): string {
  const { type, method } = payment;
  if (type === 'Bank') return 'Transferencia bancaria';
  const network = labelOf(orderConstants.METHOD, method);
  if (network || type !== 'Mercadopago') return network || type;
  return labelOf(hosted, codeOf(payment)) || `Tarjeta ${codeOf(payment)}`;
}

/** Who has the next step: the staff with a receipt, the gateway, or the buyer. */
export function paymentStep(payment: PaymentRecord): 'receipt' | 'gateway' | 'buyer' {
  const { type, status } = payment;
  if (type === 'Bank' && status === 'STATUS_PROCESSING') return 'receipt';
  return type === 'Mercadopago' && !isInCash(payment) ? 'gateway' : 'buyer';
}
