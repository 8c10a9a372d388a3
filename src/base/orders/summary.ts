import { formatPrice } from '../money';
import type { OrderGroupRecord, OrderRecord } from '../records/order';

export interface SummaryLine {
  label: string;
  amount: string;
}

type Summed = Partial<OrderRecord & OrderGroupRecord>;

export const money = (amount: number | undefined, sign = ''): string =>
  `$${sign}${formatPrice(amount) || '0'}`;
/** What was paid or earned is never less than nothing. */
export const atLeastNothing = (amount = 0): string => money(Math.max(0, amount));

const line = (label: string, amount: number | undefined, sign?: string): SummaryLine[] =>
  amount ? [{ label, amount: money(amount, sign) }] : [];

/** What comes before the promotions: the products, and what else their buyer paid or paid with. */
export function paidLines(order: Summed, isSeller: boolean): SummaryLine[] {
  const products = money(order.total_products_original_price);
  if (isSeller) return [{ label: 'Pedido', amount: products }];
  const credit = `Crédito en cuenta${order.change_allowed === false ? ' de cambios' : ''}`;
  return [
    { label: 'Total productos', amount: products },
    ...line('Costo de envío', order.total_shippings_price),
    ...line(credit, order.credit_used),
  ];
}

/** What comes after them. A seller sees only the discounts that she gives herself. */
export function reductionLines(order: Summed, isSeller: boolean): SummaryLine[] {
  const isShown = order.discount && (!isSeller || order.discount.entity === 'Promotion');
  return [
    ...(isShown ? line('Descuento', order.total_products_discount, '-') : []),
    ...line('Cambio', order.total_products_original_price_penalty, '-'),
  ];
}
