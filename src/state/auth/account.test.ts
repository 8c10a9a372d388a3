/*
 * Checks how the account requests change the `auth` state when the server refuses, fails or sends
 * nothing. `member` signs a user in and then fixes one answer for her requests; each test
 * dispatches a creator from `accountCreators` and looks at its last action or at the store.
 */
import { waitFor } from '@testing-library/react-native';
import { setImmediate } from 'node:timers/promises';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import * as account from './accountCreators';

const sandbox = withSandbox();

/** Signs in a member. From then on the server sends this response to all requests about her. */
async function member(status: number, body: unknown) {
  const store = configureStore();
  // Signing in comes first, while the sandbox still gives its usual answers. With the fixed answer
  // in place already, the sign-in could meet a 401 or an empty body.
  await signIn(store, sandbox);
  await sandbox.answer('/api/es_ar/users/*', { status, body });
  return store;
}

test.each<[string, number, unknown, string | null]>([
  ['her account was closed', 200, { roles: ['ROLE_DISABLED'] }, 'expired'],
  ['her sign-in no longer counts', 401, {}, 'expired'],
  ['the server fails', 500, {}, null],
  ['the answer is empty', 200, null, null],
])(
  'when her numbers are loaded and %s, the user signs in again only if she has to',
  async (...[, status, body, then]) => {
    const store = await member(status, body);
    // Taken after the sign-in, so that the comparison at the end shows that `signInAgain` is the
    // only field that may differ.
    const before = store.getState().auth;
    void store.dispatch(account.callStatsPrivate());
    // The dispatch isn't awaited, so the test waits until the sandbox has logged the answer to the
    // latest request for `/stats`.
    await waitFor(async () => expect((await sandbox.requests('/stats')).at(-1)?.status).toBe(status));
    // The logged answer has yet to pass through the client and the store. Without this pause the
    // state could be compared too early, and the rows that expect null would pass without proving
    // anything.
    await setImmediate();
    expect(store.getState().auth).toEqual({ ...before, signInAgain: then });
  },
);

test('an empty response does not change the user’s record', async () => {
  const store = await member(200, null);
  // `userDetails` requires an `id`, so an empty body makes the request fail although its status is
  // 200.
  expect(await store.dispatch(account.userDetails())).toMatchObject({ type: 'USER_DETAILS_ERRORED' });
  expect(store.getState().auth.userDetails).toEqual({});
});

test.each([200, 204])(
  'a response with status %s and no body means that the seller has no payout account',
  async (status) => {
    // Null passes through `slots` as null and becomes `{}` in the action, so the state still holds
    // an object whose fields can be read.
    const store = await member(status, null);
    const last = await store.dispatch(account.getPayoutMethods());
    expect(last.type).toBe('GET_PAYMENT_METHODS_SUCCESSFUL');
    expect(store.getState().auth.paymentMethods.paymentAccountBank).toBeUndefined();
  },
);

// The error is the first entry of an `exception` list, or the `data` of an `exception` object;
// failing both, as with an empty list, it is the whole body. The 201 is refused because only 200
// and 204 are accepted, and it yields no error.
test.each<[number, unknown, unknown]>([
  [400, { error: { exception: ['A', 'B'] } }, 'A'],
  [400, { error: { exception: { data: 'D' } } }, 'D'],
  [400, { message: 'M' }, { message: 'M' }],
  [400, { error: { exception: [] } }, { error: { exception: [] } }],
  [201, { message: 'M' }, undefined],
])('the failure of a payout account refused with %s %j has the right error', async (status, body, error) => {
  const store = await member(status, body);
  const last = await store.dispatch(account.savePayoutMethod({}));
  expect(last).toMatchObject({ type: 'SET_PAYMENT_METHOD_ERRORED', error });
});
