import { roundCents } from '../money';
import type { OrderGroupRecord, OrderRecord } from '../records/order';
import type { ProductRecord } from '../records/product';
import type { PromotionEstimate } from '../records/promotion';
import { purchaseOf } from './sellers';
import type { SellerShippingChoice } from './shipping';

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

/** A purchase whose shipments are chosen. */
interface Chosen {
  completeProducts: ProductRecord[];
  shippingList: SellerShippingChoice[];
  promotionEstimate: PromotionEstimate;
  discounts: { id?: number; value?: string | number };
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

/** What a purchase whose shipments are chosen comes to. */
export const sumsOf = (purchase: Chosen) => ({
  total: purchaseOf(purchase.completeProducts).total,
  totalShippingEstimate: purchase.shippingList.reduce(
    (sum, { estimateInfo }) => roundCents(sum + (estimateInfo.estimate.value ?? 0)),
    0,
  ),
  promotionsTotal: purchase.promotionEstimate.value + purchase.promotionEstimate.valueShipping,
  // One without an id was taken off another purchase, made earlier.
  discounts: purchase.discounts.id === undefined ? {} : purchase.discounts,
});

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

/** The same lines when the order exists already: the server's own sums count. */
export function orderAmounts(
  checkout: SummaryAmounts,
  {
    total_products_promotion: promotions = 0,
    total_free_shippings_promotions_price: freeShipping = 0,
    total_shippings_price: shipping = 0,
    buying_total: total = 0,
  }: Partial<OrderGroupRecord> | Partial<OrderRecord>,
): ReturnType<typeof summaryAmounts> {
  const lines = summaryAmounts(checkout);
  return {
    ...lines,
    products: roundCents(checkout.total - promotions + freeShipping),
    shipping: shipping ? roundCents(shipping - freeShipping) : lines.shipping,
    total: total ? Math.max(0, roundCents(total - accountMoney(checkout.paymentMethodAmount))) : lines.total,
  };
}
