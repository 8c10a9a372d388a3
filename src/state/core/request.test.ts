/*
 * Runs requests against a sandbox that plays the server, and checks how they end. `start` makes a
 * store and a `run` that dispatches one request; `force` settles the answer for user 1 and is
 * awaited before the request is sent. The tests then compare the resolved action, the `auth` part
 * of the store and the requests that the sandbox received. Some of them sign in another user while
 * a request is under way, so there the order of the dispatches matters.
 */
import { address } from '~/base/address';
import { modalErrors } from '~/base/errorTexts';
import { withSandbox } from '~/testing/sandbox';
import * as auth from '../auth/signInFamilies';
import { configureStore } from '../store';
import { ApiClient } from './client';
import { watchFailures } from './failure';
import { action, family } from './family';
import { record } from './body';
import { formData } from './form';
import { member } from './member';
import { ask as send, DROPPED, isRefused } from './ask';
import { creator, withDialog } from './request';

const sandbox = withSandbox();
const ask = family<{ id: number }, { status?: number }>()(
  'APP::ASK_REQUESTED',
  'APP::ASK_SUCCESSFULL',
  'APP::ASK_ERRORED',
);
const taken = action()('APP::ASK_TAKEN');
/**
 * The status is in the action twice: `errored` copies it as a field, and the request adds it in
 * `meta`. `unsure` and `told` are left out, because `toEqual` takes an undefined property for an
 * absent one.
 */
const failed = (status?: number) => ({ type: 'APP::ASK_ERRORED', status, meta: { status, message: null } });

/**
 * The number of the user decides whose response it is, so two users can share a username here.
 */
const signedIn = (token: string, user = 1) => auth.loginPin.done({ token, user, username: 'ana', roles: [] });

function start(id: string | number = 1) {
  // `configureStore` also connects the session functions to this store, so requests that are sent
  // without `run` use its token too.
  const store = configureStore();
  // `more` is spread last, so a test can replace these steps, `call` included, or add others.
  const run = (more = {}) =>
    store.dispatch(
      creator(ask, () => ({
        call: () => member.get<{ id: number }>(address`/users/${id}`),
        expect: 200,
        done: (body) => ({ id: record(body, 'id').id }),
        errored: ({ status }) => ({ status }),
        ...more,
      }))(),
    );
  return { store, run };
}
const force = (answer: object) => sandbox.answer('/api/es_ar/users/1', answer);

// `expect` is exactly 200, so 201 fails although it is a good status. With 409 the step `instead`
// supplies the action: `taken` has no fields of its own, so it gets nothing but `meta`.
test.each([
  ['the expected status', { status: 200, body: { id: 7 } }, { type: 'APP::ASK_SUCCESSFULL', id: 7 }],
  ['another good status', { status: 201, body: { id: 7 } }, failed(201)],
  ['a refusal', { status: 500, body: {} }, failed(500)],
  [
    'a refusal with an action of its own',
    { status: 409, body: {} },
    { type: 'APP::ASK_TAKEN', meta: { status: 409, message: null } },
  ],
  ['a body of the wrong kind', { status: 200, body: null }, failed(200)],
  ['a page of text', { status: 200, body: 'Hola' }, failed(200)],
  ['a record without a needed field', { status: 200, body: { id: null } }, failed(200)],
  ['a cut connection', { status: 'cut' }, failed()],
])('a request resolves to its last action after %s', async (_, answer, last) => {
  await force(answer);
  expect(await start().run({ instead: { 409: taken } })).toEqual(last);
});

// In these rows a failure is a refusal if its body gives a reason and the status is below 500: 409
// with a message is one, 500 with the same message isn't.
test.each([
  ['a message', 409, { message: 'sold' }, true],
  ['a record `error`', 422, { error: { exception: [{ message: 'sold' }] } }, true],
  ['an empty `error`', 422, { error: null }, false],
  ['the page of a proxy', 404, '<h1>Not found</h1>', false],
  ['a message of a broken server', 500, { message: 'sold' }, false],
])('a failure with %s and status %d', async (_, status, body, refused) => {
  await force({ status, body });
  expect(isRefused(await start().run())).toBe(refused);
});

