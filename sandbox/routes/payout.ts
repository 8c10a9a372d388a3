/*
 * Keeps how a member is paid and her tax number, and plays the tax agency that is asked about one.
 * A new form of payout isn't stored at once: it waits in the `then` of a pin sent to the owner.
 * Two fixed numbers make the agency fail, and other numbers of 11 digits get an answer built from
 * the member's name.
 */
import { member } from '../core/call';
import { email, like } from '../core/fields';
import { refuse } from '../core/refuse';
import { anyPayout, mustBePayable } from '../data/payout';
import { sendPinToOwner } from '../data/pins';
import { mustBeFree } from '../data/users';

/** Tax ids for which the tax agency returns an error. */
export const UNKNOWN_TAX_ID = '20404040404';
export const SILENT_TAX_ID = '20408040804';

/**
 * While no way of payout is filled in, the answer is undefined instead of an object of empty
 * fields. On a change, `me.payout` keeps its old value until `then` runs.
 */
export const payout = [
  member('GET /users/{user}/payment/methods', {}, ({ me }) =>
    Object.values(me.payout).some(Boolean) ? me.payout : undefined,
  ),
  member('POST /users/{user}/payments/methods', { body: { form: anyPayout } }, ({ me, market, body }) =>
    sendPinToOwner(market, me, { purpose: 'payout', then: () => void (me.payout = body.form) }),
  ),
  member('POST /checks/mercadopagos', { body: { email } }, ({ body }) => mustBePayable(body.email)),

  member(
    'GET /user/billing/info',
    { query: { identifier: like(/^\d{11}$/, '11 digits') } },
    ({ me, query: { identifier } }) => {
      if (identifier === SILENT_TAX_ID) throw refuse(408, 'The tax agency did not answer');
      if (identifier === UNKNOWN_TAX_ID) throw refuse(404, 'The tax agency does not know this number');
      // The name is trimmed because either half may be empty. The document number is the tax id
      // without its first two digits and its last: 20123456789 gives 12345678.
      return {
        RazonSocial: `${me.lastName} ${me.firstName}`.trim().toUpperCase(),
        TipoDoc: 'DNI',
        NroDoc: identifier.slice(2, 10),
        Domicilio: 'AV CORRIENTES 1234',
        CiudadNombre: 'CIUDAD AUTONOMA BUENOS AIRES',
      };
    },
  ),
  member(
    'PATCH /users/{user}/person/identifier',
    { body: { identifier: like(/^\d{2}-\d{7,8}-\d$/, 'like "20-12345678-9"') } },
    ({ me, market, body }) => {
      // Must come before the assignment, so that a number already taken is refused while the old
      // one is still in place.
      mustBeFree(market, 'personId', body.identifier, me);
      me.personId = body.identifier;
    },
  ),
];
