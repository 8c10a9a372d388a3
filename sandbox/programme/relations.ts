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

/** Whether the months for which an agreement binds both parties are over. */
export function isExpired({ approved }: Relation): boolean {
  if (!approved) return false;
  const end = new Date(approved);
  end.setMonth(end.getMonth() + MONTHS);
  return end.getTime() <= Date.now();
}

/** The SKUs of "sol.ropero" begin with SOLR, or with SOLR2 if SOLR is taken. */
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

/** A supplier who has no other reseller left waits for a new one again. */
function waitForAnother(market: Market, { supplier }: Relation) {
  const isOpen = (one: Relation) => one.supplier === supplier && one.status !== 'STATUS_FINISHED';
  if (!market.relations.some(isOpen)) moveOn(supplier.user, 'ROLE_SUPPLIER', 'ROLE_SUPPLIER_PENDING');
}

/** Deletes an agreement, as if the two had never been matched. */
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

/** One party signs. After the second signature the supplier has to report the first delivery. */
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
  // The reseller hasn't accepted the supplier yet, so there is no agreement to keep.
  if (relation.status === 'STATUS_PENDING') return void forget(market, relation);
  Object.assign(relation, { status: 'STATUS_FINISHED', ended: new Date(), disputed: false });
  if (reason) relation.reasons.push(reason);
  tellBoth(market, relation, 'El acuerdo finalizó');
}

/** Refuses if the agreement still binds both parties. Only the staff can end it then. */
function mustNotBind(relation: Relation) {
  if (relation.status === 'STATUS_SIGNED' && !isExpired(relation))
    throw refuse(400, 'This agreement holds for three months');
}

/** The supplier or the reseller ends an agreement that doesn't bind them any more. */
export function end(market: Market, relation: Relation, reason: string) {
  mustBe(relation, 'STATUS_PENDING_CONTRACT', 'STATUS_SIGNED');
  mustNotBind(relation);
  finish(market, relation, reason);
}

/** The supplier asks for another reseller. Her agreement with this one ends, unless it already has. */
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

/** A reseller who doesn't answer in time loses the supplier. One of the checks in due.ts. */
export function lapseMatches(market: Market) {
  const isLate = ({ status, created }: Relation) =>
    status === 'STATUS_PENDING' && Date.now() - created.getTime() >= TO_ANSWER;
  for (const relation of market.relations.filter(isLate)) forget(market, relation);
}
