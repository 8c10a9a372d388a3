/*
 * Runs the product creators and the product service against a sandbox server and checks what ends
 * up in the product state of a real store. The tests first fetch existing products through the
 * service and then dispatch creators with their ids. Where a test needs a certain answer, `rule`
 * sets the status and body for one path. Much of what is checked depends on whether a product is
 * already held in `selectedProduct`, so the order of the dispatches matters.
 */
import type { ProductRecord, ProductSearch } from '~/base/records/product';
import type { PromotionRecord } from '~/base/records/promotion';
import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { isFailure } from '../core/ask';
import { configureStore, type AppStore } from '../store';
import * as creators from './creators';
import { changePrice } from '../profile/ownProductCreators';
import * as f from './families';
import { imagesForm, type Listing } from './forms';
import { productNow } from './now';
import * as seller from './sellerCreators';
import { productService } from './service';

const sandbox = withSandbox();
let store: AppStore;
// Each test needs its own store: one of them expects `selectedProduct` to be empty, which a
// product held from an earlier test would break.
beforeEach(() => {
  store = configureStore();
});

const state = () => store.getState().product;
const rule = (path: string, status: number, body?: unknown) => sandbox.answer(path, { status, body });
/**
 * Calls the service directly, without a dispatch, so a test can get a product's id while the store
 * still doesn't hold that product.
 */
const search = async (query: string) => (await bodyOf(productService.getProducts(query))) as ProductSearch;
const photo =
  'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

test('a new filter or order starts the listing from its first page', async () => {
  await store.dispatch(creators.getProducts('?pageSize=2&page=1'));
  // The second argument appends: two items of page 1 and two of page 2 make the four expected
  // below.
  await store.dispatch(creators.getProducts('?pageSize=2&page=2', true));
  expect(state()).toMatchObject({ page: 2, products: { total: expect.any(Number) } });
  expect(state().products.items).toHaveLength(4);
  store.dispatch(creators.saveFilters({ brands: [5] }));
  expect(state()).toMatchObject({ page: 1, buyFilters: { brands: [5] } });
  // The filter has already set the page back to 1, so it has to move on again before the reset by
  // `saveSort` can be seen.
  await store.dispatch(creators.getProducts('?pageSize=2&page=2', true));
  store.dispatch(creators.saveSort('new'));
  expect(state()).toMatchObject({ page: 1, buySort: 'new' });
});

test('the product keeps what the sections of its page have loaded, also when it is loaded again', async () => {
  const [{ id, user, brand }] = (await search('?pageSize=1')).items as [ProductRecord];
  const product = () => state().selectedProduct[id];
  await store.dispatch(creators.getProductById(id));
  expect(product()).toMatchObject({ id });
  // Only the sections of the page set `lastUpdated`. A first load finds nothing held and stores
  // the record as it came.
  expect(product()).not.toHaveProperty('lastUpdated');

  // The product must be in the store before these run, because their reducers skip a product that
  // isn't held. Each one writes its own field or merges into `carousels`, so the responses may
  // arrive in any order.
  await Promise.all([
    store.dispatch(creators.getUserPublicStats(user.id, id)),
    store.dispatch(creators.getSellerReviews(user.id, id, 2)),
    store.dispatch(creators.getProductsByUserId(user.id, id, 8)),
    store.dispatch(creators.getRelatedProducts(id, `?pageSize=8&brand[]=${brand.id}`, 'brand')),
    store.dispatch(creators.getProductComments(id, 3, 0, true)),
    store.dispatch(creators.estimateShippingCost([id], '1425')),
  ]);
  // `carousels` has both keys because each reducer spreads the carousels already there: `user`
  // comes from the seller's products and `brand` from the kinship passed above.
  const loaded = {
    user: {
      username: user.username,
      stats: { total_products: expect.any(Number) },
      reviews: expect.any(Array),
    },
    carousels: { user: expect.any(Array), brand: expect.any(Array) },
    comments: { items: expect.any(Array) },
    shippingCost: { carrier: { name: expect.any(String) } },
    postCode: '1425',
    lastUpdated: expect.any(Number),
  };
  expect(product()).toMatchObject(loaded);

  // Everything else is as the server says now: the promotion has ended.
  const promoted = { ...product()!, user: { ...user, promotion: { id: 1 } as PromotionRecord } };
  // Puts a promotion into the held product without a request. A reload takes over only `stats` and
  // `reviews` from the held user, so the promotion has to disappear while the loaded sections
  // stay.
  store.dispatch(f.getProductById.done({ payload: promoted }));
  expect(product()?.user.promotion).toBeTruthy();
  await store.dispatch(creators.getProductById(id));
  expect(product()).toMatchObject(loaded);
  expect(product()?.user.promotion).toBeFalsy();

  // The null replaces the estimate for 1425 that is still held, so no old cost remains for the new
  // postal code.
  await store.dispatch(creators.estimateShippingCost([id], '0000'));
  expect(product()).toMatchObject({ shippingCost: null });
  await rule(`/products/${id}`, 404);
  for (const load of [
    () => store.dispatch(creators.getProductById(id)),
    () => store.dispatch(productNow(id)),
  ]) {
    // The first round leaves the product as deleted. Storing the earlier record again restores its
    // status, otherwise the second round would pass even if `productNow` did nothing.
    store.dispatch(f.productSeen({ payload: promoted }));
    await load();
    expect(product()).toMatchObject({ status: 'STATUS_DELETED' });
  }
});

