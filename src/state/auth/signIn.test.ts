/*
 * Runs the sign-in actions on a real store against a sandbox server, then checks both the state
 * and the requests that the server received. The tests cover the campaign that goes along with a
 * sign-in or a registration, closed accounts, aborted requests, refused Google accounts and PINs,
 * and the cancelling of a registration. Work that goes on after an action has resolved is awaited
 * with `waitFor` or `settle`.
 */
import { waitFor } from '@testing-library/react-native';
import { google } from '~/platform/google';
import { HELD, withSandbox } from '~/testing/sandbox';
import { configureStore } from '../store';
import { setUtmData } from './accountFamilies';
import { endSignIn } from './attempt';
import * as signIn from './signInCreators';

const sandbox = withSandbox();
const force = (path: string, answer: object) => sandbox.answer(`/api/es_ar/${path}`, answer);
/**
 * Compares the end of the path, so `/login` finds `authentication/login` but not
 * `authentication/logins/pins`. The result has one body per request, so its length also shows how
 * often the app has asked.
 */
const sent = async (path: string) => {
  const requests = await sandbox.requests();
  return requests.filter((request) => request.path.endsWith(path)).map(({ body }) => body);
};
/**
 * Gives late work 100 ms to happen. A check that something did not happen needs this pause, or it
 * would pass too early.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 100));

const source = { source: 'mail', medium: 'news', campaign: 'sol' };
const form = {
  username: 'nueva_1',
  password: 'ropa2027',
  email: 'nueva@correo.test',
  firstName: 'Nueva',
  lastName: 'Pérez',
  gender: 'female',
  showroomRequest: false,
  network: '',
  showroomWeb: '',
};

/** A guest whom a campaign has brought to the app some hours ago. The campaign expires after a week. */
function visitor(hoursAgo: number) {
  const store = configureStore();
  // `setUtmData` computes the expiry from the clock, so only the clock has to be moved back. The
  // real timers return before the store is used further, because requests and `waitFor` need them.
  jest.useFakeTimers({ now: Date.now() - hoursAgo * 3_600_000 });
  store.dispatch(setUtmData({ payload: source }));
  jest.useRealTimers();
  return store;
}

// A campaign lasts 168 hours. After 1 hour it has 167 left and is sent; after 200 it expired 32
// hours ago, so nothing is sent. In both cases the store forgets it.
test.each([
  [1, [source]],
  [200, []],
])('a campaign of %s hours ago goes with the next sign-in, once', async (hours, told) => {
  const store = visitor(hours);
  await store.dispatch(signIn.login('juli.paz', 'zofzof123'));
  expect(store.getState().auth).toMatchObject({ isLoggedIn: true, utmData: null });
  const asked = async () => [await sent('/utms'), await sent('/stats/private')];
  // The sign-in resolves before these requests have arrived, so the check is repeated.
  // `[undefined]` stands for exactly one request for the private numbers, without a body.
  await waitFor(async () => expect(await asked()).toEqual([told, [undefined]]), { timeout: 5000 });
});

test('a registration sends the campaign, which stays in the store if the registration is refused', async () => {
  const store = visitor(1);
  // This username belongs to an existing account, hence the 409. The second attempt uses a new
  // name and the same campaign.
  const refused = await store.dispatch(signIn.register({ ...form, username: 'juli.paz' }));
  expect(refused).toMatchObject({ meta: { status: 409 } });
  expect(store.getState().auth).toMatchObject({ token: null, utmData: source });
  await store.dispatch(signIn.register(form));
  expect(store.getState().auth).toMatchObject({
    username: 'nueva_1',
    tempEmail: form.email,
    isLoggedIn: false,
    utmData: null,
  });
  // Both attempts carry the campaign, which shows that the refusal didn't use it up.
  expect(await sent('/registers')).toMatchObject([{ utmCode: source }, { utmCode: source }]);
  await settle();
});

test('a closed account gets a token, but nothing is loaded for it', async () => {
  const store = configureStore();
  await store.dispatch(signIn.login('cleo.vera', 'zofzof123'));
  await settle();
  expect(store.getState().auth).toMatchObject({ isLoggedIn: false, signInPending: true });
  // An empty list proves something only after `settle`, since a request could still have been on
  // its way.
  expect(await sent('/stats/private')).toEqual([]);
});

test.each([
  ['failure', { status: 500 }],
  ['success', {}],
])('the late %s of an aborted sign-in changes nothing', async (_, answer) => {
  const store = configureStore();
  // Holds back only the first answer. With `times: 1` the second sign-in below is answered
  // normally, while the first waits for `sendLate`.
  await force('authentication/login', { ...answer, delay: HELD, times: 1 });
  const first = store.dispatch(signIn.login('popi.diaz', 'zofzof123'));
  // The request must have reached the server before it is aborted, otherwise no late answer would
  // exist to test.
  await waitFor(async () => expect(await sent('/login')).toHaveLength(1), { timeout: 5000 });
  endSignIn();
  await first;
  expect(store.getState().auth).toMatchObject({ loading: false, token: null });
  await store.dispatch(signIn.login('juli.paz', 'zofzof123'));
  // The held answer belongs to popi.diaz and arrives when juli.paz is already signed in, so it
  // must not replace her.
  await sandbox.sendLate();
  await settle();
  expect(store.getState().auth).toMatchObject({ username: 'juli.paz', isLoggedIn: true });
});

test.each([
  ['bea.luna@zof.test', 'GOOGLE_LOGIN_ERRORED_BLOCKED'],
  ['nadie@zof.test', 'GOOGLE_LOGIN_ERRORED'],
])('when %s is refused she can choose another Google account', async (token, type) => {
  const left = jest.spyOn(google, 'signOut');
  const store = configureStore();
  expect(await store.dispatch(signIn.googleLogin(token))).toMatchObject({ type });
  // Without signing out of Google, the account that was just refused could be chosen again without
  // asking her.
  expect(left).toHaveBeenCalledTimes(1);
  left.mockRestore();
});

test('an account without a way to get a PIN has no options, and a wrong PIN says so', async () => {
  const store = configureStore();
  await store.dispatch(signIn.pinLoginOptions('noe.saez'));
  expect(store.getState().auth.pinOptions).toEqual({});
  const refused = await store.dispatch(signIn.loginPin('juli.paz', '000000'));
  expect(refused).toMatchObject({ meta: { status: 400 } });
});

test('a registration that cannot be cancelled stays as it was', async () => {
  // Keeps the warning about the forced failure out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  const store = configureStore();
  await store.dispatch(signIn.register(form));
  await force('authentication/cancels', { status: 'cut' });
  await store.dispatch(signIn.cancelRegistration('nueva_1'));
  expect(store.getState().auth).toMatchObject({ username: 'nueva_1', tempEmail: form.email });
  // Removes the forced answer, so that the same call now succeeds and clears the user.
  await sandbox.answerAsUsual();
  await store.dispatch(signIn.cancelRegistration('nueva_1'));
  expect(store.getState().auth).toMatchObject({ username: null, user: null });
  await settle();
});
