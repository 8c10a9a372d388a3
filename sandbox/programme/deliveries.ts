import { refuse } from '../core/refuse';
import type { Delivery, Market, Relation } from '../data/model';
import { mustBe } from './relations';

/** The supplier offers more garments. */
export function propose(market: Market, relation: Relation, quantity: number) {
  mustBe(relation, 'STATUS_SIGNED');
  if (relation.delivery && !relation.delivery.approved) throw refuse(400, 'Another delivery is under way');
  relation.delivery = { id: market.newId(), quantity, dispatched: null, approved: false };
}

/** She has handed them over. */
export function dispatch(delivery: Delivery, at: Date, quantity: number) {
  if (delivery.dispatched) throw refuse(400, 'This delivery was reported already');
  Object.assign(delivery, { dispatched: at, quantity });
}

/** The reseller has them, or says that she doesn't. */
export function confirm(delivery: Delivery, isTrue: boolean) {
  if (!delivery.dispatched || delivery.approved) throw refuse(400, 'No delivery waits to be confirmed');
  Object.assign(delivery, isTrue ? { approved: true } : { dispatched: null });
}
