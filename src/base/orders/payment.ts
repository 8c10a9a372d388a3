import { labelOf } from '../labels/labelOf';
import { orderConstants } from '../labels/orders';
import type { PaymentRecord } from '../records/checkout';

/** Money or credit that she has at the gateway: until it is paid the purchase can still be given up. */
const hosted: Record<string, string> = {
  PASARELA: 'Dinero en Mercado Pago',
  PASARELA_MC: 'Mercado Crédito',
};
const codeOf = ({ method }: PaymentRecord) => (method ?? '').toUpperCase();
export const isHosted = (payment: PaymentRecord): boolean => Object.hasOwn(hosted, codeOf(payment));

export const isInCash = ({ method }: PaymentRecord): boolean =>
  orderConstants.OFFLINE_METHODS.includes(method ?? '');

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
