/*
 * Runs the user creators and the slice against the sandbox server, and checks what ends up in the
 * store. Each test starts a new store, dispatches to it step by step and reads the state in
 * between. Some tests hold a response back with `HELD` and release it with `sendLate`, so that
 * responses arrive in another order than their requests were sent.
 */
import { attribution } from '~/platform/attribution';
import { bodyOf } from '~/testing/answers';
import { HELD, withSandbox } from '~/testing/sandbox';
import { accountOf, signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import * as cart from './cartCreators';
import * as users from './creators';
import * as f from './families';
import { userService } from './service';

const sandbox = withSandbox();

const idOf = async (key: string) => {
  const { username } = await accountOf(sandbox, key);
  return (await bodyOf(userService.getUserId(username))).id;
};
const ids = (list: { id: number }[] = []) => list.map(({ id }) => id);

function start() {
  const store = configureStore();
  // The state is a function because an action can put a new object in the store; one that was read
  // earlier would be out of date.
  return { store, state: () => store.getState().user };
}

describe('the cart', () => {
  async function withCart() {
    const { store, state } = start();
    await signIn(store, sandbox);
    const seller = await idOf('seller');
    const { items } = await bodyOf(userService.getProductsOfUser(`?user[]=${seller}&pageSize=2`));
    const [first, second] = ids(items) as [number, number];
    // Empties the cart first, because the tests compare it as a whole.
    await store.dispatch(cart.cleanShoppingCart({ toFavorites: false }));
    return { store, state, first, second };
  }

  test('has the product that was added last, and all products that the server has', async () => {
    const { store, state, first, second } = await withCart();
    // `attribution.id` succeeds for the first product and fails for the second, which must be
    // added all the same, only without `marketingData`.
    jest.spyOn(attribution, 'id').mockResolvedValueOnce('phone').mockRejectedValueOnce(new Error('silent'));
    expect(await store.dispatch(cart.addProductCart(first))).toMatchObject({ productId: first });
    // Adding stores only the product's id; `cart` stays empty until `getUserCart` loads it.
    expect(state()).toMatchObject({ productId: first, cart: [], loading: false });
    await store.dispatch(cart.addProductCart(second));
    const sent = await sandbox.requests();
    expect(sent.filter(({ path }) => path.endsWith('/carts')).map(({ body }) => body)).toEqual([
      { marketingData: { id_type: 'adid', from: 'app', id: 'phone' } },
      {},
    ]);
    // The second product is in the cart already. Adding it this way leaves no product id in the
    // state, and the cart loaded below still has it only once.
    await store.dispatch(cart.asyncAddProductCart(second));
    expect(state().productId).toBeNull();

    await store.dispatch(cart.getUserCart());
    expect(ids(state().cart)).toEqual([first, second]);
    await store.dispatch(cart.deleteProductCart(first));
    expect(ids(state().cart)).toEqual([second]);
  });

  test('ignores a response if that to a later request has already arrived', async () => {
    const { store, state, first } = await withCart();
    // This answer is for the first request alone. It says that the cart is empty, and is held
    // until the product has been added and the second request has its answer.
    await sandbox.answerOnce('*/shopping/cart', { body: [], delay: HELD });
    const slow = store.dispatch(cart.getUserCart());
    await store.dispatch(cart.addProductCart(first));
    await store.dispatch(cart.getUserCart());
    await sandbox.sendLate();
    await slow;
    expect(state()).toMatchObject({ cart: [{ id: first }], loadingCart: false });
  });

  // In the first case the later request fails, so the removal's response has to be used although
  // it arrives last. In the second the later response still has both products, and the first must
  // not come back.
  test.each([[{ status: 500 }], [{}]])(
    'does not get a removed product back from the response to a later request: %j',
    async (later) => {
      const { store, state, first, second } = await withCart();
      for (const id of [first, second]) await store.dispatch(cart.asyncAddProductCart(id));
      await store.dispatch(cart.getUserCart());
      // The later one is answered before the first product is gone from the server.
      await sandbox.answerOnce(`*/${first}/cart`, {
        body: [{ id: second, user: {}, size: {} }],
        delay: HELD,
      });
      await sandbox.answer('*/shopping/cart', later);
      const removed = store.dispatch(cart.deleteProductCart(first));
      await store.dispatch(cart.getUserCart());
      await sandbox.sendLate();
      expect(cart.deleteProductCart.done.match(await removed)).toBe(true);
      expect(ids(state().cart)).toEqual([second]);
    },
  );

  test.each([[{ status: 500 }], [{ status: 200 }], [{ status: 200, body: {} }]])(
    'does not change after a response without a cart: %j',
    async (answer) => {
      const { store, state, first } = await withCart();
      await store.dispatch(cart.asyncAddProductCart(first));
      await store.dispatch(cart.getUserCart());
      // The pattern fits the paths of all three requests, also /user/shopping/cart/all.
      await sandbox.answer('*/cart*', answer);
      for (const ask of [
        cart.getUserCart(),
        cart.deleteProductCart(first),
        cart.cleanShoppingCart({ toFavorites: true }),
      ]) {
        // Even status 200 counts as a failure if the body isn't a list, and the cart keeps its
        // product.
        expect((await store.dispatch(ask)).type).toMatch(/_ERRORED$/);
        expect(state()).toMatchObject({ cart: [{ id: first }], loading: false, loadingCart: false });
      }
    },
  );
});

test('the check whether a seller has blocked the user fails only if she has', async () => {
  const { store } = start();
  await signIn(store, sandbox);
  const check = async (key: string) => store.dispatch(cart.checkUserBlocked(await idOf(key)));
  expect(f.checkUserBlocked.done.match(await check('seller'))).toBe(true);
  expect(await check('blocks-buyer')).toMatchObject({ meta: { status: 419 } });
});

test('the search for closets counts its pages until it is sorted in another way', async () => {
  const { store, state } = start();
  await store.dispatch(users.getUsers('?pageSize=5&page=1'));
  // With true as the second argument the page is added to the list: 5 and 5 make 10.
  await store.dispatch(users.getUsers('?pageSize=5&page=2', true));
  store.dispatch(users.saveFilters({ closetTypes: ['ROLE_VIP'] }));
  expect(state()).toMatchObject({ page: 2, users: { items: { length: 10 } }, loadingUsers: false });
  // Sorting sets the page back to 1, but leaves the 10 closets in place.
  store.dispatch(users.saveSort('popular'));
  expect(state()).toMatchObject({ page: 1, users: { items: { length: 10 } } });
  store.dispatch(users.resetUsers());
  expect(state()).toMatchObject({ users: {} });
});

describe('a closet', () => {
  test('holds one list of people and one of products, page by page', async () => {
    const { store, state } = start();
    const id = await idOf('popular');
    const entry = () => state().selectedCloset[id]!;
    await store.dispatch(users.getUserFollowers(id, 1, 10));
    const followers = ids(entry().users?.items);
    await store.dispatch(users.getUserFollowers(id, 2, 10, true));
    expect(entry().users).toMatchObject({ pageUser: 2, items: { length: 20 } });
    expect(ids(entry().users?.items).slice(0, 10)).toEqual(followers);
    // Followers and followed closets share `users`, so this replaces the 20 followers with the
    // first 10 followed closets and starts at page 1 again.
    await store.dispatch(users.getUserFollowing(id, 1, 10));
    expect(entry().users).toMatchObject({ pageUser: 1, items: { length: 10 } });

    // The response with the seller's products arrives after that with her favourites.
    await sandbox.answer('/products?*', { delay: HELD });
    const products = store.dispatch(users.getProductsOfUser(id, '?pageSize=30'));
    await store.dispatch(users.getProductsFavourite(id, 0, 30));
    // The favourites are there by now. The seller's products come last but were requested first,
    // so they must not replace them.
    await sandbox.sendLate();
    await products;
    // Offset 30 continues after the 30 favourites loaded above. Together they must equal one
    // request for 35, without a gap or a duplicate.
    await store.dispatch(users.getProductsFavourite(id, 30, 5, true));
    const liked = await bodyOf(userService.getProductsFavourite(id, 0, 35));
    expect(ids(entry().products?.items)).toEqual(ids(liked));
    expect(state()).toMatchObject({ loadingUsers: false, loadingUserProducts: false });
  });

  test('shows each review once, until it is opened anew', async () => {
    const { store, state } = start();
    const id = await idOf('seller');
    const reviews = () => state().selectedCloset[id]?.reviews?.length;
    const load = (page: number) => store.dispatch(users.getUserReceivedReviews(id, 2, page));
    await load(1);
    await load(1);
    expect(reviews()).toBe(2);
    await load(2);
    expect(reviews()).toBeGreaterThan(2);
    store.dispatch(users.saveReviews(id, []));
    expect(reviews()).toBe(0);
  });

  test('counts a new follower at once, where its counts are known', async () => {
    const { store, state } = start();
    const id = await idOf('popular');
    // Nothing is known of this closet yet, so the count must not create an entry.
    store.dispatch(users.saveFollowers(id, 7));
    expect(state().selectedCloset).toEqual({});
    await store.dispatch(users.getUserInfo(id));
    store.dispatch(users.saveFollowers(id, 7));
    // An entry alone isn't enough: `publicInfo` with only this one count would look as if it had
    // been loaded.
    expect(state().selectedCloset[id]).not.toHaveProperty('publicInfo');
    await store.dispatch(users.getUserPublicInfo(id));
    store.dispatch(users.saveFollowers(id, 7));
    expect(state().selectedCloset[id]?.publicInfo).toMatchObject({
      total_followers: 7,
      total_sales: expect.any(Number),
    });
  });
});
