import type { PartnerSide } from '~/base/records/partner';
import { refuse } from '../core/refuse';
import type { Market, Member, Relation } from '../data/model';
import { tellBoth, tellPartner } from './news';
import { moveOn } from './roles';

const DAY = 24 * 60 * 60 * 1000;
const TO_ANSWER = 5 * DAY;
const MONTHS = 3;

export const relationsOf = (market: Market, member: Member): Relation[] =>
  market.relations.filter(({ supplier, reseller }) => supplier === member || reseller === member);

/** It has held for as long as it must. */
export function isExpired({ approved }: Relation): boolean {
  if (!approved) return false;
  const end = new Date(approved);
  end.setMonth(end.getMonth() + MONTHS);
  return end.getTime() <= Date.now();
}

/** "sol.ropero" sells under SOLR, the next of that name under SOLR2. */
function codeFor(market: Market, { user }: Member): string {
  const letters =
    user.username
      .replace(/[^a-z]/gi, '')
      .slice(0, 4)
      .toUpperCase() || 'ZOF';
  const taken = market.relations.map(({ code }) => code);
  let code = letters;
  for (let i = 2; taken.includes(code); i += 1) code = letters + i;
  return code;
}

export function relate(
  market: Market,
  reseller: Member,
  supplier: Member,
  given: Partial<Relation> = {},
): Relation {
  const relation: Relation = {
    id: market.newId(),
    reseller,
    supplier,
    status: 'STATUS_PENDING',
    code: given.code ?? codeFor(market, supplier),
    garments: 99,
    created: new Date(),
    approved: null,
    ended: null,
    signed: { supplier: false, reseller: false },
    delivery: null,
    reasons: [],
    disputed: false,
    chat: [],
    seen: { supplier: true, reseller: true },
    ...given,
  };
  market.relations.push(relation);
  return relation;
}

export function mustBe(relation: Relation, ...wanted: Relation['status'][]) {
  if (!wanted.includes(relation.status)) throw refuse(400, `This relation is ${relation.status}`);
}

/** A supplier who has no other reseller is where she was after her request. */
function waitForAnother(market: Market, { supplier }: Relation) {
  const isOpen = (one: Relation) => one.supplier === supplier && one.status !== 'STATUS_FINISHED';
  if (!market.relations.some(isOpen)) moveOn(supplier.user, 'ROLE_SUPPLIER', 'ROLE_SUPPLIER_PENDING');
}

/** As if the two had never been matched. */
function forget(market: Market, relation: Relation) {
  market.relations.splice(market.relations.indexOf(relation), 1);
  waitForAnother(market, relation);
  const hasLeft = relation.supplier.user.partner !== relation.supplier;
  if (!hasLeft) tellPartner(market, relation, 'supplier', 'Seguimos buscando un revendedor para vos');
}

export function approve(market: Market, relation: Relation) {
  mustBe(relation, 'STATUS_PENDING');
  Object.assign(relation, { status: 'STATUS_PENDING_CONTRACT', approved: new Date() });
  tellPartner(market, relation, 'supplier', 'Tu revendedor te aceptó: firmá el acuerdo');
}

export function reject(market: Market, relation: Relation) {
  mustBe(relation, 'STATUS_PENDING');
  forget(market, relation);
}

/** With the second signature the first delivery waits to be reported. */
export function sign(market: Market, relation: Relation, side: PartnerSide) {
  mustBe(relation, 'STATUS_PENDING_CONTRACT');
  relation.signed[side] = true;
  if (side === 'supplier') tellPartner(market, relation, 'reseller', 'Tu vendedor firmó el acuerdo');
  else tellPartner(market, relation, 'supplier', 'Tu revendedor firmó el acuerdo');
  if (!relation.signed.supplier || !relation.signed.reseller) return;
  relation.status = 'STATUS_SIGNED';
  const quantity = relation.supplier.brands.reduce((sum, { stock }) => sum + stock, 0);
  relation.delivery = { id: market.newId(), quantity, dispatched: null, approved: false };
}

export function finish(market: Market, relation: Relation, reason?: string) {
  // Nobody had agreed on anything yet.
  if (relation.status === 'STATUS_PENDING') return void forget(market, relation);
  Object.assign(relation, { status: 'STATUS_FINISHED', ended: new Date(), disputed: false });
  if (reason) relation.reasons.push(reason);
  tellBoth(market, relation, 'El acuerdo finalizó');
}

/** Those in force for so short a time can only be ended by the staff. */
function mustNotBind(relation: Relation) {
  if (relation.status === 'STATUS_SIGNED' && !isExpired(relation))
    throw refuse(400, 'This agreement holds for three months');
}

/** Either side ends it, unless it has to hold. */
export function end(market: Market, relation: Relation, reason: string) {
  mustBe(relation, 'STATUS_PENDING_CONTRACT', 'STATUS_SIGNED');
  mustNotBind(relation);
  finish(market, relation, reason);
}

/** The supplier wants another reseller: whatever she had with this one ends, if it hasn't yet. */
export function change(market: Market, relation: Relation, reason: string) {
  mustNotBind(relation);
  if (relation.status !== 'STATUS_FINISHED') finish(market, relation, reason);
  waitForAnother(market, relation);
}

export function dispute(relation: Relation, reason: string) {
  mustBe(relation, 'STATUS_SIGNED');
  if (relation.disputed) throw refuse(409, 'A request is being handled already');
  relation.disputed = true;
  relation.reasons.push(reason);
}

/** Resellers who don't answer lose the supplier. */
export function lapseMatches(market: Market) {
  const isLate = ({ status, created }: Relation) =>
    status === 'STATUS_PENDING' && Date.now() - created.getTime() >= TO_ANSWER;
  for (const relation of market.relations.filter(isLate)) forget(market, relation);
}
