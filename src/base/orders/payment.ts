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

/** How an unpaid purchase is to be paid. */
export function paymentLabel(payment: PaymentRecord): string {
  const { type, method } = payment;
  if (type === 'Bank') return 'Transferencia bancaria';
  const network = labelOf(orderConstants.METHOD, method);
  if (network || type !== 'Mercadopago') return network || type;
  return labelOf(hosted, codeOf(payment)) || `Tarjeta ${codeOf(payment)}`;
}

/** Who has the next step: the staff with a receipt, the gateway, or the buyer. */
export function paymentStep({ type, status, method }: PaymentRecord): 'receipt' | 'gateway' | 'buyer' {
  if (type === 'Bank' && status === 'STATUS_PROCESSING') return 'receipt';
  const inCash = orderConstants.OFFLINE_METHODS.includes(method ?? '');
  return type === 'Mercadopago' && !inCash ? 'gateway' : 'buyer';
}
