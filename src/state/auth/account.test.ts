import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { session } from '../core/session';
import { configureStore } from '../store';
import * as account from './accountCreators';

const sandbox = withSandbox();

/** Signs in a member. From then on the server sends this response to all requests about her. */
async function member(status: number, body: unknown) {
  const store = configureStore();
  await signIn(store, sandbox);
  await sandbox.answer('/api/es_ar/users/*', { status, body });
  return store;
}

test.each<[string, number, unknown, number]>([
  ['her account was closed', 200, { roles: ['ROLE_DISABLED'] }, 1],
  ['her sign-in no longer counts', 401, {}, 1],
  ['the server fails', 500, {}, 0],
  ['the answer is empty', 200, null, 0],
])(
  'when her numbers are loaded and %s, the user is signed out only if she has to be',
  async (_, status, body, ended) => {
    const store = await member(status, body);
    const before = store.getState();
    const end = jest.fn();
    session.end = () => end;
    await store.dispatch(account.callStatsPrivate());
    expect(end).toHaveBeenCalledTimes(ended);
    expect(store.getState()).toEqual(before);
  },
);

test('an empty response does not change the user’s record', async () => {
  const store = await member(200, null);
  expect(await store.dispatch(account.userDetails())).toMatchObject({ type: 'USER_DETAILS_ERRORED' });
  expect(store.getState().auth.userDetails).toEqual({});
});

test.each([200, 204])(
  'a response with status %s and no body means that the seller has no payout account',
  async (status) => {
    const store = await member(status, null);
    const last = await store.dispatch(account.getPayoutMethods());
    expect(last.type).toBe('GET_PAYMENT_METHODS_SUCCESSFUL');
    expect(store.getState().auth.paymentMethods.paymentAccountBank).toBeUndefined();
  },
);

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
