/*
 * Records purchases and their reviews. An order is kept in its buyer's list and starts without a
 * review, which can be added once and then also appears in the seller's list.
 */
import { refuse } from '../core/refuse';
import type { Market, Order, Product, Review, User } from './model';
import { titleOf } from './products';
import { personRecord } from './records';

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
  // The order and the seller share this one object, so a later change to the review shows in both.
  order.seller.reviews.unshift(order.review);
  return order.review;
}

/**
 * The outer `id` in `products` is that of the item within the order, the inner one that of the
 * product.
 */
export const orderRecord = ({ id, seller, items }: Order) => ({
  id,
  sellers: [personRecord(seller)],
  products: items.map(({ id, product }) => ({ id, product: { id: product.id, title: titleOf(product) } })),
});
