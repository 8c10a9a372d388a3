import { formatCurrency } from '../money';
import type { ProductRecord } from '../records/product';
import { pricesWithPromotion } from './promotions';

/** Products with the prices that the buyer saw, and when she saw them. */
export interface SeenProducts {
  products: ProductRecord[];
  at: number;
}

export interface NewPrice {
  title: string;
  before: number;
  price: number;
}

/**
 * Returns the products whose price has changed since the buyer saw them. Only products that are in both lists
 * count, because adding or removing one can change a promotion such as 2x1.
 */
export function newPrices({ products, at }: SeenProducts, now: ProductRecord[]): NewPrice[] {
  const among =
    (others: ProductRecord[]) =>
    ({ id }: ProductRecord) =>
      others.some((one) => one.id === id);
  const before = pricesWithPromotion(products.filter(among(now)), at);
  return pricesWithPromotion(now.filter(among(products))).flatMap(({ product, price }) => {
    const old = before.find((one) => one.product.id === product.id)!.price;
    return old === price ? [] : [{ title: product.title, before: old, price }];
  });
}

export const newPriceText = ({ title, before, price }: NewPrice): string =>
  `“${title}” ahora cuesta $${formatCurrency(price)} (antes $${formatCurrency(before)}).`;
