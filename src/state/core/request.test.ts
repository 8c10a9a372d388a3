import type { Action } from '@reduxjs/toolkit';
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
import { ask as send, DROPPED } from './ask';
import { creator, withDialog } from './request';
import { session } from './session';

const sandbox = withSandbox();
const ask = family<{ id: number }, { status?: number }>()(
  'APP::ASK_REQUESTED',
  'APP::ASK_SUCCESSFULL',
  'APP::ASK_ERRORED',
);
const taken = action()('APP::ASK_TAKEN');
const failed = (status?: number) => ({ type: 'APP::ASK_ERRORED', status, meta: { status, message: null } });

const signedIn = (token: string) => auth.loginPin.done({ token, user: 1, username: 'ana', roles: [] });

function start(id: string | number = 1) {
  const store = configureStore();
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

test('a request whose id would change the path is not sent', async () => {
  expect(await start('..').run()).toEqual(failed());
  expect(await sandbox.requests()).toEqual([]);
});

const withoutToken = { personal: true, call: () => ApiClient.get('/users/1') };
test.each([
  [200, {}],
  [401, {}],
  [200, withoutToken],
  [500, withoutToken],
])('a response with status %s is ignored if another user has signed in meanwhile', async (status, more) => {
  const { store, run } = start();
  store.dispatch(signedIn('hers'));
  await force({ status, body: { id: 7 }, delay: 50 });
  const waiting = run({ signOut: 'first', ...more });
  store.dispatch(signedIn('next'));
  expect(await waiting).toBe(DROPPED);
  expect(store.getState().auth.token).toBe('next');
});

test('a failure that the app already tells the user of opens no error dialog, and the caller knows who tells', async () => {
  const { store, run } = start();
  await force({ status: 503, body: {} });
  expect((await run()).meta).toMatchObject({ told: undefined });
  const stop = watchFailures(() => true);
  expect((await run({ dialog: true })).meta).toMatchObject({ told: true });
  expect(store.getState().auth.withError).toBe(false);
  stop();
  expect((await run({ dialog: true })).meta).toMatchObject({ told: true });
  expect(store.getState().auth.withError).toBe(true);
});

test('after a 401 the user is signed out first, and then the error dialog opens', async () => {
  const { store, run } = start();
  const seen: Action[] = [];
  session.end = () => () => void seen.push({ type: 'signed out' });
  await force({ status: 401, body: { message: 'Product is not live' } });
  const last = await run({ signOut: 'first', dialog: true });
  expect([...seen, last]).toMatchObject([{ type: 'signed out' }, { type: 'APP::ASK_ERRORED', status: 401 }]);
  expect(store.getState().auth).toMatchObject({ withError: true, error: 'El producto ya esta vendido' });
});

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
  expect(store.getState().auth).toMatchObject({ withError, error: withError ? modalErrors() : null });
});

test.each([
  ['a refusal', { status: 400 }, true],
  ['no response', { status: 'cut' }, false],
])('whether the error dialog opens for a request without actions after %s', async (_, answer, opens) => {
  const { store } = start();
  await force(answer);
  const last = await store.dispatch(withDialog(() => send(() => member.get('/users/1'))));
  expect([!!last.meta!.told, store.getState().auth.withError]).toEqual([opens, opens]);
});

test('a request has the headers of the app, and its failure contains nothing of the request but the token', async () => {
  await force({ status: 400, body: { message: 'no' } });
  const failure = await member.get('/users/1').catch((error: unknown) => error);
  expect(failure).toEqual({ status: 400, data: { message: 'no' }, token: 'null' });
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
  const sent = member.post('/users/1', formData([['comment', 'Hola']]));
  store.dispatch(signedIn('next'));
  expect(await sent).toMatchObject({ token: 'hers' });
});
