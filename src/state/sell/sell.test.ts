import type { RelationSummary } from '~/base/records/partner';
import { bodyOf } from '~/testing/answers';
import { fillDraft, photo } from '~/testing/draft';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { isUnsure } from '../core/ask';
import { callStatsPrivate } from '../auth/accountCreators';
import { authService } from '../auth/service';
import { getMyProducts } from '../profile/ownProductCreators';
import { configureStore, type AppStore } from '../store';
import * as sell from './creators';
import * as families from './families';
import { emptyDraft } from './state';

const sandbox = withSandbox();
let store: AppStore;
beforeEach(async () => {
  store = configureStore();
  await signIn(store, sandbox, 'seller');
});

const draft = () => store.getState().sell;
test('publishing empties the draft, and the product is the first in the tab of pending products', async () => {
  await store.dispatch(getMyProducts(1, 20, '&status[]=STATUS_PENDING_APPROVAL', 'pendingProducts', false));
  await fillDraft(store);
  const [first, second] = await Promise.all([store.dispatch(sell.publish()), store.dispatch(sell.publish())]);
  expect(sell.publish.done.match(first)).toBe(true);
  expect(second).toBe(first);
  const { publishedId } = draft();
  expect(draft()).toMatchObject({ ...emptyDraft, publishedId: expect.any(Number) });
  expect(store.getState().profile.pendingProducts.products[0]).toMatchObject({
    id: publishedId,
    stock: 1,
    secondary_images: [expect.anything()],
  });
});

test('a refused publication keeps the draft, which can be sent again', async () => {
  await fillDraft(store);
  const before = draft();
  await sandbox.answerOnce('/products', { status: 500 });
  await store.dispatch(sell.publish());
  expect(draft()).toEqual({ ...before, error: expect.anything(), lastEnd: expect.anything() });
  expect(sell.isPublishing(store.getState())).toBe(false);
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
});

test('the end of an upload does not change a new draft that was started meanwhile, nor ends its upload', async () => {
  await fillDraft(store);
  const upload = store.dispatch(sell.publish());
  expect(sell.isPublishing(store.getState())).toBe(true);
  store.dispatch(sell.selectImagesForSelling([{ uri: photo }]));
  expect(sell.isPublishing(store.getState())).toBe(false);
  store.dispatch(families.publish.requested({}));
  const next = draft();
  expect(sell.publish.done.match(await upload)).toBe(true);
  expect(draft()).toMatchObject({ key: next.key, images: next.images, publishedId: null });
  expect(sell.isPublishing(store.getState())).toBe(true);
});

test('an upload that failed is not mistaken for the same garment, published a moment before', async () => {
  await store.dispatch(callStatsPrivate());
  await fillDraft(store);
  await store.dispatch(sell.publish());
  await fillDraft(store);
  await sandbox.answerOnce('/products', { method: 'POST', status: 500 });
  expect(sell.publish.errored.match(await store.dispatch(sell.publish()))).toBe(true);
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
  expect(new Set(draft().published).size).toBe(2);
});

test.each([
  ['nothing is', () => sell.setPrices('9000', '7000'), false],
  ['the price is', () => sell.setPrices('9000', '6500'), true],
  ['the colour is', () => sell.setColor({ id: 99, name: 'Otro', hex: '#123456' }), true],
  ['the supplier is', () => sell.setPartnerRelation({ id: 7 } as RelationSummary), true],
])('%s corrected after a lost response: the first version counts', async (_, correct, lacksChanges) => {
  const own = async () => (await bodyOf(authService.getProductsTotal())).map(({ total }) => total);
  await store.dispatch(callStatsPrivate());
  await fillDraft(store);
  await sandbox.answerOnce('/products', { status: 500, after: true });
  await sandbox.answerOnce('/products/*/user/totals', { status: 500 });
  const first = await store.dispatch(sell.publish());
  expect([isUnsure(first), draft().error?.unsure]).toEqual([true, true]);
  const there = await own();
  store.dispatch(correct());
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
  expect(await own()).toEqual(there);
  expect(draft().lastEnd).toMatchObject({ lacksChanges });
});

test('a showroom can publish a stock of more than one', async () => {
  await signIn(store, sandbox, 'showroom');
  await fillDraft(store);
  store.dispatch(sell.selectCondition('CONDITION_NEW_WITH_TAG'));
  store.dispatch(sell.setStock(12));
  const last = await store.dispatch(sell.publish());
  expect(last).toMatchObject({ type: sell.publish.done.type, product: { stock: 12 } });
});

test('a draft that the seller left during its upload can be resumed if the upload fails', async () => {
  await fillDraft(store);
  const before = draft();
  await sandbox.answerOnce('/products', { status: 500 });
  const upload = store.dispatch(sell.publish());
  store.dispatch(sell.selectImagesForSelling());
  await upload;
  expect(draft().images).toEqual([]);
  store.dispatch(sell.resumeFailed());
  expect(draft()).toEqual({ ...before, error: expect.anything(), lastEnd: expect.anything() });
});
