import { instantOf } from '../dayjs';
import { roundCents } from '../money';
import { agreedPrice, type Agreed } from '../offers';
import type { ProductRecord, SellerSummary } from '../records/product';
import type { PromotionRecord } from '../records/promotion';

/** The fields of a product that decide on its price. */
export type Priced = Agreed & { user: Pick<ProductRecord['user'], 'id' | 'promotion'> };

/** The tenths of the price that are left to pay. */
const tenths: Record<string, number> = { TWENTY_PERCENT: 8, THIRTY_PERCENT: 7, FORTY_PERCENT: 6 };
/** One of so many products is free. With fewer of them the promotion takes nothing off. */
export const productsPerFreeOne: Record<string, number> = { TWO_FOR_ONE: 2, THREE_FOR_TWO: 3 };

/** Whether a promotion has ended. False if its end isn't a valid date. */
export const isPromotionOver = ({ date_end }: Pick<PromotionRecord, 'date_end'>, at = Date.now()): boolean =>
  instantOf(date_end) < at;

/** The seller's promotion, unless it has ended. */
export const promotionOf = (
  { promotion }: Pick<SellerSummary, 'promotion'>,
  at?: number,
): PromotionRecord | undefined => (promotion && !isPromotionOver(promotion, at) ? promotion : undefined);

/** The running promotions of the products' closets, in the order of the products. */
export function getProductsPromotions(products: readonly Pick<Priced, 'user'>[]): PromotionRecord[] {
  const found = new Map<number, PromotionRecord>();
  for (const { user } of products) {
    const promotion = promotionOf(user);
    if (promotion && !found.has(user.id)) found.set(user.id, promotion);
  }
  return [...found.values()];
}

/** Groups products by closet, in ascending order of the sellers' ids. */
export function bySeller<Product extends Pick<Priced, 'user'>>(products: readonly Product[]): Product[][] {
  const closets: Record<number, Product[]> = {};
  for (const product of products) (closets[product.user.id] ??= []).push(product);
  return Object.values(closets);
}

/** What the products of one closet cost if they are bought together. */
function pricesInCloset<Product extends Priced>(products: readonly Product[], at?: number) {
  const type = promotionOf(products[0]!.user, at)?.type ?? '';
  const left = tenths[type];
  const free = Math.floor(products.length / (productsPerFreeOne[type] ?? Infinity));
  // The cheapest ones are free, and come first.
  const rows = free ? [...products].sort((a, b) => a.selling_price - b.selling_price) : products;
  const price = (product: Product, index: number) => {
    // A promotion that takes something off replaces the price of an accepted offer too, even a lower one.
    if (left) return Math.round(product.selling_price * left) / 10;
    if (free) return index < free ? 0 : product.selling_price;
    return agreedPrice(product, at);
  };
  return rows.map((product, index) => ({ product, price: price(product, index) }));
}

/**
 * What each of these products costs if they are bought together, now or at the time `at`. The products can be of
 * any closets. Everything that shows or compares prices for buyers asks this function or `priceOf`.
 */
export const pricesWithPromotion = <Product extends Priced>(products: readonly Product[], at?: number) =>
  bySeller(products).flatMap((closet) => pricesInCloset(closet, at));

/** What a product costs if it is bought alone. */
export const priceOf = (product: Priced, at?: number): number => pricesInCloset([product], at)[0]!.price;

/** The total price of the products. */
export const subtotalOf = (products: readonly Priced[], at?: number): number =>
  roundCents(pricesWithPromotion(products, at).reduce((sum, { price }) => sum + price, 0));
