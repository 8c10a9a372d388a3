/*
 * Tests the form's rules as plain functions, without a page or a server. Each test starts from a
 * complete person or from the result of `prefill`, changes a few values, and reads the returned
 * form's errors, hidden fields or next field.
 */
import { answered, check, checkAll, EMPTY, firstWrong, nextField, type Form, type Values } from './form';
import { prefill } from './prefill';

/**
 * 29 February exists in 1992 but not in 1991, which a row below relies on.
 */
const person: Values = {
  ...EMPTY,
  firstName: 'Ana María',
  surName: 'Ríos',
  birthDate: '29/02/1992',
  gender: 'female',
  email: 'ana@zof.com.ar',
  userName: 'ana.rios',
  password: 'ropa2027',
  repeatPassword: 'ropa2027',
};
/**
 * `errors` starts empty, meaning that no field has been checked yet, not that all are right.
 */
const form = (values: Partial<Values> = {}, showroom = false): Form => ({
  values: { ...person, ...values },
  errors: {},
  free: {},
  hidden: [],
  showroom,
});

test.each<[string, Partial<Values>, string | undefined]>([
  ['is complete', {}, undefined],
  ['has a name of one letter', { surName: 'R' }, 'surName'],
  ['has a day that its year lacks', { birthDate: '29/02/1991' }, 'birthDate'],
  ['has a day to come', { birthDate: '01/01/2099' }, 'birthDate'],
  ['has no gender', { gender: '' }, 'gender'],
  ['has the nickname as its password', { userName: 'ropa2027' }, 'password'],
  ['has the name in the e-mail as its password', { email: 'ropa2027@zof.com.ar' }, 'password'],
  ['repeats another password', { repeatPassword: 'ropa2028' }, 'repeatPassword'],
])('a form that %s', (_, values, wrong) => {
  // A field without a result counts as wrong here, so an unchecked form stops at its first field
  // even if the texts are right.
  expect(firstWrong(form(values))).toBe('firstName');
  expect(firstWrong(checkAll(form(values)))).toBe(wrong);
});

test('a brand has neither birth date nor gender', () => {
  expect(firstWrong(checkAll(form({ birthDate: '', gender: '' }, true)))).toBeUndefined();
});

test('checking a field also checks the one that depends on it', () => {
  expect(check(form(), 'email').errors).toEqual({ email: false, password: false });
  // An empty password isn't checked along with the e-mail, so a field that the user hasn't reached
  // yet isn't marked.
  expect(check(form({ password: '' }), 'email').errors).toEqual({ email: false });
  expect(check(form({ password: 'ropa2028' }), 'password').errors).toEqual({
    password: false,
    repeatPassword: true,
  });
  // The error lands on the password, since there is nothing to compare the repetition with.
  expect(check(form({ password: '' }), 'repeatPassword').errors).toEqual({ password: true });
});

test('fields that Apple has filled in are hidden, and shown again if the server refuses them', () => {
  const user = { first_name: 'Ana', last_name: null, email: 'ana@zof.com.ar' };
  // Apple's "Ana" wins over the stored "Anita", while the missing last name is taken from the
  // stored "Ríos".
  const filled = prefill({ user, appleToken: 'token' }, { firstName: 'Anita', lastName: 'Ríos' }, false);
  expect(filled.values).toMatchObject({ firstName: 'Ana', surName: 'Ríos' });
  // The made-up password has 14 hexadecimal digits, with at least one letter and one number among
  // them.
  expect(filled.values.password).toMatch(/^(?=.*[a-f])(?=.*\d)[a-f\d]{14}$/);
  expect(filled.values.repeatPassword).toBe(filled.values.password);
  expect(filled.hidden).toEqual(['firstName', 'surName', 'email', 'password', 'repeatPassword']);
  // The passwords are hidden and the last two fields belong to brands, so nothing follows the
  // nickname.
  expect(nextField(filled, 'userName')).toBeUndefined();
  // The refused e-mail leaves `hidden`. From the first name, the focus skips the hidden last name
  // and stops there.
  expect(nextField(answered(filled, 'email', 'taken'), 'firstName')).toBe('email');

  expect(prefill({ user: {}, appleToken: 'token' }, {}, false).hidden).toEqual([
    'password',
    'repeatPassword',
  ]);
  // The names that Apple once sent aren't used for a registration without Apple.
  expect(prefill({ user }, { lastName: 'Ríos' }, false)).toMatchObject({
    values: { surName: '', password: '' },
    errors: { firstName: false, surName: true },
    hidden: [],
  });
});
