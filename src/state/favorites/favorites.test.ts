/*
 * Runs the favorites creators against a sandbox server and a real store, and checks paging,
 * overlapping requests and unusable responses. Each test calls `start` for a store of its own, and
 * sets the server's response before it loads.
 */
import type { ProductRecord } from '~/base/records/product';
import { HELD, withSandbox } from '~/testing/sandbox';
import { configureStore } from '../store';
import { getFavorites, saveFilters, saveSort } from './creators';
import { getFavorites as family } from './families';

const sandbox = withSandbox();

/** Sets the server's next response to a search for `query`. */
const answer = (query: string, body: unknown, more = {}) =>
  sandbox.answerOnce(`/api/es_ar/products?query=${query}`, { status: 200, body, ...more });
/**
 * The total is fixed at 9, more than the items given, so it can't be mistaken for their count.
 */
const found = (...ids: number[]) => ({ items: ids.map((id) => ({ id, user: {}, size: {} })), total: 9 });

function start() {
  const store = configureStore();
  // `load('a')` asks for `?query=a`, the same address for which `answer('a', …)` has set a
  // response.
  const load = (query: string, append = false) => store.dispatch(getFavorites(`?query=${query}`, append));
  const state = () => store.getState().favorites;
  const ids = () => state().products.items?.map(({ id }: ProductRecord) => id);
  return { store, load, state, ids };
}

test('the next page is added without the products that the list already has', async () => {
  const { load, state, ids } = start();
  await answer('a', found(1, 2));
  await load('a');
  await answer('a', found(2, 3));
  await load('a', true);
  // The second page brings 2 and 3. As 2 is already there, only 3 is added.
  expect(ids()).toEqual([1, 2, 3]);
  expect(state()).toMatchObject({ page: 2, loading: false, products: { total: 9 } });
});

test('responses to earlier requests are dropped, also failures', async () => {
  const { store, load, state, ids } = start();
  await answer('old', found(1), { delay: 60 });
  await answer('older', {}, { status: 500, delay: 30 });
  // Held back until `sendLate`, so both earlier requests are sure to end before the newest one.
  await answer('new', found(3), { delay: HELD });
  const first = [load('old'), load('older', true)];
  const newest = load('new');
  await Promise.all(first);
  // Still loading, because neither the early success nor the early failure may end the newest
  // request.
  expect(state()).toMatchObject({ loading: true, products: {} });
  await sandbox.sendLate();
  await newest;
  expect(ids()).toEqual([3]);

  // The earlier requests don't affect the next one. If that fails, the products stay.
  await answer('new', {}, { status: 500 });
  await load('new', true);
  expect(ids()).toEqual([3]);
  store.dispatch(saveFilters({ brands: [5] }));
  store.dispatch(saveSort('new'));
  expect(state()).toMatchObject({ page: 1, buyFilters: { brands: [5] }, buySort: 'new', loading: false });
});

// These bodies come with status 200, so the failure arises from reading the body, not from the
// request.
test.each([null, {}, { items: 3 }])('a response without a list is a failure: %j', async (body) => {
  const { load, state } = start();
  await answer('a', body);
  expect(await load('a')).toMatchObject({ type: family.errored.type });
  expect(state().products).toEqual({});
});
