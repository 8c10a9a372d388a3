import { member } from '../core/call';
import { filled, integer } from '../core/fields';
import { found } from '../data/find';
import type { User } from '../data/model';
import { orderRecord, reviewOrder } from '../data/orders';
import { reviewRecord } from '../data/productRecords';

const ownOrder = (me: User, wanted: number) => found(me.purchases.find(({ id }) => id === wanted));

export const orders = [
  member('GET /orders/{id}', {}, ({ me, path }) => orderRecord(ownOrder(me, path.id))),
  member(
    'POST /orders/{id}/reviews',
    { body: { review: filled, stars: integer(1, 5) } },
    ({ me, market, path, body }) =>
      reviewRecord(reviewOrder(market, me, ownOrder(me, path.id), body.stars, body.review)),
  ),
];
