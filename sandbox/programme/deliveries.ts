/*
 * Takes a delivery of garments from proposal through dispatch to confirmation. An agreement holds
 * one delivery at a time, and its dispatched and approved fields show which step comes next. Each
 * step notifies the side that did not act.
 */
import { refuse } from '../core/refuse';
import type { Market, Relation } from '../data/model';
import { tellPartner } from './news';
import { mustBe } from './relations';

/** The supplier offers more garments. */
export function propose(market: Market, relation: Relation, quantity: number) {
  mustBe(relation, 'STATUS_SIGNED');
  // An approved delivery may be replaced, but an open one blocks the next proposal.
  if (relation.delivery && !relation.delivery.approved) throw refuse(400, 'Another delivery is under way');
  relation.delivery = { id: market.newId(), quantity, dispatched: null, approved: false };
  tellPartner(market, relation, 'reseller', 'Tu vendedor quiere entregarte más prendas');
}

/** The supplier reports that she has handed the garments over. */
export function dispatch(market: Market, relation: Relation, at = new Date(), quantity?: number) {
  const { delivery } = relation;
  if (!delivery || delivery.dispatched) throw refuse(400, 'No delivery waits to be reported');
  // If 20 garments were proposed and 18 reported, 18 are kept.
  Object.assign(delivery, { dispatched: at, quantity: quantity ?? delivery.quantity });
  tellPartner(market, relation, 'reseller', 'Confirmá que recibiste las prendas');
}

/** The reseller confirms that she got the garments, or denies it. */
export function confirm(market: Market, relation: Relation, isTrue: boolean) {
  const { delivery } = relation;
  if (!delivery?.dispatched || delivery.approved) throw refuse(400, 'No delivery waits to be confirmed');
  // A denial clears the date, so the supplier can report the same delivery again.
  Object.assign(delivery, isTrue ? { approved: true } : { dispatched: null });
  const title = isTrue ? 'Tu revendedor recibió las prendas' : 'Tu revendedor no recibió las prendas';
  tellPartner(market, relation, 'supplier', title);
}
