import type { ProductRecord } from '~/base/records/product';
import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { getMyProducts } from '../profile/ownProductCreators';
import { productService } from '../product/service';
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
const uri =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** Everything that the steps choose, as a product that is on sale has it. */
async function fillDraft() {
  const { items } = await bodyOf(productService.getProducts('?pageSize=1'));
  const like = items[0] as ProductRecord;
  const node = { ...like.sub_sub_category, allowed_product_condition: [] };
  store.dispatch(sell.selectImagesForSelling([{ uri, width: 800, height: 1000 }, { uri }]));
  store.dispatch(sell.selectSubSubCategory(node as never));
  store.dispatch(sell.selectBrand(like.brand));
  store.dispatch(sell.selectCondition(like.condition));
  store.dispatch(sell.selectSize(like.size));
  store.dispatch(sell.setTags([]));
  store.dispatch(sell.setColor(like.color!));
  store.dispatch(sell.setDescription('Sin uso'));
  store.dispatch(sell.setPrices('9000', '7000', 5500));
  store.dispatch(sell.setStock(0));
}

test('a published product leaves an empty draft and stands first among those that wait', async () => {
  await store.dispatch(getMyProducts(1, 20, '&status[]=STATUS_PENDING_APPROVAL', 'pendingProducts', false));
  await fillDraft();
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
  await fillDraft();
  const before = draft();
  await sandbox.control('POST', '/rules', { path: '/products', status: 500, times: 1 });
  const refused = await store.dispatch(sell.publish());
  expect(draft()).toEqual({ ...before, publishingStatus: refused.type, error: expect.anything() });
  expect(sell.isPublishing(store.getState())).toBe(false);
  expect(sell.publish.done.match(await store.dispatch(sell.publish()))).toBe(true);
});

test('the end of an upload leaves alone what was begun meanwhile', async () => {
  await fillDraft();
  const upload = store.dispatch(sell.publish());
  expect(sell.isPublishing(store.getState())).toBe(true);
  store.dispatch(sell.selectImagesForSelling([{ uri }]));
  expect(sell.isPublishing(store.getState())).toBe(false);
  const next = draft();
  expect(sell.publish.done.match(await upload)).toBe(true);
  expect(draft()).toBe(next);
});
