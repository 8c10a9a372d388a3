import type { Market, Order, Product, User } from '../data/model';
import { addProduct, isOnSale } from '../data/products';
import { addReview } from '../data/reviews';
import { book, newMoney } from '../trade/money';
import { ago } from '../trade/deal';
import { lapsePurchases } from '../trade/lapses';
import { account } from './people';

/** Adds a product that copies another one, because making new texts would take time. */
export function likeOf(
  market: Market,
  seller: User,
  model: Product,
  special: Partial<Product> = {},
): Product {
  const { kind, brand, size, colour, tags, description, condition, originalPrice, sellingPrice } = model;
  const given = { kind, brand, size, colour, tags, description, condition, originalPrice, sellingPrice };
  const { photos, published } = model;
  return addProduct(market, seller, { ...given, photos, published: new Date(published), ...special });
}

/** Returns a function that adds a product for somebody to buy, by default in the closet of "sales". */
export function tailor(market: Market) {
  const models = [...market.products.values()].filter((one) => isOnSale(one) && one.photos.length);
  let made = 0;
  return (key = 'sales', special: Partial<Product> = {}): Product => {
    made += 7;
    return likeOf(market, account(market, key), models[made % models.length]!, special);
  };
}
export type Tailor = ReturnType<typeof tailor>;

/** Adds money that the marketplace gives away. */
export function gift(user: User, value: number, days: number, message: string, toSpendOnly = false) {
  const money = newMoney(toSpendOnly ? 'exchange' : 'other');
  book(user, [{ money, value }], { type: 'Adjustment', at: ago(days), message });
}

export function review(
  market: Market,
  order: Order,
  stars: number,
  text: string,
  answer: string | null = null,
) {
  const receivers = order.sales.map(({ seller }) => seller);
  const at = order.shipments.at(-1)!.received!;
  order.review = addReview(market, { author: order.purchase.buyer, receivers, stars, text, answer, at });
}

const newestFirst = (a: { at: Date }, b: { at: Date }) => b.at.getTime() - a.at.getTime();

/**
 * Applies all deadlines that have passed, and sorts the lists by date, because the seeds don't add things in
 * their order.
 */
export function tidy(market: Market) {
  lapsePurchases(market);
  for (const { purchases, sales, movements, reviews } of market.users.values()) {
    purchases.sort((a, b) => b.created.getTime() - a.created.getTime());
    sales.sort((a, b) => b.purchase.created.getTime() - a.purchase.created.getTime());
    movements.sort(newestFirst);
    reviews.sort(newestFirst);
  }
}
