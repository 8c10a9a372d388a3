import { bodyOf } from '~/testing/answers';
import { fillDraft, photo } from '~/testing/draft';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { callStatsPrivate } from '../auth/accountCreators';
import { authService } from '../auth/service';
import { getMyProducts } from '../profile/ownProductCreators';
import { configureStore, type AppStore } from '../store';
import * as sell from './creators';
import { emptyDraft } from './state';

// The tests' stand-in for the network answers nothing; this is Node's own.
declare const originalfetch: typeof fetch;
beforeAll(() => {
  globalThis.fetch = originalfetch;
});

const sandbox = withSandbox();
let store: AppStore;
beforeEach(async () => {
  store = configureStore();
  await signIn(store, sandbox, 'seller');
});

const draft = () => store.getState().sell;
test('a published product leaves an empty draft and stands first among those that wait', async () => {
  await store.dispatch(getMyProducts(1, 20, '&status[]=STATUS_PENDING_APPROVAL', 'pendingProducts', false));
  await fillDraft(store);
  const [first, second] = await Promise.all([store.dispatch(sell.publish()), store.dispatch(sell.publish())]);
  expect(sell.publish.done.match(first)).toBe(true);
  expect(second.type).toBe('DROPPED');
  const { publishedId } = draft();
  expect(draft()).toEqual({ ...emptyDraft, publishingStatus: first.type, publishedId: expect.any(Number) });
  expect(store.getState().profile.pendingProducts.products[0]).toMatchObject({
    id: publishedId,
    stock: 1,
    secondary_images: [expect.anything()],
  });
});

test('a refused publication keeps the draft, which can be sent again', async () => {
  await fillDraft(store);
  const before = draft();
  await sandbox.control('POST', '/rules', { path: '/products', status: 500, times: 1 });
  const refused = await store.dispatch(sell.publish());
  expect(draft()).toEqual({ ...before, publishingStatus: refused.type, error: expect.anything() });
  expect(sell.isPublishing(store.getState())).toBe(false);
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
});

test('the end of an upload leaves alone what was begun meanwhile', async () => {
  await fillDraft(store);
  const upload = store.dispatch(sell.publish());
  expect(sell.isPublishing(store.getState())).toBe(true);
  store.dispatch(sell.selectImagesForSelling([{ uri: photo }]));
  expect(sell.isPublishing(store.getState())).toBe(false);
  const next = draft();
  expect(sell.publish.done.match(await upload)).toBe(true);
  expect(draft()).toBe(next);
});

test('a product whose answer was lost is found, not published twice', async () => {
  const own = async () => (await bodyOf(authService.getProductsTotal())).map(({ total }) => total);
  await store.dispatch(callStatsPrivate());
  await fillDraft(store);
  await sandbox.control('POST', '/rules', { path: '/products', status: 500, times: 1, after: true });
  expect(sell.publish.errored.match(await store.dispatch(sell.publish()))).toBe(true);
  const there = await own();
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
  expect(await own()).toEqual(there);
});