test('a request whose id would change the path is not sent', async () => {
  // `..` would lead to the parent path. The failure has no status, because nothing was sent.
  expect(await start('..').run()).toEqual(failed());
  expect(await sandbox.requests()).toEqual([]);
});

/**
 * Without a token the failure names no user, so the response alone can't show whose it is.
 * `personal` makes the request compare the user noted before it was sent.
 */
const withoutToken = { personal: true, call: () => ApiClient.get('/users/1') };
test.each([
  [200, {}],
  [401, {}],
  [200, withoutToken],
  [500, withoutToken],
])('a response with status %s is ignored if another user has signed in meanwhile', async (status, more) => {
  const { store, run } = start();
  store.dispatch(signedIn('hers'));
  // The delay holds the response back until the second user has signed in.
  await force({ status, body: { id: 7 }, delay: 50 });
  const waiting = run(more);
  store.dispatch(signedIn('next', 2));
  expect(await waiting).toBe(DROPPED);
  expect(store.getState().auth.token).toBe('next');
});

test('a failure that the app already tells the user of opens no error dialog, and the caller knows who tells', async () => {
  const { store, run } = start();
  await force({ status: 503, body: {} });
  expect((await run()).meta).toMatchObject({ told: undefined });
  // This watcher answers that it tells the user, so the dialog stays closed. After `stop` the same
  // failure opens it. `told` is true both times; only `withError` shows who told her.
  const stop = watchFailures(() => true);
  expect((await run({ dialog: true })).meta).toMatchObject({ told: true });
  expect(store.getState().auth.withError).toBe(false);
  stop();
  expect((await run({ dialog: true })).meta).toMatchObject({ told: true });
  expect(store.getState().auth.withError).toBe(true);
});

describe('when the server has ended the session of a member', () => {
  const enter = (token: string, user = 1) =>
    auth.login.done({
      ...{ token, user, username: 'ana', firstname: '', surname: '', roles: [] },
      ...{ emailVerified: true, phoneVerified: true },
    });
  /** Her requests are refused so many times, and each time she signs in again. */
  async function begin(times: number, more = {}) {
    const { store, run } = start();
    store.dispatch(enter('1'));
    // The sandbox gives these refusals first and then the good answer below.
    await sandbox.answer('/api/es_ar/users/1', { status: 401, times });
    await sandbox.answer('/api/es_ar/users/1', { status: 200, body: { id: 7 } });
    // Plays the member: she signs in with the next token, "2" after "1", and then closes the
    // sign-in. The waiting request goes on only once `signInAgain` is empty. The microtask keeps
    // the dispatch out of the running notification.
    const stop = store.subscribe(() => {
      const { signInAgain, token } = store.getState().auth;
      if (signInAgain === 'expired') queueMicrotask(() => store.dispatch(enter(String(Number(token) + 1))));
      if (signInAgain === 'renewed') queueMicrotask(() => store.dispatch(auth.signInClosed()));
    });
    const last = await run(more);
    stop();
    const tokens = (await sandbox.requests()).map(({ headers }) => headers.authorization);
    return { last, tokens };
  }

  test('a request is sent again once she has signed in', async () => {
    const { last, tokens } = await begin(1);
    expect(last).toMatchObject({ id: 7 });
    expect(tokens).toEqual(['Bearer 1', 'Bearer 2']);
  });
  test('a request that is always refused doesn’t ask her to sign in for ever', async () => {
    const { last, tokens } = await begin(9);
    expect(last).toMatchObject({ meta: { status: 401, told: true } });
    // Nine refusals are ready, but the request gives up after the second.
    expect(tokens).toHaveLength(2);
  });
  test('what takes her money isn’t sent again by itself', async () => {
    // With `signIn` the request isn't repeated after a 401, although a new token is there.
    const call = () => member.get('/users/1', { signIn: '1' });
    const { last, tokens } = await begin(1, { call });
    expect(last).toMatchObject({ meta: { status: 401, told: true } });
    expect(tokens).toEqual(['Bearer 1']);
  });
  test('a request that waits is dropped if somebody else signs in', async () => {
    const { store, run } = start();
    store.dispatch(enter('hers'));
    // The session ends before the request starts, so it waits for the sign-in and nothing has been
    // sent yet.
    store.dispatch(auth.sessionEnded({ why: 'expired' }));
    const waiting = run();
    store.dispatch(auth.logoutRequested());
    store.dispatch(enter('next', 2));
    expect(await waiting).toBe(DROPPED);
    expect(await sandbox.requests()).toEqual([]);
  });
});

