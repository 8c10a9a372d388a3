/*
 * Handles what follows a delivery: the buyer's review, the answer to it and the resale of a bought
 * product. Each of these can happen once, and the trace it leaves on the order or item is what
 * refuses a second attempt with 409.
 */
import type { OrderStatus } from '~/base/labels/orders';
import { refuse } from '../core/refuse';
import type { Item, Market, Order, Product, Review, User } from '../data/model';
import { listAgain } from '../data/products';
import { addReview } from '../data/reviews';
import { tellSellers } from './news';

const delivered: OrderStatus[] = ['STATUS_RECEIVED', 'STATUS_CHANGE_REQUESTED', 'STATUS_COMPLETED_DELIVERED'];
export const isDelivered = ({ status }: Order) => delivered.includes(status);

/** The order that the app asks the buyer to review as soon as she opens it. */
export const toReview = ({ purchases }: User) =>
  purchases.flatMap(({ orders }) => orders).find((order) => isDelivered(order) && !order.review);

export function reviewOrder(market: Market, order: Order, stars: number, text: string): Review {
  const { review, purchase, sales } = order;
  if (review) throw refuse(409, 'This order has its review');
  // The buyer may also review a seller who never sent the order.
  if (!isDelivered(order) && order.status !== 'STATUS_CANCELLED_BY_REFUND') {
    throw refuse(400, 'This order is not finished');
  }
  // An order can contain sales of several sellers. They all receive the same single review.
  const receivers = sales.map(({ seller }) => seller);
  order.review = addReview(market, { author: purchase.buyer, receivers, stars, text });
  tellSellers(
    market,
    order,
    `Te calificaron con ${stars} ${stars === 1 ? 'estrella' : 'estrellas'}`,
    order.review.at,
  );
  return order.review;
}

export function answerReview(order: Order, id: number, text: string): Review {
  const { review } = order;
  // An order without a review ends here too, since undefined never equals the id.
  if (review?.id !== id) throw refuse(404, 'Not found');
  if (review.answer) throw refuse(409, 'This review has its answer');
  review.answer = text;
  return review;
}

/** The buyer sells a product that she bought. */
export function sellOn(market: Market, { purchase, status }: Order, item: Item): Product {
  // Stricter than `isDelivered`: an order that is only received, or in an exchange, doesn't
  // qualify yet.
  if (status !== 'STATUS_COMPLETED_DELIVERED' || item.returned)
    throw refuse(400, 'Only products of a finished order can be sold on');
  if (item.republishedAs) throw refuse(409, 'It is in her closet already');
  item.republishedAs = listAgain(market, purchase.buyer, item.product);
  return item.republishedAs;
}
