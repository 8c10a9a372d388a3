import { roundCents } from '../money';
import type { OrderGroupRecord, OrderRecord } from '../records/order';
import type { SellerShippingChoice } from './shipping';

/** The amounts of a purchase that the server hasn't created yet, in pesos. */
interface Amounts {
  /** The price of the products, with accepted offers but without promotions. */
  total: number;
  /** Null until a shipment is chosen. */
  totalShippingEstimate: number | null;
  /** All that promotions take off. */
  promotionsTotal: number;
  /** A text with two decimals. */
  discounts: { value?: string };
  paymentMethodAmount?: AccountMoney;
}

/** The account money that pays a part. */
interface AccountMoney {
  credit: number;
  refunds: number;
  others: number;
}
const none: AccountMoney = { credit: 0, refunds: 0, others: 0 };

/** The same amounts, with what promotions take off split into products and shipping. */
interface SummaryAmounts extends Omit<Amounts, 'promotionsTotal'> {
  promotionEstimate: { value: number; valueShipping: number };
}

/** The sum of all account money that pays a part of the purchase. */
export const accountMoney = ({ credit, refunds, others }: AccountMoney) => credit + refunds + others;

/** What is still to be paid. */
export function amountToPay(checkout: Amounts): number {
  const { total, totalShippingEstimate, promotionsTotal, discounts, paymentMethodAmount = none } = checkout;
  const taken = promotionsTotal + Number(discounts.value ?? 0) + accountMoney(paymentMethodAmount);
  return Math.max(0, roundCents(total + (totalShippingEstimate ?? 0) - taken));
}

/** What the chosen shipments cost together. Null while none is chosen. */
export const shippingTotal = (chosen: SellerShippingChoice[]): number | null =>
  chosen.length
    ? roundCents(chosen.reduce((sum, { estimateInfo }) => sum + (estimateInfo.estimate.value ?? 0), 0))
    : null;

/** The amounts that the buyer reads in the summary of a purchase. */
interface SummaryLines {
  products: number;
  /** Negative while only its promotion is known. */
  shipping: number;
  subtotal: number;
  discount: number;
  total: number;
}

/** The summary of a purchase that the server hasn't created yet. */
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

/**
 * The summary of a purchase that the server has created: the server's sums, less the account money that the
 * buyer is choosing.
 */
export function orderAmounts(
  order: Partial<OrderGroupRecord> | Partial<OrderRecord>,
  applied: AccountMoney,
): SummaryLines {
  const { total_free_shippings_promotions_price: freeShipping = 0, total_discount: discount = 0 } = order;
  // The sum of the promotions includes free shipping, which doesn't make the products cheaper.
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
