import type { RelationSkuRecord, RelationSummary } from '~/base/records/partner';
import { refuse } from '../core/refuse';
import type { Market, Relation, User } from '../data/model';

/** The agreements under which the reseller may sell now. */
export const agreementsOf = (market: Market, reseller: User) =>
  market.relations.filter((one) => one.reseller === reseller.partner && one.status === 'STATUS_SIGNED');

export function theAgreement(market: Market, reseller: User, id: number): Relation {
  const relation = agreementsOf(market, reseller).find((one) => one.id === id);
  if (!relation) throw refuse(404, 'There is no such relation');
  return relation;
}

/**
 * The first SKU that no product has yet: SOL07 is the seventh garment of the agreement SOL. Null if all are
 * taken.
 */
export function freeSku({ code, garments, reseller }: Relation): string | null {
  const taken = new Set(reseller.user.products.map(({ sku }) => sku));
  const skus = Array.from({ length: garments }, (_, i) => code + String(i + 1).padStart(2, '0'));
  return skus.find((sku) => !taken.has(sku)) ?? null;
}

export const relationSummary = ({ id, code, supplier }: Relation): RelationSummary => ({
  id,
  sku: code,
  supplier: { id: supplier.id, user: { username: supplier.user.username } },
});

export const skuRecord = (relation: Relation): RelationSkuRecord => ({
  partnerRelation: relationSummary(relation),
  nextSku: freeSku(relation),
});
