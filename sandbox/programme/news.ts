import type { PartnerSide } from '~/base/records/partner';
import type { Market, Relation } from '../data/model';
import { tell } from '../data/notifications';

/** Notifies one party of an agreement about what the other party or the staff did. */
export function tellPartner(market: Market, relation: Relation, to: PartnerSide, title: string) {
  const { user: other } = relation[to === 'supplier' ? 'reseller' : 'supplier'];
  const told = { as: 'SELLER', title, body: other.username, link: '/zof-pro/mi-panel', by: other } as const;
  tell(market, relation[to].user, told);
}

export function tellBoth(market: Market, relation: Relation, title: string) {
  tellPartner(market, relation, 'supplier', title);
  tellPartner(market, relation, 'reseller', title);
}
