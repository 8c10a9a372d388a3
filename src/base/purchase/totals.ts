import { roundCents } from '../money';
import type { OrderGroupRecord } from '../records/order';

/** The amounts of a checkout, in pesos. */
interface Amounts {
  /** Of the products, at the prices that were agreed on. */
  total: number;
  /** Null until a shipment is chosen. */
  totalShippingEstimate: number | null;
  /** All that promotions take off. */
  promotionsTotal: number;
  /** A number, or a text with two decimals. */
  discounts: { value?: string | number };
  /** The account money that pays a part. */
  paymentMethodAmount: { credit: number; refunds: number; others: number };
}

/** The same with what promotions take off the products and the shipping. */
interface SummaryAmounts extends Omit<Amounts, 'promotionsTotal'> {
  promotionEstimate: { value: number; valueShipping: number };
}

const accountMoney = ({ credit, refunds, others }: Amounts['paymentMethodAmount']) =>
  credit + refunds + others;

/** What is still to be paid. */
export function amountToPay(checkout: Amounts): number {
  const { total, totalShippingEstimate, promotionsTotal, discounts, paymentMethodAmount } = checkout;
  const taken = promotionsTotal + Number(discounts.value ?? 0) + accountMoney(paymentMethodAmount);
  return Math.max(0, roundCents(total + (totalShippingEstimate ?? 0) - taken));
}

/** The lines under a purchase. The shipping is negative while only its promotion is known. */
export function summaryAmounts(checkout: SummaryAmounts): {
  products: number;
  shipping: number;
  subtotal: number;
  total: number;
} {
  const { value, valueShipping } = checkout.promotionEstimate;
  const products = roundCents(checkout.total - value);
  const shipping = roundCents((checkout.totalShippingEstimate ?? 0) - valueShipping);
  return {
    products,
    shipping,
    subtotal: roundCents(products + shipping),
    total: amountToPay({ ...checkout, promotionsTotal: value + valueShipping }),
  };
}

/** The same lines when the order exists already. */
export function orderAmounts(
  checkout: SummaryAmounts,
  order: OrderGroupRecord,
): ReturnType<typeof summaryAmounts> {
  const lines = summaryAmounts(checkout);
  const freeShipping = order.total_free_shippings_promotions_price;
  return {
    ...lines,
    products: roundCents(checkout.total - order.total_products_promotion + freeShipping),
    shipping: order.total_shippings_price
      ? roundCents(order.total_shippings_price - freeShipping)
      : lines.shipping,
    total: order.buying_total
      ? Math.max(0, roundCents(order.buying_total - accountMoney(checkout.paymentMethodAmount)))
      : lines.total,
  };
}
