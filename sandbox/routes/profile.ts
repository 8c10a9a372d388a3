import { member } from '../core/call';
import { type Field, filled, flag, id, like, list, moment, nullable } from '../core/fields';
import { oneOf, optional, record, text } from '../core/fields';
import { refuse } from '../core/refuse';
import { bankPayout, gatewayPayout } from '../data/payout';
import { userRecord } from '../data/records';
import type { User } from '../data/users';

const contactInside = /@|https?:|www\.|\.(com|net|org|ar)\b|whats?app|instagram|facebook|(\d[\s.-]?){8}/i;

const preferences: Field<Record<string, boolean>> = (value, name) => {
  if (!value || typeof value !== 'object') throw refuse(400, `${name} must be an object`);
  return Object.fromEntries(Object.entries(value).map(([key, on]) => [key, flag(on, key)]));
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

/** Without what was not sent; null stays. */
const sent = <T extends object>(values: T) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value !== undefined)) as Partial<T>;

function mustExist(known: { id: number }[], ids: (number | null | undefined)[], what: string) {
  const unknown = ids.find((wanted) => wanted && !known.some((one) => one.id === wanted));
  if (unknown) throw refuse(400, `There is no ${what} ${unknown}`);
}

export const profile = [
  member('PATCH /users/{user}', { body: fields }, ({ me, market, body }) => {
    if (!Object.keys(sent(body)).length) throw refuse(400, 'Nothing of this can be changed');
    if (contactInside.test(body.description ?? '')) throw refuse(409, 'No personal data or links');

    const sizes = sent({ top: body.sizeTop, bottom: body.sizeBottom, shoes: body.sizeShoes });
    mustExist(market.sizes, Object.values(sizes), 'size');
    mustExist(market.brands, body.brands ?? [], 'brand');
    mustExist(market.carriers, body.shippingCarrier ?? [], 'carrier');
    mustExist(market.localities, [body.sellingAddress?.region], 'locality');
    const preferences = { ...me.preferences, ...body.communicationsPreferences };
    if (Object.keys(preferences).length > Object.keys(me.preferences).length) {
      throw refuse(400, 'There is no such preference');
    }

    const links = [body.showroomFacebook, body.showroomWeb, body.showroomInstagram].filter(Boolean);
    const asks = links.length > 0 && !me.roles.some((role) => role.startsWith('ROLE_SHOWROOM'));
    const { payment_account_check: cheque, ...otherPayout } = me.payout;
    const changes: Partial<User> = sent({
      firstName: body.firstName,
      lastName: body.lastName,
      description: body.description,
      sizes: { ...me.sizes, ...sizes },
      brands: body.brands,
      showroomLinks: links.length ? (links as string[]) : undefined,
      roles: asks ? [...me.roles, 'ROLE_SHOWROOM_PENDING'] : undefined,
      sellingAddress: body.sellingAddress && {
        ...body.sellingAddress,
        additional: body.sellingAddress.additional ?? null,
      },
      carriers: body.shippingCarrier,
      payout:
        body.paymentAccountBank ??
        body.paymentAccountMercadopago ??
        (body.clearPaymentAccounts && cheque ? otherPayout : undefined),
      preferences,
      birthDate: body.birthDate?.toISOString(),
      gender: body.gender,
    });
    Object.assign(me, changes);
    return userRecord(market, me, me);
  }),
];
