/*
 * Builds a table of account changes and hands it to `testDeeds` together with one shared server.
 * Each entry names who acts, the HTTP call that belongs to the change, and a `prepare` step that
 * does the groundwork and returns a function that dispatches the change itself. Changes confirmed
 * with a PIN come from `byPin`, direct ones mostly from `change`, and entries that differ spread a
 * helper's result and override parts of it.
 */
import { pinRequest, type PinValidationRequest } from '~/navigation/pinValidation';
import { testDeeds, type DeedCase } from '~/testing/deeds';
import { withServer } from '~/testing/server';
import {
  editPayoutMethod,
  setDisabledUser,
  setHolidays,
  savePayoutMethod,
  setSellingAddress,
  userInfo,
} from '../auth/accountCreators';
import { accountNow } from '../auth/now';
import {
  cancelRegistration,
  phoneRegister,
  register,
  resetPassword,
  verifyPin,
} from '../auth/signInCreators';
import type { Request } from '../core/request';
import { createWithdrawal } from '../myAccount/creators';
import { updatePersonId } from '../users/creators';

const server = withServer();
const { store, lastPin } = server;
const { dispatch } = store;

/** A change that the server makes when the user enters the PIN. */
const byPin = (as: string, ask: () => Promise<unknown>, request: PinValidationRequest): DeedCase => ({
  as,
  call: { method: 'POST', path: '/users/*/pins' },
  // The order matters: asking comes first, so that `lastPin` has a PIN to read for this change.
  // Only the verification is left to the returned function, which is why `call` names the pins
  // path and not the path of the asking request.
  prepare: async () => {
    await ask();
    const pin = await lastPin();
    return () => dispatch(verifyPin(pin, request));
  },
});
/** A change of the account. */
const change = (request: () => Request, path = '/users/*', as = 'seller'): DeedCase => ({
  as,
  call: { method: path === '/users/*' ? 'PATCH' : 'POST', path },
  prepare: async () => () => dispatch(request()),
});
const login = { method: 'POST', path: '/authentication/login' };
const phone = '+5491144445555';
/**
 * The PIN entry uses this same object for the asking and for the verification, so both carry equal
 * account data.
 */
const bank = {
  personId: '27-30123456-4',
  name: 'Ana Paz',
  bank: 'Banco Cuyano',
  accountNumber: '0000003100030555111409',
};
const registration = {
  username: 'ana.roca',
  password: 'clave1234',
  email: 'ana.roca@zof.test',
  firstName: 'Ana',
  lastName: 'Roca',
  gender: 'female',
  showroomRequest: false,
  network: '',
  showroomWeb: '',
};

// Keys after a spread win over the helper's. Passing `undefined` as the path keeps the default
// while still choosing another person.
testDeeds(server, {
  'a withdrawal': byPin(
    'seller-300',
    () => createWithdrawal('300'),
    pinRequest.action('retiro', null, { withdrawalAmount: '300' }),
  ),
  'a payout account': byPin(
    'payout-alias',
    () => dispatch(editPayoutMethod(bank)),
    pinRequest.action('medio de cobro', null, { account: { paymentAccountBank: bank } }),
  ),
  'a new phone': byPin(
    'seller',
    () => dispatch(phoneRegister(phone)),
    pinRequest.newContact({ phone }, { edit: true }),
  ),
  'a new password': {
    ...byPin(
      'seller',
      () => dispatch(resetPassword('nueva1234', true)),
      pinRequest.action('contraseña', null),
    ),
    look: login,
    // After a success the app forgets the new password, so it can't find out a second time whether it is
    // valid.
    repeats: true,
  },
  'a password that replaces a forgotten one': {
    ...change(() => resetPassword('nueva1234'), '/users/*/password'),
    call: { method: 'PATCH', path: '/users/*/password' },
    look: login,
  },
  'a payout account while publishing': change(() => savePayoutMethod({ paymentAccountBank: bank })),
  'her name': change(() => userInfo({ firstName: 'Ana', lastName: 'Paz' })),
  'her birth date': change(() => userInfo({ birthDate: '1990-05-11T00:00:00.000Z', gender: 'dont_tell' })),
  'her selling address': {
    ...change(() => userInfo({})),
    // Replaces the helper's `prepare`, so the empty `userInfo` is never requested. The seller
    // needs a saved address, or the destructuring throws before the change is sent.
    prepare: async () => {
      const { selling_address: saved, shipping_carrier } = await dispatch(accountNow());
      const { region, postal_code: postalCode } = saved!;
      const sellingAddress = {
        postalCode,
        region: region.id,
        street: 'Honduras',
        number: '4400',
        additional: '',
      };
      // Takes the last carrier, so ids 3 and 7 would give `['7']`; an empty list would throw here.
      const shippingCarrier = [String(shipping_carrier.at(-1)!.id)];
      return () => dispatch(setSellingAddress({ sellingAddress, shippingCarrier }));
    },
  },
  'her tax id': {
    ...change(() => updatePersonId('27-30123456-4'), undefined, 'newcomer'),
    call: { method: 'PATCH', path: '/users/*/person/identifier' },
  },
  'the closet pauses': change(setHolidays, '/users/*/vacations/enables'),
  'the account is closed': change(setDisabledUser, '/users/*/disables', 'newcomer'),
  'a registration': {
    ...change(() => register(registration), '/authentication/registers'),
    look: login,
  },
  'a registration is given up': {
    as: 'buyer',
    call: { method: 'POST', path: '/authentication/cancels' },
    // Registers first so that there is a registration to cancel under the same username.
    prepare: async () => {
      await dispatch(register(registration));
      return () => dispatch(cancelRegistration(registration.username));
    },
    look: { method: 'POST', path: '/authentication/identifiers/exists' },
    // Afterwards there is no account that could send it again.
    repeats: true,
  },
});
