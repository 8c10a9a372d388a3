import { formatPrice, roundCents } from '../money';
import { isCompleted } from './exchange';
import { isWaiting, leftToPay } from './payment';
import type { OrderGroupRecord, OrderRecord } from '../records/order';

export interface SummaryLine {
  label: string;
  amount: string;
}

type Summed = Partial<OrderRecord & OrderGroupRecord>;

export const money = (amount: number | undefined, sign = ''): string =>
  `$${sign}${formatPrice(amount) || '0'}`;
/** An amount that was paid or earned, which can't be negative. */
export const positiveMoney = (amount = 0): string => money(Math.max(0, amount));

/**
 * What the seller pays for the return of an exchange that was her fault. The server books it together with
 * the lost earnings, which `selling_total` already leaves out. So it is the difference between that total and
 * all movements.
 */
export function returnCost(order: OrderRecord): number {
  const { change_status: change, financial_records: records = [], selling_total: total = 0 } = order;
  if (!change?.punishment || !records.some(({ type }) => type === 'Sanction')) return 0;
  return Math.max(0, roundCents(total - records.reduce((sum, { value }) => sum + value, 0)));
}

/** What the seller earns with a sale. It is 0 if the order was cancelled or never arrived. */
export const sellerEarnings = (order: OrderRecord): number =>
  order.status.startsWith('STATUS_CANCELLED') || order.status === 'STATUS_COMPLETED_UNDELIVERED'
    ? 0
    : Math.max(0, (order.selling_total ?? 0) - returnCost(order));

const line = (label: string, amount: number | undefined, sign?: string): SummaryLine[] =>
  amount ? [{ label, amount: money(amount, sign) }] : [];

/** The lines above the promotions: the products and, for the buyer, the shipping. */
export function paidLines(order: Summed, isSeller: boolean): SummaryLine[] {
  const products = money(order.total_products_original_price);
  if (isSeller) return [{ label: 'Pedido', amount: products }];
  return [
    { label: 'Total productos', amount: products },
    ...line('Costo de envío', order.total_shippings_price),
  ];
}

/**
 * The line for the account money that was used. Until the purchase is paid, another line says how much is
 * left to pay.
 */
export function creditLines(order: Summed): (SummaryLine & { strong?: boolean })[] {
  const label = `Crédito en cuenta${order.change_allowed === false ? ' de cambios' : ''}`;
  const credit = line(label, order.credit_used, '-');
  if (!credit.length || !isWaiting(order)) return credit;
  return [...credit, { label: 'FALTA PAGAR', amount: money(leftToPay(order)), strong: true }];
}

/** The lines below the promotions. A seller only sees discounts that she gives herself. */
export function reductionLines(order: Summed, isSeller: boolean): SummaryLine[] {
  const isShown = order.discount && (!isSeller || order.discount.entity === 'Promotion');
  return [
    ...(isShown ? line('Descuento', order.total_products_discount, '-') : []),
    ...line('Cambio', order.total_products_original_price_penalty, '-'),
  ];
}

/** Whether an exchange is over, so that the buyer got money back. */
export const isReturned = (order: Summed): boolean => isCompleted(order) && !!order.change_status?.verified;

/**
 * What the return of an exchange took off the price of the products, and what the buyer got back. `refund` is 0 if her
 * account has no movement for it.
 */
export function refundLines(order: Summed, refund: number): SummaryLine[] {
  const { total_products_original_price_penalty: returned = 0, total_shippings_price: shipping = 0 } = order;
  // There is none if the return cost as much as the products. Otherwise it may still come.
  if (!refund && returned > shipping) return [];
  const cost = Math.max(0, roundCents(returned - refund));
  return [...line('Envío del cambio', cost, '-'), { label: 'Te devolvimos', amount: money(refund) }];
}

/** The line for what a seller pays for the return of an exchange. */
export const returnLines = (order: OrderRecord): SummaryLine[] =>
  line('Envío del cambio', returnCost(order), '-');
