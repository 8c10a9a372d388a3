import { refuse } from '../core/refuse';
import type { Market, Member, User } from '../data/model';
import { tell } from '../data/notifications';
import { tellPartner } from './news';
import { finish, relate, relationsOf } from './relations';
import { isIn, isOn, moveOn } from './roles';

const GARMENTS_OF_A_SUPPLIER = 20;
const GARMENTS_OF_A_RESELLER = 50;
const GOOD_SALES = 10;

export function admit(market: Market, user: User, given: Partial<Member> = {}): Member {
  user.partner ??= {
    id: market.newId(),
    user,
    active: true,
    since: new Date(),
    paused: false,
    regions: [],
    brands: [],
    subCategories: [],
    watched: 0,
    trainingFailed: false,
    leaving: null,
  };
  return Object.assign(user.partner, given);
}

const isNear = (one: Member, other: Member) => one.regions.some((region) => other.regions.includes(region));

/** Resellers who could take the garments of this supplier. */
export const resellersNear = (market: Market, supplier: Member): Member[] =>
  [...market.users.values()].flatMap(({ partner }) =>
    partner &&
    partner !== supplier &&
    partner.active &&
    !partner.paused &&
    isIn(partner.user, 'ROLE_RESELLER', 'ROLE_RESELLER_PENDING_MATCH') &&
    isNear(partner, supplier)
      ? partner
      : [],
  );

export const suppliersNear = (market: Market, reseller: Member): Member[] =>
  [...market.users.values()].flatMap(({ partner }) =>
    partner && isIn(partner.user, 'ROLE_SUPPLIER_PENDING') && isNear(partner, reseller) ? partner : [],
  );

/** The user joins as a supplier, and so asks for a reseller. */
export function askForReseller(
  market: Market,
  user: User,
  given: Pick<Member, 'regions' | 'brands' | 'subCategories'>,
): Member {
  if (isOn('supplier', user)) throw refuse(409, 'She is a supplier already');
  const garments = given.brands.reduce((sum, { stock }) => sum + stock, 0);
  if (!given.regions.length || garments < GARMENTS_OF_A_SUPPLIER) {
    throw refuse(400, `A supplier names a locality and ${GARMENTS_OF_A_SUPPLIER} garments at least`);
  }
  user.roles = [...user.roles, 'ROLE_SUPPLIER_PENDING'];
  return admit(market, user, given);
}

/**
 * Whether a user may become a reseller: she needs good reviews, few exchanges that were her fault, and no
 * sanction.
 */
export function isEligible({ reviews, sales, sanctions }: User): boolean {
  const exchanges = sales.flatMap(({ exchange }) => exchange ?? []);
  const punished = exchanges.filter((exchange) => exchange.punished).length;
  const isSanctioned = sanctions.some(({ type, active }) => type === 'TYPE_SELLING' && active);
  return (
    reviews.filter(({ stars }) => stars === 5).length >= GOOD_SALES &&
    (!punished || punished * 2 < exchanges.length) &&
    !isSanctioned
  );
}

/** The user asks to become a reseller. */
export function apply(market: Market, user: User, regions: Member['regions'], stock: number) {
  if (isOn('reseller', user)) throw refuse(409, 'She is a reseller already');
  if (!isEligible(user) || !regions.length || stock < GARMENTS_OF_A_RESELLER) {
    throw refuse(400, 'She does not meet what a reseller needs');
  }
  user.roles = [...user.roles, 'ROLE_RESELLER_PENDING'];
  admit(market, user, { regions });
}

/** The staff accept a reseller for the training, or refuse her. */
export function decideOnReseller(market: Market, user: User, accept: boolean) {
  if (!isIn(user, 'ROLE_RESELLER_PENDING')) throw refuse(400, 'This user has not asked to be a reseller');
  moveOn(user, 'ROLE_RESELLER_PENDING', accept ? 'ROLE_RESELLER_PENDING_EVALUATION' : undefined);
  if (!accept && !isOn('supplier', user)) user.partner = null;
  tell(market, user, {
    as: 'SELLER',
    title: accept ? 'Aceptamos tu solicitud' : 'No aceptamos tu solicitud',
    body: accept ? 'Capacitate para ser revendedor' : 'Por ahora no podés ser revendedor',
    link: '/zof-pro/mi-panel',
  });
}

/** Connects a reseller with a supplier. The reseller then has to accept the supplier. */
export function match(market: Market, reseller: Member, supplier: Member) {
  moveOn(supplier.user, 'ROLE_SUPPLIER_PENDING', 'ROLE_SUPPLIER');
  moveOn(reseller.user, 'ROLE_RESELLER_PENDING_MATCH', 'ROLE_RESELLER');
  const relation = relate(market, reseller, supplier);
  tellPartner(market, relation, 'supplier', 'Te conectamos con un revendedor');
  tellPartner(market, relation, 'reseller', 'Tenés un vendedor para aprobar');
  return relation;
}

/** Removes a member from the programme and ends all her agreements. */
export function leave(market: Market, member: Member, reason: string) {
  const { user } = member;
  user.roles = user.roles.filter((role) => !/^ROLE_(RESELLER|SUPPLIER)/.test(role));
  user.partner = null;
  for (const relation of relationsOf(market, member))
    if (relation.status !== 'STATUS_FINISHED') finish(market, relation, reason);
}

function mustNotWait(market: Market, member: Member) {
  const waits = relationsOf(market, member).some(({ disputed }) => disputed);
  if (waits || member.leaving !== null) throw refuse(409, 'A request is being handled already');
}

/** The member leaves at once. The app requests this for members whom no agreement binds. */
export function dropOut(market: Market, member: Member, reason: string) {
  mustNotWait(market, member);
  leave(market, member, reason);
}

/** The member asks to leave although an agreement binds her. The staff decide. */
export function askToLeave(market: Market, member: Member, reason: string) {
  mustNotWait(market, member);
  member.leaving = reason;
}
