/*
 * Links resellers with suppliers: a signed relation carries a code, and from it the next free sku
 * for the reseller's garments is worked out. `relate` admits both users before it stores the
 * relation, so `relationSummary` can count on the supplier's partner record. Lookups compare the
 * reseller by object identity, not by id.
 */
import type { RelationSummary, RelationSkuRecord } from '~/base/records/partner';
import { refuse } from '../core/refuse';
import type { Market, Relation, User } from './model';

// Suppliers whose garments are sold by a reseller, who gets half.

export function admit(market: Market, user: User, active = true) {
  // A user who is already a partner keeps her id and her `active` value; the argument counts only
  // at the first admission.
  user.partner ??= { id: market.newId(), active };
  return user.partner;
}

export function relate(
  market: Market,
  reseller: User,
  supplier: User,
  given: Partial<Relation> & Pick<Relation, 'code'>,
): Relation {
  admit(market, reseller);
  admit(market, supplier);
  // `given` is spread last, so it can replace any default, such as the status or the limit of 99
  // garments.
  const relation: Relation = {
    id: market.newId(),
    reseller,
    supplier,
    status: 'STATUS_SIGNED',
    garments: 99,
    ...given,
  };
  market.relations.push(relation);
  return relation;
}

/** Under which the reseller may sell now. */
export const agreementsOf = (market: Market, reseller: User) =>
  market.relations.filter((one) => one.reseller === reseller && one.status === 'STATUS_SIGNED');

export function theAgreement(market: Market, reseller: User, id: number): Relation {
  const relation = agreementsOf(market, reseller).find((one) => one.id === id);
  if (!relation) throw refuse(404, 'There is no such relation');
  return relation;
}

/** SOL07 is the seventh garment of the relation SOL. */
export function freeSku({ code, garments, reseller }: Relation): string | null {
  const taken = new Set(reseller.products.map(({ sku }) => sku));
  const skus = Array.from({ length: garments }, (_, i) => code + String(i + 1).padStart(2, '0'));
  // The lowest gap is filled first: with SOL01 and SOL03 taken the answer is SOL02. It is null
  // once all numbers up to `garments` are taken.
  return skus.find((sku) => !taken.has(sku)) ?? null;
}

export const relationSummary = ({ id, code, supplier }: Relation): RelationSummary => ({
  id,
  sku: code,
  supplier: { id: supplier.partner!.id, user: { username: supplier.username } },
});

export const skuRecord = (relation: Relation): RelationSkuRecord => ({
  partnerRelation: relationSummary(relation),
  nextSku: freeSku(relation),
});
