import { formatCurrency } from '../money';
import type { ProductRecord } from '../records/product';
import { priced } from './promotions';

/** Products that somebody saw, and when. */
export interface Seen {
  products: ProductRecord[];
  at: number;
}

export interface NewPrice {
  title: string;
  before: number;
  price: number;
}

/** What costs something else than she saw, while the same products are looked at: others change a promotion too. */
export function newPrices({ products, at }: Seen, now: ProductRecord[]): NewPrice[] {
  const among =
    (others: ProductRecord[]) =>
    ({ id }: ProductRecord) =>
      others.some((one) => one.id === id);
  const before = priced(products.filter(among(now)), at);
  return priced(now.filter(among(products))).flatMap(({ product, price }) => {
    const old = before.find((one) => one.product.id === product.id)!.price;
    return old === price ? [] : [{ title: product.title, before: old, price }];
  });
}

export const newPriceText = ({ title, before, price }: NewPrice): string =>
  `“${title}” ahora cuesta $${formatCurrency(price)} (antes $${formatCurrency(before)}).`;
