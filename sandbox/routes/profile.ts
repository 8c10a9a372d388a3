/*
 * Lets a member change her own profile with one PATCH that may carry any part of it. The body is
 * read field by field, then `check` compares it with the market's data, and only then are the
 * changes built and assigned to the user object. Fields that were left out must not reach that
 * assignment, which is why `sent` strips undefined values along the way. Links to a shop also
 * start a request for the showroom role.
 */
import { member } from '../core/call';
import {
  type Field,
  filled,
  flag,
  id,
  like,
  list,
  moment,
  nullable,
  oneOf,
  optional,
  record,
  text,
  type Values,
} from '../core/fields';
import { refuse } from '../core/refuse';
import type { Market, User } from '../data/model';
import { mustWork } from '../data/mishaps';
import { bankPayout, gatewayPayout } from '../data/payout';
import { userRecord } from '../data/records';
import { preferenceNames } from '../data/users';

/**
 * Finds addresses, links, names of networks and phone numbers in a description. Eight digits match
 * even with a space, dot or hyphen after each, so "11 5555-1234" is caught while "talle 38" isn't.
 * Without the g flag, test keeps no position between calls.
 */
const contactInside = /@|https?:|www\.|\.(com|net|org|ar)\b|whats?app|instagram|facebook|(\d[\s.-]?){8}/i;

/** One preference or several, by name. */
const preferences: Field<Record<string, boolean>> = (value, name) => {
  // Anything but an object becomes an empty one and is refused below for naming no preference.
  const named = Object.entries(value && typeof value === 'object' ? value : {});
  const unknown = named.find(([key]) => !preferenceNames.includes(key));
  if (unknown || !named.length) throw refuse(400, `${name} must name a preference`);
  // Each value is checked under its own key, so an error can name the preference at fault.
  return Object.fromEntries(named.map(([key, on]) => [key, flag(on, key)]));
};

const fields = {
  firstName: optional(filled),
  lastName: optional(filled),
  description: optional(text),
  sizeTop: nullable(id),
  sizeBottom: nullable(id),
  sizeShoes: nullable(id),
  brands: optional(list(id)),
  showroomFacebook: optional(text),
  showroomWeb: optional(text),
  showroomInstagram: optional(text),
  sellingAddress: optional(
    record({
      postalCode: like(/^\d{4}$/, 'four digits'),
      region: id,
      street: filled,
      number: filled,
      additional: optional(text),
    }),
  ),
  shippingCarrier: optional(list(id)),
  paymentAccountBank: optional(bankPayout),
  paymentAccountMercadopago: optional(gatewayPayout),
  clearPaymentAccounts: optional(list(id)),
  communicationsPreferences: optional(preferences),
  birthDate: optional(moment),
  gender: optional(oneOf('male', 'female', 'dont_tell')),
};

type Body = Values<typeof fields>;

/** Removes the fields that the request left out. Null stays. */
const sent = <T extends object>(values: T) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as Partial<T>;

/**
 * Null and undefined are skipped, so clearing a size passes. A list that was left out becomes an
 * empty one and passes too.
 */
function mustExist(known: { id: number }[], ids: (number | null | undefined)[] = [], what: string) {
  const unknown = ids.find((wanted) => wanted && !known.some((one) => one.id === wanted));
  if (unknown) throw refuse(400, `There is no ${what} ${unknown}`);
}

/**
 * Runs before anything on the user changes, so a refused request leaves the profile as it was. If
 * several rules are broken, the order here decides which error the client gets.
 */
function check(market: Market, body: Body) {
  // A null counts as a field, so a body that only clears a size is accepted.
  if (!Object.keys(sent(body)).length) throw refuse(400, 'The body has no field that can be changed');
  mustWork(body.sellingAddress?.street ?? '');
  if (contactInside.test(body.description ?? '')) throw refuse(409, 'No personal data or links');
  mustExist(market.sizes, [body.sizeTop, body.sizeBottom, body.sizeShoes], 'size');
  mustExist(market.brands, body.brands, 'brand');
  mustExist(market.carriers, body.shippingCarrier, 'carrier');
  mustExist(market.localities, [body.sellingAddress?.region], 'locality');
}

/** A user who sends links to her shop asks to become a showroom. */
function showroomRequest(me: User, body: Body): Partial<User> {
  // Empty links are dropped. If none is left, the stored links and roles stay untouched.
  const links = [body.showroomFacebook, body.showroomWeb, body.showroomInstagram].filter((link) => !!link);
  if (!links.length) return {};
  // Any showroom role counts, a pending one included, so sending links again doesn't add the role
  // twice.
  const asked = me.roles.some((role) => role.startsWith('ROLE_SHOWROOM'));
  return {
    showroomLinks: links as string[],
    roles: asked ? me.roles : [...me.roles, 'ROLE_SHOWROOM_PENDING'],
  };
}

/**
 * A bank account wins over a gateway account if both are sent. Clearing removes
 * payment_account_check and keeps the other fields of the payout. With none of the three the
 * result is undefined, and `sent` then leaves the stored payout alone.
 */
function newPayout(me: User, body: Body) {
  const { payment_account_check: retired, ...others } = me.payout;
  return body.paymentAccountBank ?? body.paymentAccountMercadopago ?? (body.clearPaymentAccounts && others);
}

export const profile = [
  member('PATCH /users/{user}', { body: fields }, ({ me, market, body }) => {
    check(market, body);
    // Sizes and preferences are merged with the stored ones: sending just sizeTop keeps bottom and
    // shoes, and a null sizeTop clears it. Brands, carriers and the address are replaced as a
    // whole.
    const changes: Partial<User> = sent({
      firstName: body.firstName,
      lastName: body.lastName,
      description: body.description,
      sizes: { ...me.sizes, ...sent({ top: body.sizeTop, bottom: body.sizeBottom, shoes: body.sizeShoes }) },
      brands: body.brands,
      sellingAddress: body.sellingAddress && {
        ...body.sellingAddress,
        additional: body.sellingAddress.additional ?? null,
      },
      carriers: body.shippingCarrier,
      payout: newPayout(me, body),
      preferences: { ...me.preferences, ...body.communicationsPreferences },
      birthDate: body.birthDate?.toISOString(),
      gender: body.gender,
    });
    // Object.assign would copy an undefined value over a stored one, so `changes` has to be
    // stripped first. The user object itself is changed, and the record below is made from its new
    // state.
    Object.assign(me, changes, showroomRequest(me, body));
    return userRecord(market, me, me);
  }),
];