test('a buyer can send something about a product that is not in the store, but not load its sections', async () => {
  await signIn(store, sandbox);
  const [{ id }] = (await search('?pageSize=1')).items as [ProductRecord];
  // Nothing has been loaded into this store yet, so reading the comments has to end as errored.
  const read = await store.dispatch(creators.getProductComments(id));
  expect(read).toMatchObject({ type: f.getProductComments.errored.type });
  const several = await store.dispatch(creators.estimateShippingCost([id, id], '1425'));
  expect(several.type).toBe(f.estimateShippingCost.errored.type);

  const sent = { id: 5, value: 900, user: { id: 7 } };
  await rule(`/offers/${id}/products`, 200, sent);
  await rule(`/products/${id}/waitings`, 204);
  const { auth } = store.getState();
  const offer = () => store.dispatch(creators.sendOfferToProduct(id, { value: 900 }));
  const wait = () => store.dispatch(creators.addToWaitingList(id, 7, auth));
  expect(await offer()).toMatchObject({ type: f.sendOfferToProduct.done.type });
  expect(await wait()).toMatchObject({ type: f.addToWaitingList.done.type });
  // Both requests succeeded, but their reducers change only a product that is held, so no partial
  // entry is created.
  expect(state().selectedProduct).toEqual({});
  expect(isFailure(await creators.sendProductEventAnalytics(id, 'BUY_NOW'))).toBe(false);

  // Sometimes the server leaves out empty lists.
  store.dispatch(f.getProductById.done({ payload: { id } as ProductRecord }));
  // The held record now has just an `id`, so both reducers start from an empty list. The 204 has
  // no body, so the 7 in the waiting list comes from the creator's argument.
  await offer();
  await wait();
  expect(state().selectedProduct[id]).toEqual({
    id,
    offers: [sent],
    waiting_on_reservation_drop: [{ id: 7 }],
  });
});

// A 419 gets the app's own text instead of the server's message, a 400 passes the server's message
// on, and a 201 without an offer in its body still counts as a failure, with the general text.
test.each([
  [419, { message: 'Blocked' }, /^La vendedora bloqueó a tu usuario/],
  [400, { message: 'Offer too low' }, /^Offer too low$/],
  [201, {}, /^Algo salió mal. Vuelve a intentarlo$/],
])('the failure of an offer with status %i says why', async (status, body, errMessage) => {
  await rule('/offers/1/products', status, body);
  expect(await store.dispatch(creators.sendOfferToProduct(1, { value: 900 }))).toMatchObject({
    type: f.sendOfferToProduct.errored.type,
    payload: { errMessage: expect.stringMatching(errMessage) },
  });
  // A refused offer must also end the loading state, not just a successful one.
  expect(state().loading).toBe(false);
});

test('a seller publishes, rearranges the photos and edits', async () => {
  await signIn(store, sandbox, 'seller');
  // The new listing borrows its category, brand and size from a product this seller already has,
  // so that they are values the server knows.
  const [like] = (await search(`?pageSize=1&user[]=${store.getState().auth.user}`)).items as [ProductRecord];
  const images = Array.from({ length: 7 }, () => ({ original: photo }));
  const listing: Listing = {
    description: 'Impecable',
    condition: 'CONDITION_NEW_WITH_TAG',
    originalPrice: '9000',
    sellingPrice: '7000',
    stock: 1,
    sku: null,
    subSubCategory: like.sub_sub_category.id,
    brand: like.brand.id,
    size: like.size.id,
    tags: [],
    color: null,
    images,
    partnerRelation: null,
  };
  // Without a first photo the service throws before it sends anything, in the same shape as a
  // failure from the server.
  const refused = productService.postProduct({ ...listing, images: [] });
  await expect(refused).rejects.toMatchObject({ data: { message: 'Main image is null' } });
  const made = await bodyOf(productService.postProduct(listing));
  expect(made).toMatchObject({ title: like.title, selling_price: 7000 });
  // Seven photos were given: one is the main image, five are secondary and the seventh is left
  // out.
  expect(made.secondary_images).toHaveLength(5);

  // Replacing twice shows that nothing of `like` remains, whereas `setEditableProduct` merges its
  // fields into the product.
  store.dispatch(seller.replaceEditableProduct(like));
  store.dispatch(seller.replaceEditableProduct(made));
  store.dispatch(seller.setEditableProduct({ description: 'Sin uso' }));
  expect(state().editableProduct).toEqual({ ...made, description: 'Sin uso' });

  const held = () => state().selectedProduct[made.id];
  await store.dispatch(creators.getProductById(made.id));
  // Loading a section sets `lastUpdated`, which the checks after the photo upload and the price
  // change rely on.
  await store.dispatch(creators.getProductComments(made.id, 3, 0, true));
  // One photo the server already has and one new one: the first becomes the main image, which
  // leaves a single secondary image.
  const order = [made.secondary_images[1]!.original, photo];
  const last = await store.dispatch(seller.editProductImages(made.id, imagesForm(order)));
  expect(last.type).toBe(f.editProductImages.done.type);
  // The description was never sent, so the response to the upload must not overwrite this unsaved
  // edit.
  expect(state().editableProduct).toMatchObject({
    description: 'Sin uso',
    secondary_images: [expect.anything()],
  });
  expect(held()).toMatchObject({ secondary_images: [expect.anything()], lastUpdated: expect.any(Number) });
  // A new photo order keeps `lastUpdated`, since its response has the whole product. A price
  // change clears it, so that the page loads the product again.
  await store.dispatch(changePrice(made.id, { value: 6000 }));
  expect(held()?.lastUpdated).toBeUndefined();

  const changed = await store.dispatch(seller.changeMassiveProductSku([made.id, like.id], null));
  expect(changed.type).toBe(f.changeMassiveProductSku.done.type);
});
