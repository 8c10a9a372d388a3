/*
 * Serves orders to their two parties: lists, cancellations, reviews, the chat and selling a bought
 * item again. Each call first finds the order by the caller's role, through `boughtOrder`,
 * `soldOrder` or, where both may act, `ownOrder`. The found order then goes to the trade function
 * that does the work, and a record is made of the result. A purchase groups several orders and has
 * its own record.
 */
import { member } from '../core/call';
import { type Field, filled, integer, list, oneOf, optional, text, upTo } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { found } from '../data/find';
import { commentRecord, productRecord, reviewRecord } from '../data/productRecords';
import { answerReview, reviewOrder, sellOn } from '../trade/afterwards';
import { readChat, write } from '../trade/chat';
import { cancelAsBuyer, cancelAsSeller } from '../trade/endings';
import { boughtOrder, ownOrder, ownPurchase, soldOrder } from '../trade/find';
import { boughtOrders, boughtPurchases, listedStatuses, soldOrders } from '../trade/lists';
import { tellBuyer } from '../trade/news';
import { orderRecord, purchaseRecord } from '../trade/orderRecords';

/** A text of up to 255 characters that isn't blank. It isn't trimmed. */
const message: Field<string> = (value, name) => {
  // Called only for its refusal of a blank text. Its result is dropped, and `upTo` starts again
  // from the original value, which is how the spaces around the text survive.
  filled(value, name);
  return upTo(255)(value, name);
};

/**
 * One query serves the three lists, of sold orders, bought orders and purchases. The accepted
 * statuses come from `listedStatuses`, so a status added there is accepted here as well.
 */
const query = {
  ...paging,
  search: optional(text),
  status: optional(list(oneOf(...listedStatuses))),
  sort: optional(oneOf('ASC', 'DESC')),
};

/**
 * The list functions apply search, status and sort first, and `pageOf` cuts the page from their
 * result. `orderRecord` also takes the member, since the same order is shown to its buyer and its
 * seller.
 */
export const orders = [
  member('GET /orders/{user}/seller', { query }, ({ me, query }) =>
    pageOf(soldOrders(me, query), query).map((order) => orderRecord(order, me)),
  ),
  member('GET /orders/{user}/buyer', { query }, ({ me, query }) =>
    pageOf(boughtOrders(me, query), query).map((order) => orderRecord(order, me)),
  ),
  member('GET /orders/{user}/groups/buyer', { query }, ({ me, query }) =>
    pageOf(boughtPurchases(me, query), query).map((purchase) => purchaseRecord(purchase)),
  ),
  member('GET /orders/{id}', {}, ({ me, market, path }) => orderRecord(ownOrder(market, me, path.id), me)),
  member('GET /orders/{groupId}/group', {}, ({ me, market, path }) =>
    purchaseRecord(ownPurchase(market, me, path.groupId)),
  ),

  member('DELETE /orders/{id}', {}, ({ me, market, path }) => {
    // The buyer and the seller cancel through different functions, and each route looks the order
    // up by the matching role. Swapping the lookup would let the wrong party reach the
    // cancellation.
    cancelAsBuyer(market, boughtOrder(market, me, path.id));
    return {};
  }),
  member('DELETE /orders/{id}/seller', {}, ({ me, market, path }) => {
    cancelAsSeller(market, soldOrder(market, me, path.id));
    return {};
  }),

  member(
    'POST /orders/{id}/reviews',
    { body: { review: upTo(500), stars: integer(1, 5) } },
    ({ me, market, path, body }) =>
      reviewRecord(reviewOrder(market, boughtOrder(market, me, path.id), body.stars, body.review)),
  ),
  member(
    'POST /orders/{id}/reviews/{reviewId}/answers',
    { body: { answer: upTo(500) } },
    ({ me, market, path, body }) => {
      // Only the seller answers a review, while the review itself comes from the buyer's side of
      // the order.
      const order = soldOrder(market, me, path.id);
      const review = answerReview(order, path.reviewId, body.answer);
      // Comes after `answerReview`, so the buyer gets no news of an answer that was refused.
      tellBuyer(market, order, 'Respondieron tu calificación', new Date());
      return { review: reviewRecord(review) };
    },
  ),
  member('POST /purchaseds/{itemId}/products/republishes', {}, ({ me, market, path }) => {
    // The path holds the id of an item, not of an order, so the orders of all her purchases are
    // searched. Starting from her own purchases also keeps out items that others bought.
    const orders = me.purchases.flatMap((purchase) => purchase.orders);
    const order = found(orders.find(({ items }) => items.some(({ id }) => id === path.itemId)));
    // The order was chosen because it contains this item, so this lookup succeeds; `found` narrows
    // the type.
    const item = found(order.items.find(({ id }) => id === path.itemId));
    return productRecord(market, sellOn(market, order, item));
  }),

  member('GET /orders/{id}/comments', {}, ({ me, market, path }) =>
    readChat(ownOrder(market, me, path.id), me),
  ),
  member('POST /orders/{id}/comments', { body: { comment: message } }, ({ me, market, path, body }) =>
    commentRecord(write(market, ownOrder(market, me, path.id), me, body.comment)),
  ),
];
