/*
 * Runs the home creators against a sandbox server and a real store. It covers a full page for a
 * signed-in user, and then the cases in which order matters: rows that change while their products
 * are loading, failed pages, and a guest page that arrives late. Some tests dispatch `done`
 * actions directly, to set up a page without a request.
 */
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { configureStore } from '../store';
import * as home from './creators';
import * as f from './families';

const sandbox = withSandbox();

function start() {
  const store = configureStore();
  return { store, dispatch: store.dispatch, state: () => store.getState().home };
}
const section = (source: string) => ({ type: 'products' as const, title: '', source, target: '' });
/**
 * The prefix is removed before the request and `&getFacets=0` is added at the end, which is why
 * the response below is set for `/products?sort=new*`.
 */
const SOURCE = '/api/es_ar/products?sort=new';

test('a member gets her page, its rows with products and closets, and what is around them', async () => {
  const { store, dispatch, state } = start();
  await signIn(store, sandbox);
  await dispatch(home.getHomeStructure(store.getState().auth.user));
  // The index matters: it is the `section` under which the loaded row is stored, and at which its
  // source is compared again.
  for (const [index, { type, source }] of state().homeStructure.entries()) {
    await dispatch((type === 'users' ? home.getHomeClosets : home.getHomeProducts)(source, index));
  }
  for (const { type, products, closets } of state().homeStructure) {
    expect(type === 'users' ? closets?.[0]?.username : products?.[0]?.title).toEqual(expect.any(String));
  }
  const searches = await sandbox.requests('/products?');
  expect(searches.length).toBeGreaterThan(3);
  // Searches for rows must tell the server not to count products for filters.
  expect(searches.every(({ path }) => path.endsWith('&getFacets=0'))).toBe(true);

  await Promise.all([home.getBanners(), home.getMarquees(), home.getWater()].map(dispatch));
  const { banners, marquees, water } = state();
  expect(marquees).toEqual(banners?.filter(({ type }) => type === 'MarqueeBanner'));
  expect(marquees!.length).toBeGreaterThan(0);
  // Proves that the list also has banners of other types, so the filter really had something to
  // leave out.
  expect(banners!.length).toBeGreaterThan(marquees!.length);
  expect(water?.hourly).toBeGreaterThan(0);
});

/**
 * The least that a product needs to be accepted: `itemsOf` asks for `user` and `size`.
 */
const product = { id: 1, user: {}, size: {} };
test.each([
  ['is still there', [section(SOURCE)], f.getHomeProducts.done, [product]],
  [
    'has given way to another',
    [section('/api/es_ar/products?sort=likes')],
    f.getHomeProducts.errored,
    undefined,
  ],
  ['is gone', [], f.getHomeProducts.errored, undefined],
])('products that arrive when their row %s', async (_, response, outcome, products) => {
  const { dispatch, state } = start();
  dispatch(f.getHomeStructure.done({ response: [section(SOURCE)] }));
  await sandbox.answerOnce('/products?sort=new*', { body: [product], delay: 30 });
  const load = dispatch(home.getHomeProducts(SOURCE, 0));
  // The response takes 30 ms, so the page is emptied and replaced while the products are still on
  // their way.
  dispatch(home.cleanHomeProducts());
  dispatch(f.getHomeStructure.done({ response }));
  expect(await load).toMatchObject({ type: outcome.type });
  // If the row is gone, `homeStructure[0]` is itself undefined, which gives the expected value
  // too.
  expect(state().homeStructure[0]?.products).toEqual(products);
});

test('a page that could not be loaded is loaded again the next time', async () => {
  const { dispatch, state } = start();
  // An error status, an empty list and a body that isn't a list all count as a page not loaded.
  for (const answer of [{ status: 500 }, { body: [] }, { body: { message: 'no list' } }]) {
    // Set anew in each round, so that the null below must come from this round's failure.
    dispatch(home.setLastSync('2027-01-01T10:00:00-03:00'));
    await sandbox.answerOnce('/home', answer);
    await dispatch(home.getHomeStructure());
    expect(state()).toMatchObject({ lastSync: null, homeStructure: [] });
  }
});

test('a late page for guests does not replace that of a user who has signed in meanwhile', async () => {
  const { dispatch, state } = start();
  // The delay makes the guest page arrive after the page of user 7, although it was requested
  // first.
  await sandbox.answerOnce('/home', { body: [section('guests')], delay: 60 });
  await sandbox.answerOnce('/homes/7/user', { body: [section('hers')] });
  await Promise.all([dispatch(home.getHomeStructure()), dispatch(home.getHomeStructure(7))]);
  expect(state().homeStructure).toEqual([section('hers')]);
});
