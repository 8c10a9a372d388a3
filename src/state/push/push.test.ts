/*
 * Follows the push token through sign-ins, sign-outs and starts of the app, with a real store and
 * the sandbox as the server. The tests look at three places: the token in the store, the requests
 * that reached the server, and `window.recorded`, where the calls to the push service end up. The
 * owner of the token outlives a store, so a second store in one test acts as the next start of the
 * app.
 */
import { waitFor } from '@testing-library/react-native';
import { push } from '~/platform/push';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { appleLogin, googleLogin, login } from '../auth/signInCreators';
import * as auth from '../auth/signInFamilies';
import { configureStore } from '../store';
import { dropPushToken, requestPushPermissions, updatePushToken } from './creators';

const sandbox = withSandbox();
// Each test starts with no recorded calls and no stored owner of the token. An owner left by an
// earlier test would decide whether the token is given up.
beforeEach(() => {
  process.env.EXPO_PUBLIC_SANDBOX = '1';
  window.recorded = [];
  localStorage.clear();
  jest.spyOn(console, 'debug').mockImplementation();
});
afterEach(() => {
  delete process.env.EXPO_PUBLIC_SANDBOX;
  jest.restoreAllMocks();
});

async function signedIn() {
  const store = configureStore();
  return { store, token: await signIn(store, sandbox) };
}
/** The calls about push messages that reached the server. */
const calls = () => sandbox.requests('/pushes/');
/**
 * A call without data ends in "undefined", as in "push token given up undefined".
 */
const topics = () => window.recorded!.map(({ what, data }) => `${what} ${String(data)}`);

test('a member gets her own messages and those for everybody, until she signs out', async () => {
  const { store, token } = await signedIn();
  await store.dispatch(requestPushPermissions());
  expect(store.getState().auth.pushToken).toBe('browser');
  // Only the last two count, because the topics are set twice: once after the token is renewed and
  // again in `updatePushToken`.
  expect(topics().slice(-2)).toEqual(['subscribe APP_ALL', 'unsubscribe APP_ANONYMOUS']);

  // Not awaited before `logoutDone`: the thunk reads the sign-in token in its synchronous part,
  // and the DELETE must carry it although the store is signed out a moment later.
  const dropped = store.dispatch(dropPushToken());
  store.dispatch(auth.logoutDone());
  await dropped;
  expect(await calls()).toMatchObject([
    { method: 'POST', path: '/communication/pushes/browser/tokens', status: 204 },
    {
      method: 'DELETE',
      path: '/communication/pushes/browser/token',
      status: 204,
      headers: { authorization: `Bearer ${token}` },
    },
  ]);
});

test.each([
  ['a password', () => login('juli.paz', 'zofzof123')],
  ['Google', () => googleLogin('juli.paz@zof.test')],
  ['Apple', () => appleLogin('juli.paz@zof.test', '')],
])('a sign-in with %s brings her messages to this phone', async (_, signInBy) => {
  const store = configureStore();
  await store.dispatch(signInBy());
  // The registration may still be under way when the sign-in resolves, so the requests are polled.
  // The array has to match in length too: a second POST would fail the test.
  await waitFor(async () => expect(await calls()).toMatchObject([{ method: 'POST', status: 204 }]));
});

test('a phone that was started without network is forgotten at the sign-out all the same', async () => {
  const { store, token } = await signedIn();
  await store.dispatch(requestPushPermissions());
  // Cuts the registration only. The path of the DELETE ends in "/token", so the sign-out below
  // still gets through.
  await sandbox.answer('*/tokens', { status: 'cut' });
  await store.dispatch(requestPushPermissions());
  expect(store.getState().auth.pushToken).toBeNull();

  // With null in the store, `dropPushToken` has to wait for `push.token()`. By then `logoutDone`
  // has run, and the request still has the bearer token that was read before.
  const dropped = store.dispatch(dropPushToken());
  store.dispatch(auth.logoutDone());
  await dropped;
  expect((await calls()).at(-1)).toMatchObject({
    method: 'DELETE',
    path: '/communication/pushes/browser/token',
    status: 204,
    headers: { authorization: `Bearer ${token}` },
  });
});

