import { priceOf, type Priced } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';

export type PricedProduct = Priced & Pick<ProductRecord, 'original_price'>;

interface Prices {
  /** The earlier prices, which are shown struck out. Each amount is there once, and the present price isn't. */
  before: number[];
  now: number;
  /** Whether the seller has accepted an offer or gives a percentage off. */
  lowered: boolean;
}

/** The prices that buyers see on a product, now or at the time `at`. */
export function pricesOf(product: PricedProduct, at?: number): Prices {
  const { original_price, selling_price } = product;
  const now = priceOf(product, at);
  const before = new Set([original_price || now, selling_price]);
  before.delete(now);
  return { before: [...before], now, lowered: now !== selling_price };
}
