import { refuse } from '../core/refuse';
import type { Market } from './market';
import { type Product, titleOf } from './products';
import { personRecord } from './records';
import type { Review } from './reviews';
import type { User } from './users';

/** A finished purchase from one closet. */
export interface Order {
  /** Eight digits: the help desk knows an order's number by that. */
  id: number;
  seller: User;
  /** A bought thing has an id of its own, beside that of its product. */
  items: { id: number; product: Product }[];
  review: Review | null;
}

export function addOrder(market: Market, buyer: User, seller: User, products: Product[]): Order {
  const items = products.map((product) => ({ id: market.newId(), product }));
  const order: Order = { id: 10_000_000 + market.newId(), seller, items, review: null };
  buyer.purchases.unshift(order);
  return order;
}

export function reviewOrder(market: Market, buyer: User, order: Order, stars: number, text: string): Review {
  if (order.review) throw refuse(409, 'This order has its review');
  order.review = {
    id: market.newId(),
    author: buyer,
    receiver: order.seller,
    stars,
    text,
    censored: false,
    answer: null,
    answerCensored: false,
    at: new Date(),
  };
  order.seller.reviews.unshift(order.review);
  return order.review;
}

export const orderRecord = ({ id, seller, items }: Order) => ({
  id,
  sellers: [personRecord(seller)],
  products: items.map(({ id, product }) => ({ id, product: { id: product.id, title: titleOf(product) } })),
});
