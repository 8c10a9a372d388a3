/*
 * Turns the market's members, agreements and chat messages into the records that the API's types
 * describe. An agreement's record holds a record of each party and a message's record one of its
 * author, so both go through the same shaping of a member. Nothing is stored or changed here:
 * counts and expiry are worked out from the current state at each call.
 */
import type {
  PartnerMessageRecord,
  PartnerRecord,
  PartnerRelationRecord,
  PartnerSide,
} from '~/base/records/partner';
import { stamp } from '../core/clock';
import type { Market, Member, PartnerMessage, Relation, User } from '../data/model';
import { userMedia } from '../data/photos';
import { isExpired } from './relations';
import { isOn } from './roles';

/** The digits in the middle of a tax id are those of the identity document. */
export const documentOf = ({ personId }: User) => personId?.split('-')[1] ?? null;

/**
 * A person's document number goes out only with `hasSigned`; without it `person_id` is null. The
 * tax id 27-30111000-4 gives 30111000.
 */
export function partnerRecord(market: Market, member: Member, hasSigned = false): PartnerRecord {
  const { user } = member;
  // Only a reseller's panel shows these numbers. For a member who is both, only her agreements as a reseller
  // count.
  const side = isOn('reseller', user) ? 'reseller' : 'supplier';
  // Compares by identity, so `member` has to be the very object that the agreements hold, not a
  // copy.
  const count = (status: Relation['status']) =>
    market.relations.filter((one) => one[side] === member && one.status === status).length;
  return {
    id: member.id,
    user: {
      username: user.username,
      first_name: user.firstName,
      last_name: user.lastName,
      ...(user.picture && { media: userMedia(user.picture) }),
      last_activity: stamp(user.lastActivity),
    },
    person_id: hasSigned ? documentOf(user) : null,
    date_created: stamp(member.since),
    active_program: member.active,
    paused: member.paused,
    partner_regions: member.regions,
    relations_total: {
      active_relations: count('STATUS_SIGNED'),
      pending_relations: count('STATUS_PENDING'),
      pending_contract: count('STATUS_PENDING_CONTRACT'),
    },
    supplier_brands: member.brands,
    supplier_subcategories: member.subCategories,
  };
}

const optional = (moment: Date | null) => moment && stamp(moment);

export function relationRecord(market: Market, relation: Relation): PartnerRelationRecord {
  const { signed, seen, delivery, ended } = relation;
  // Each party's own signature reveals her own document: if just the supplier has signed, the
  // reseller's `person_id` is still null.
  const party = (side: PartnerSide) => partnerRecord(market, relation[side], signed[side]);
  return {
    id: relation.id,
    status: relation.status,
    sku: relation.code,
    date_created: stamp(relation.created),
    date_approved: optional(relation.approved),
    date_finished: optional(ended),
    date_ended: optional(ended),
    contract_expired: isExpired(relation),
    signed_by_supplier: signed.supplier,
    signed_by_reseller: signed.reseller,
    chat_seen_by_supplier: seen.supplier,
    chat_seen_by_reseller: seen.reseller,
    supplier: party('supplier'),
    reseller: party('reseller'),
    partner_notices: delivery
      ? [
          {
            id: delivery.id,
            quantity: delivery.quantity,
            date_dispatched: optional(delivery.dispatched),
            approved_by_reseller: delivery.approved,
          },
        ]
      : [],
    disputes: relation.reasons.map((reason) => ({ reason })),
  };
}

/**
 * Passes no signature, so an author's document number stays out of the chat. A message without an
 * author keeps that empty value.
 */
export const partnerMessageRecord = (
  market: Market,
  { id, author, text, at, attachment }: PartnerMessage,
): PartnerMessageRecord => ({
  id,
  comment: text,
  author: author && partnerRecord(market, author),
  date_created: stamp(at),
  attachment,
});
