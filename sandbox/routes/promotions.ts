/*
 * Starts and ends the promotion of a member's closet. The promotion is kept on the user object,
 * with null for none, and the client gets it back in the form that `promotionOf` makes.
 */
import { member } from '../core/call';
import { moment, oneOf } from '../core/fields';
import { refuse } from '../core/refuse';
import { closetFreeShippingFrom } from '../data/campaigns';
import { promotionOf } from '../data/records';

const type = oneOf(
  'TWO_FOR_ONE',
  'THREE_FOR_TWO',
  'TWENTY_PERCENT',
  'THIRTY_PERCENT',
  'FORTY_PERCENT',
  'FREE_SHIPPING',
);

/** A promotion applies to a whole closet, which can only have one at a time. */
export const promotions = [
  member(
    'POST /promotions',
    { body: { dateStart: moment, dateEnd: moment, type } },
    ({ me, market, body: { dateStart: starts, dateEnd: ends, type } }) => {
      // A promotion that has run out doesn't block a new one, which simply takes its place. One
      // that hasn't started yet does block it.
      if (me.promotion && me.promotion.ends.getTime() > Date.now()) {
        throw refuse(400, 'This closet has a promotion already');
      }
      // The end must lie after both the start and the present. A start in the past is accepted:
      // from yesterday until tomorrow passes, from yesterday until an hour ago doesn't.
      if (ends.getTime() <= Math.max(starts.getTime(), Date.now())) {
        throw refuse(400, 'The promotion must end after it starts');
      }
      me.promotion = {
        id: market.newId(),
        type,
        starts,
        ends,
        order_min_cost: type === 'FREE_SHIPPING' ? closetFreeShippingFrom : null,
      };
      return promotionOf(me);
    },
  ),
  member('DELETE /promotions/{id}', {}, ({ me, path }) => {
    // Without a promotion the left side is undefined, so this also answers a second DELETE with
    // 404.
    if (me.promotion?.id !== path.id) throw refuse(404, 'Not found');
    me.promotion = null;
  }),
];
