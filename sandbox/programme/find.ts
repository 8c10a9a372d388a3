import type { PartnerSide } from '~/base/records/partner';
import { refuse } from '../core/refuse';
import { found } from '../data/find';
import type { Market, Member, Relation, User } from '../data/model';

const notHers = () => refuse(403, 'This belongs to another user');

/** The user's own membership. Any other id is refused. */
export function ownMember({ partner }: User, id: number): Member {
  if (partner?.id !== id) throw notHers();
  return partner;
}

/**
 * An agreement of the user, and whether she is its supplier or its reseller. With `side` it is refused if she
 * is the other one.
 */
export function ownRelation(
  market: Market,
  me: User,
  id: number,
  side?: PartnerSide,
): { relation: Relation; mine: PartnerSide } {
  const relation = found(market.relations.find((one) => one.id === id));
  const mine = me.partner && (['supplier', 'reseller'] as const).find((one) => relation[one] === me.partner);
  if (!mine || (side && side !== mine)) throw notHers();
  return { relation, mine };
}

/** The agreement to which a delivery belongs. */
export function relationOf(market: Market, me: User, delivery: number, side: PartnerSide): Relation {
  const { id } = found(market.relations.find((one) => one.delivery?.id === delivery));
  return ownRelation(market, me, id, side).relation;
}