test('who signed out without network gets no more messages once the phone is online again', async () => {
  const { store } = await signedIn();
  await store.dispatch(requestPushPermissions());
  // Fails once, at the sign-out. `renew` then returns before it stores `NOBODY`, and that is what
  // makes the next start try again. Later calls reach the real method.
  const giveUp = jest.spyOn(push, 'giveUpToken').mockRejectedValueOnce(new Error('no network'));
  await sandbox.answer('*/pushes/*', { status: 'cut' });
  const dropped = store.dispatch(dropPushToken());
  store.dispatch(auth.logoutRequested());
  store.dispatch(auth.logoutDone());
  await dropped;

  // A new store with the same storage: the app is started again, with nobody signed in.
  const later = configureStore();
  await later.dispatch(requestPushPermissions());
  expect(giveUp).toHaveBeenCalledTimes(2);
  expect(topics().slice(-3)).toEqual([
    'push token given up undefined',
    'subscribe APP_ALL',
    'subscribe APP_ANONYMOUS',
  ]);
  // The owner is `NOBODY` by now, so a further start leaves the token alone.
  await later.dispatch(requestPushPermissions());
  expect(giveUp).toHaveBeenCalledTimes(2);
});

test('who signs in right after somebody else gets a token of her own, once', async () => {
  const { store } = await signedIn();
  // As a phone does: it tells of a new token as soon as the old one is gone.
  let token = 1;
  jest.spyOn(push, 'token').mockImplementation(async () => `token${token}`);
  // The 50 ms leave time for the next sign-in while the old token is being given up. The new token
  // is reported before this promise resolves, so that `updatePushToken` has to queue behind the
  // running renewal.
  const giveUp = jest.spyOn(push, 'giveUpToken').mockImplementation(async () => {
    await new Promise((over) => setTimeout(over, 50));
    token++;
    void store.dispatch(updatePushToken(`token${token}`));
  });
  await store.dispatch(requestPushPermissions());
  // Forgets the call made for the first member but keeps the implementation.
  giveUp.mockClear();

  const leave = () => {
    const dropped = store.dispatch(dropPushToken());
    store.dispatch(auth.logoutRequested());
    store.dispatch(auth.logoutDone());
    return dropped;
  };
  // Not awaited, so that the seller signs in while the sign-out is still at work.
  const dropped = leave();
  await signIn(store, sandbox, 'seller');
  await Promise.all([dropped, store.dispatch(requestPushPermissions())]);
  // The renewal for the sign-out stores `NOBODY`, and from there the seller becomes the owner
  // without giving up the token again.
  expect(giveUp).toHaveBeenCalledTimes(1);
  expect(store.getState().auth.pushToken).toBe(`token${token}`);
  // The queue of renewals belongs to the module, not to a store, so this one ends before the next
  // test begins.
  await leave();
});

test('a guest only gets what is for guests', async () => {
  const store = configureStore();
  await store.dispatch(requestPushPermissions());
  // The phone doesn't know yet whose its token is, so it gives that up first.
  expect(topics()).toEqual(['push token given up undefined', 'subscribe APP_ALL', 'subscribe APP_ANONYMOUS']);
  // Returns at once for a guest: no renewal, no further topics and no request.
  await store.dispatch(updatePushToken('new'));
  expect(store.getState().auth.pushToken).toBeNull();
  expect(topics()).toHaveLength(3);
  expect(await calls()).toEqual([]);
});

test('a token that the server refused counts as none', async () => {
  const { store } = await signedIn();
  await store.dispatch(updatePushToken('first'));
  await sandbox.answer('*/pushes/*', { status: 500 });
  await store.dispatch(updatePushToken('second'));
  // Null, not the token of the first call, so that a sign-out asks the push service for the
  // present one.
  expect(store.getState().auth.pushToken).toBeNull();
});

// The columns are the answer to the question, the token of the phone and the number of
// registrations. A refusal still counts as asked; a rejection makes `askToShow` false, so the
// token isn't even read; an empty token is not sent.
test.each([
  ['refuses to see messages is registered all the same', async () => false, 'browser', 1],
  ['cannot be asked is not registered', () => Promise.reject(new Error('no window')), 'browser', 0],
  ['has no token yet is not registered', async () => true, '', 0],
])('a member who %s', async (_, askPermission, token, registered) => {
  const { store } = await signedIn();
  jest.spyOn(push, 'permitted').mockResolvedValue(false);
  jest.spyOn(push, 'askPermission').mockImplementation(askPermission);
  jest.spyOn(push, 'token').mockResolvedValue(token);
  await store.dispatch(requestPushPermissions());
  expect(await calls()).toHaveLength(registered);
});
