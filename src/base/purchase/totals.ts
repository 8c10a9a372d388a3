import { roundCents } from '../money';
import type { OrderGroupRecord, OrderRecord } from '../records/order';
import type { SellerShippingChoice } from './shipping';

/** What a purchase comes to as it is chosen, in pesos: the server has not made it yet. */
interface Amounts {
  /** Of the products, at the prices that were agreed on. */
  total: number;
  /** Null until a shipment is chosen. */
  totalShippingEstimate: number | null;
  /** All that promotions take off. */
  promotionsTotal: number;
  /** A text with two decimals. */
  discounts: { value?: string };
  /** The account money that pays a part. */
  paymentMethodAmount: { credit: number; refunds: number; others: number };
}

/** The same with what promotions take off the products and the shipping. */
interface SummaryAmounts extends Omit<Amounts, 'promotionsTotal'> {
  promotionEstimate: { value: number; valueShipping: number };
}

/** All that pays a part. */
export const accountMoney = ({ credit, refunds, others }: Amounts['paymentMethodAmount']) =>
  credit + refunds + others;

/** What is still to be paid. */
export function amountToPay(checkout: Amounts): number {
  const { total, totalShippingEstimate, promotionsTotal, discounts, paymentMethodAmount } = checkout;
  const taken = promotionsTotal + Number(discounts.value ?? 0) + accountMoney(paymentMethodAmount);
  return Math.max(0, roundCents(total + (totalShippingEstimate ?? 0) - taken));
}

/** What the chosen shipments cost together; null while there is none. */
export const shippingTotal = (chosen: SellerShippingChoice[]): number | null =>
  chosen.length
    ? roundCents(chosen.reduce((sum, { estimateInfo }) => sum + (estimateInfo.estimate.value ?? 0), 0))
    : null;

/** What the buyer reads under a purchase. */
interface SummaryLines {
  products: number;
  /** Negative while only its promotion is known. */
  shipping: number;
  subtotal: number;
  discount: number;
  total: number;
}

/** The lines of a purchase that is still being chosen. */
export function summaryAmounts(checkout: SummaryAmounts): SummaryLines {
  const { value, valueShipping } = checkout.promotionEstimate;
  const products = roundCents(checkout.total - value);
  const shipping = roundCents((checkout.totalShippingEstimate ?? 0) - valueShipping);
  return {
    products,
    shipping,
    subtotal: roundCents(products + shipping),
    discount: Number(checkout.discounts.value ?? 0),
    total: amountToPay({ ...checkout, promotionsTotal: value + valueShipping }),
  };
}

/** The lines of one that is made: the server's sums, less the account money that she applies now. */
export function orderAmounts(
  order: Partial<OrderGroupRecord> | Partial<OrderRecord>,
  applied: Amounts['paymentMethodAmount'],
): SummaryLines {
  const { total_free_shippings_promotions_price: freeShipping = 0, total_discount: discount = 0 } = order;
  // Free shipping is among the promotions, and not taken off the products.
  const promotions = (order.total_products_promotion ?? 0) - freeShipping;
  const products = roundCents((order.total_products_buying_price ?? 0) - promotions);
  const shipping = roundCents((order.total_shippings_price ?? 0) - freeShipping);
  return {
    products,
    shipping,
    subtotal: roundCents(products + shipping),
    discount,
    total: Math.max(0, roundCents((order.buying_total ?? 0) - accountMoney(applied))),
  };
}