// `refusals` needs a status of 300 or more: 400 opens the dialog, while 200 with an unreadable
// body and a cut connection, which counts as 0, don't. An action from `instead` or a missing place
// keeps it closed even with `dialog: true`.
test.each([
  [
    'a good status that was not expected',
    { status: 201, body: { message: 'Product is not live' } },
    {},
    true,
  ],
  ['a good status without a body, with "refusals"', { status: 200, body: '' }, { dialog: 'refusals' }, false],
  ['no response, with "refusals"', { status: 'cut' }, { dialog: 'refusals' }, false],
  ['a refusal, with "refusals"', { status: 400 }, { dialog: 'refusals' }, true],
  ['a status with an action of its own', { status: 409, body: {} }, { instead: { 409: taken } }, false],
  [
    'a response that the store has no place for',
    { status: 200, body: { id: 7 } },
    { hasPlace: () => false },
    false,
  ],
])('whether the error dialog opens after %s', async (_, answer, more, withError) => {
  const { store, run } = start();
  await force(answer);
  await run({ dialog: true, ...more });
  // The dialog has the general text, also for the 201 whose body brings a message.
  expect(store.getState().auth).toMatchObject({ withError, error: withError ? modalErrors() : null });
});

test.each([
  ['a refusal', { status: 400 }, true],
  ['no response', { status: 'cut' }, false],
])('whether the error dialog opens for a request without actions after %s', async (_, answer, opens) => {
  const { store } = start();
  await force(answer);
  // `send` is the function `ask` under another name, as `ask` is the family here.
  const last = await store.dispatch(withDialog(() => send(() => member.get('/users/1'))));
  expect([!!last.meta!.told, store.getState().auth.withError]).toEqual([opens, opens]);
});

test('a request has the headers of the app, and its failure contains nothing of the request but its user', async () => {
  await force({ status: 400, body: { message: 'no' } });
  // The rejection is caught as a value, so that `toEqual` can show that the failure holds no
  // further fields.
  const failure = await member.get('/users/1').catch((error: unknown) => error);
  expect(failure).toEqual({ status: 400, data: { message: 'no' }, user: null });
  const [request] = await sandbox.requests();
  expect(request!.headers).toMatchObject({
    'x-zof-agent': 'APP',
    'x-zof-app-version': expect.stringMatching(/^\d+\.\d+/),
  });
  expect(request!.headers).not.toHaveProperty('x-device');
});

test('an upload has the token of the user who began it, although another one signs in while its files are read', async () => {
  const { store } = start();
  store.dispatch(signedIn('hers'));
  await force({ status: 200, body: {} });
  // Not awaited: the next user signs in while the form is still being prepared, and the token must
  // have been taken before that.
  const sent = member.post('/users/1', formData([['comment', 'Hola']]));
  store.dispatch(signedIn('next', 2));
  expect(await sent).toMatchObject({ user: 1 });
  expect((await sandbox.requests())[0]!.headers.authorization).toBe('Bearer hers');
});
