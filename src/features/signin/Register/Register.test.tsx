/*
 * Checks which ways of registering the page offers, and what each of them passes on to the form
 * 'CreateAccount'. The sign-in of Apple and Google is replaced by spies, so each test decides what
 * they answer. The helper `choices` checks the buttons, and `form` waits for the form and returns
 * its params. The tests also look at the tracked event and, for Apple, at the name that is kept in
 * the store.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { apple } from '~/platform/apple';
import { google } from '~/platform/google';
import { track } from '~/platform/track';
import { press, withScreen } from '~/testing/app';

const { sandbox, store, open } = withScreen('Register');

// The spies sit on objects that the tests share, so they are removed after each one, or an answer
// would leak into the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Waits for the last button named, then compares the whole list in order. A missing button fails
 * the test, and so does one too many.
 */
const choices = async (...names: string[]) => {
  await screen.findByRole('button', { name: names.at(-1) });
  const shown = screen.getAllByRole('button', { name: /^con / });
  expect(shown.map(({ props }) => props.accessibilityLabel as string)).toEqual(names);
};
/** The params with which the form was opened. */
const form = async () => {
  await waitFor(() => expect(currentRoute()?.name).toBe('CreateAccount'));
  return currentRoute()?.params;
};

test('while the server has switched off Apple and Google, there is only the e-mail', async () => {
  await sandbox.control('PATCH', '/heartbeat', { social_login: false });
  // Apple counts as supported here, so its button can be absent only because of the server's
  // switch.
  jest.spyOn(apple, 'isSupported').mockResolvedValue(true);
  await open();
  await choices('con Mail');
  await press('con Mail');
  // By e-mail nothing is known of her yet, so the form opens without params.
  expect(await form()).toBeUndefined();
});

test('Google fills the form, unless she cancels', async () => {
  const person = { id: '1', name: 'Ana Sol', givenName: 'Ana', familyName: 'Sol', email: 'ana@zof.test' };
  // Only the first call is rejected. The second press below gets a person, which shows that the
  // page can still be used after she has cancelled.
  const signIn = jest.spyOn(google, 'signIn').mockRejectedValueOnce(new Error('cancelled'));
  const log = jest.spyOn(console, 'log').mockImplementation();
  const event = jest.spyOn(track, 'event');
  await open();
  await choices('con Mail', 'con Google');
  await press('con Google');
  expect(log).toHaveBeenCalledWith('Google login fail with error: ', new Error('cancelled'));

  signIn.mockResolvedValueOnce({ idToken: 'token', user: person });
  await press('con Google');
  expect(await form()).toEqual({ user: { first_name: 'Ana', last_name: 'Sol', email: 'ana@zof.test' } });
  expect(event).toHaveBeenCalledWith('registration_start', {
    screen_name: 'CreateAccount',
    method: 'Google',
  });
});

/**
 * The middle part of the token is JSON in base64url, as in a JWT, and carries the e-mail address.
 * The other two parts are mere filler.
 */
const claims = Buffer.from(JSON.stringify({ email: 'ana@zof.test' })).toString('base64url');
const token = `head.${claims}.signature`;
const unknown = { identityToken: token, user: 'a1', email: null, givenName: null, familyName: null };

test.each([
  [
    'the first answer',
    { ...unknown, email: 'x1@apple.test', givenName: 'Ana', familyName: 'Sol' },
    { first_name: 'Ana', last_name: 'Sol', email: 'x1@apple.test' },
    { firstName: 'Ana', lastName: 'Sol' },
  ],
  [
    'an answer without a surname',
    { ...unknown, email: 'x1@apple.test', givenName: 'Ana' },
    { first_name: 'Ana', last_name: null, email: 'x1@apple.test' },
    {},
  ],
  ['a later answer', unknown, { email: 'ana@zof.test' }, {}],
])('%s of Apple fills the form', async (_, answer, user, kept) => {
  const event = jest.spyOn(track, 'event');
  jest.spyOn(apple, 'isSupported').mockResolvedValue(true);
  // The first answer has no identity token, so the first press must leave her on 'Register'. The
  // second press gets the answer under test.
  jest
    .spyOn(apple, 'signIn')
    .mockResolvedValueOnce({ ...unknown, identityToken: null })
    .mockResolvedValueOnce(answer);
  await open();
  await choices('con Mail', 'con Apple', 'con Google');
  await press('con Apple');
  expect(currentRoute()?.name).toBe('Register');

  await press('con Apple');
  expect(await form()).toEqual({ user, appleToken: token });
  expect(store.getState().auth.appleData).toEqual(kept);
  expect(event).toHaveBeenCalledWith('registration_start', { screen_name: 'Register', method: 'Apple' });
});
