/*
 * Checks the path, the query encoding and the authorization header of a few requests that the user
 * service sends. The sandbox records them, and the first one is compared with the expected part.
 */
import { withSandbox } from '~/testing/sandbox';
import { initialAuth } from '../auth/state';
import { session } from '../core/session';
import { userService as users } from './service';

const sandbox = withSandbox();

test.each<[string, () => Promise<unknown>, object]>([
  [
    'a cart without campaign',
    () => users.addProductCart(5),
    { path: '/users/1/shoppings/5/carts', body: {} },
  ],
  [
    'several sellers',
    () => users.getMultiCarriers([2, 3]),
    { path: '/users/shipping/carriers?user[]=2&user[]=3' },
  ],
  ['private tickets', () => users.getTickets(1), { path: '/users/1/tickets' }],
  ['a tax id', () => users.getBillingInfo('2 3'), { path: '/user/billing/info?identifier=2%203' }],
])('a request is sent with the user’s token: %s', async (_, call, sent) => {
  // The cart path starts with /users/1 because of `user: 1`.
  session.read = () => ({ ...initialAuth, token: 'hers', user: 1, isLoggedIn: true });
  // The response doesn't matter here: a failed call must still reach the comparison below.
  await call().catch(() => undefined);
  const [request] = await sandbox.requests();
  expect(request).toMatchObject({ ...sent, headers: { authorization: 'Bearer hers' } });
});
