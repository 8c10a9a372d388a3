/*
 * Fills two carts from closets that other seeds have stocked, adding tailored garments where a
 * certain price or status is needed. It has to run after accounts and products.
 */
import type { Market, Product } from '../data/model';
import { isOnSale } from '../data/products';
import type { Tailor } from './past';
import { account } from './people';

const HOUR = 60 * 60 * 1000;

/**
 * Fills one cart with products from closets of every kind, and one with products that can't all be bought any
 * more.
 */
export function fillCarts(market: Market, garment: Tailor) {
  // Gives fewer products, without an error, when the closet has fewer on sale.
  const some = (key: string, amount: number) =>
    account(market, key).products.filter(isOnSale).slice(0, amount);
  const fill = (key: string, products: Product[]) => {
    for (const product of products) account(market, key).cart.add(product);
  };

  const agreed = garment('carriers-all', { sellingPrice: 15_000, originalPrice: 18_000 });
  // A live offer by the owner of the cart, 47 hours old and 4,000 below the selling price.
  agreed.offers.push({
    id: market.newId(),
    buyer: account(market, 'cart-mixed'),
    status: 'STATUS_LIVE',
    value: 11_000,
    counter: null,
    edited: new Date(Date.now() - 47 * HOUR),
  });
  // Costs more than the $15.000 from which this closet ships free.
  const dear = garment('promo-shipping', { sellingPrice: 16_000, originalPrice: 20_000 });
  fill('cart-mixed', [
    ...some('seller', 2),
    ...['vip', 'celebrity-1', 'celebrity-2', 'promo-20'].flatMap((key) => some(key, 1)),
    dear,
    agreed,
  ]);
  // Just the first product comes from an ordinary sale; the others are paused, finished, or from a
  // closet that may not sell.
  fill('cart-stale', [
    ...some('seller', 1),
    garment('seller', { status: 'STATUS_PAUSED' }),
    ...account(market, 'sales')
      .products.filter(({ status }) => status === 'STATUS_FINISHED')
      .slice(0, 1),
    ...some('sanctioned-selling', 1),
  ]);
}
