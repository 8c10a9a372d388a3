/*
 * Takes drafts through `publish` and `lookAgain` against the sandbox and checks what becomes of
 * the upload: published, failed for certain, or unknown. The sandbox can refuse a POST, cut it
 * off, or carry it out and lose the response, and the lookups that follow can be made to fail as
 * well. The rule behind most tests is that a garment is neither published twice nor mistaken for
 * another one like it. Each test has a new store with a seller signed in.
 */
import type { RelationSummary } from '~/base/records/partner';
import { bodyOf } from '~/testing/answers';
import { fillDraft, photo } from '~/testing/draft';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { isFailure, isUnsure } from '../core/ask';
import { productService } from '../product/service';
import { deleteProduct, getMyProducts } from '../profile/ownProductCreators';
import { profileService } from '../profile/service';
import { configureStore, type AppStore } from '../store';
import * as sell from './creators';
import * as families from './families';
import { SLOWEST } from './findPublished';
import { draftOf, emptyDraft, uploadOf } from './state';
import { listingOf, lookAgain, publish } from './uploads';

const sandbox = withSandbox();
let store: AppStore;
beforeEach(async () => {
  store = configureStore();
  await signIn(store, sandbox, 'seller');
});
afterEach(() => jest.restoreAllMocks());

/**
 * The whole state of selling; `draftOf` takes the draft out of it.
 */
const draft = () => store.getState().sell;
/**
 * The upload of the present draft only. It is undefined as soon as another draft is begun.
 */
const upload = () => uploadOf(store.getState());
/**
 * Changes the answer to one POST, so that a second try is answered as usual.
 */
const forcePost = (answer: object) => sandbox.answerOnce('/products', { method: 'POST', ...answer });
const onSale = async () => (await bodyOf(profileService.getMyProducts(1, 200, ''))).length;
/**
 * The clock stands still at the later time until the mocks are restored.
 */
const later = (ms: number) => jest.spyOn(Date, 'now').mockReturnValue(Date.now() + ms);

test('publishing empties the draft, and the product is the first in the tab of pending products', async () => {
  await store.dispatch(getMyProducts(1, 20, '&status[]=STATUS_PENDING_APPROVAL', 'pendingProducts', false));
  await fillDraft(store);
  // Two taps at once: the second call gets the very action of the first instead of sending the
  // draft again.
  const [first, second] = await Promise.all([store.dispatch(publish()), store.dispatch(publish())]);
  expect(publish.done.match(first)).toBe(true);
  expect(second).toBe(first);
  const { publishedId } = draft();
  expect(draft()).toMatchObject({ ...emptyDraft, publishedId: expect.any(Number), uploads: [] });
  expect(store.getState().profile.pendingProducts.products[0]).toMatchObject({
    id: publishedId,
    stock: 1,
    secondary_images: [expect.anything()],
  });
});

test('a refused publication keeps the draft, which can be sent again', async () => {
  await fillDraft(store);
  const before = draftOf(draft());
  await forcePost({ status: 500 });
  await store.dispatch(publish());
  // A 500 is an answer, so a look at her products settles it at once: the upload is "failed", not
  // "unknown" as after a cut connection.
  expect(draftOf(draft())).toEqual(before);
  expect(upload()?.state).toBe('failed');
  expect(isFailure(await store.dispatch(publish()))).toBe(false);
});

test('the end of an upload does not change a new draft that was started meanwhile, nor ends its upload', async () => {
  await fillDraft(store);
  const sending = store.dispatch(publish());
  expect(upload()?.state).toBe('running');
  store.dispatch(sell.selectImagesForSelling([{ uri: photo }]));
  expect(upload()).toBeUndefined();
  // Marks the new draft as being uploaded without sending anything, so that only the end of the
  // first upload could change it.
  store.dispatch(families.publish.requested({}));
  const next = draft();
  expect(isFailure(await sending)).toBe(false);
  expect(draft()).toMatchObject({ key: next.key, images: next.images, publishedId: null });
  expect(upload()?.state).toBe('running');
});

// Both drafts have the same values, so `isLike` can't tell them apart. The first product is ruled
// out by its id, which is known from before or from `published`.
test('an upload that failed is not mistaken for the same garment, published a moment before', async () => {
  await fillDraft(store);
  await store.dispatch(publish());
  await fillDraft(store);
  await forcePost({ status: 500 });
  expect(isFailure(await store.dispatch(publish()))).toBe(true);
  expect(isFailure(await store.dispatch(publish()))).toBe(false);
  // Two different ids: the second try has made a product of its own.
  expect(new Set(draft().published).size).toBe(2);
});

test('an upload without a response is not mistaken for the same garment that she has sold', async () => {
  await fillDraft(store);
  await store.dispatch(publish());
  // The id is changed because the real one is in `published` and would be left out for that reason
  // alone.
  const sold = { ...draft().news!.product, id: 1, status: 'STATUS_FINISHED' };
  await fillDraft(store);
  // Without the ten known products `before` is empty, so that only the status can rule out the
  // sold one. The next line answers the lookup of the five newest.
  await sandbox.answer('/products/*/user?*pageSize=10', { status: 500 });
  await sandbox.answer('/products/*/user?*pageSize=5', { body: [sold] });
  await forcePost({ status: 'cut' });
  expect(isUnsure(await store.dispatch(publish()))).toBe(true);
});

// The last column tells whether the product lacks the correction. The supplier counts here,
// although `isLike` leaves it out when it looks for the product.
test.each([
  ['nothing is', () => sell.setPrices('9000', '7000'), false],
  ['the price is', () => sell.setPrices('9000', '6500'), true],
  ['the colour is', () => sell.setColor({ id: 99, name: 'Otro', hex: '#123456' }), true],
  ['the supplier is', () => sell.setPartnerRelation({ id: 7 } as RelationSummary), true],
])('%s corrected after a lost response: the first version counts', async (_, correct, lacksChanges) => {
  await fillDraft(store);
  const before = await onSale();
  // With `after` the product is made and only then the 500 is sent.
  await forcePost({ status: 500, after: true });
  // This lookup would have found the product. As it fails too, the upload stays unknown.
  await sandbox.answer('/products/*/user?*pageSize=5', { status: 500, times: 1 });
  expect([isUnsure(await store.dispatch(publish())), upload()?.state]).toEqual([true, 'unknown']);
  store.dispatch(correct());
  expect(isFailure(await store.dispatch(publish()))).toBe(false);
  // One more, not two: the second call finds the product by the draft that was sent, not by the
  // corrected one.
  expect(await onSale()).toBe(before + 1);
  expect(draft().news).toMatchObject({ lacksChanges });
});

describe('while the server may still work on an upload without a response', () => {
  // The POST is cut off before a product is made, so the lookup finds nothing, and it is too early
  // to call that a failure.
  beforeEach(async () => {
    await fillDraft(store);
    await forcePost({ status: 'cut' });
    expect(isUnsure(await store.dispatch(publish()))).toBe(true);
  });
  // Counts the POST that was cut off as well.
  const posted = async () =>
    (await sandbox.requests('/products')).filter(({ method }) => method === 'POST').length;

  test('nothing is sent again, and its product is found once it is there, even if she has deleted others', async () => {
    // Read first, because `upload` no longer finds it once the next line but one has begun an
    // empty draft.
    const { draft: sent } = upload()!.attempt!;
    const [other] = await bodyOf(profileService.getMyProducts(1, 1, '&status[]=STATUS_PENDING_APPROVAL'));
    store.dispatch(sell.selectImagesForSelling());
    await store.dispatch(lookAgain(sent.key));
    expect(draft().uploads).toMatchObject([{ state: 'unknown' }]);

    // An older product moves up into the five that are compared. It isn't mistaken for the lost
    // one, because ten ids were noted before the upload.
    await store.dispatch(deleteProduct(other!.id));
    // Plays the server that finishes the lost upload late.
    const { id } = await bodyOf(productService.postProduct(listingOf(sent)));
    await store.dispatch(lookAgain(sent.key));
    expect(draft()).toMatchObject({ uploads: [], published: [id], news: { product: { id } } });
  });

  // The first upload has left no product and the second has left one, both with the same values
  // and both unknown.
  test('one product is not taken for two garments that are alike', async () => {
    await fillDraft(store);
    await forcePost({ status: 'cut', after: true });
    await sandbox.answer('/products/*/user?*pageSize=5', { status: 500, times: 1 });
    await store.dispatch(publish());
    // Both look at the same time. `findPublished` calls `published` only after its list has
    // arrived, so it can see an id that the other one has claimed meanwhile.
    await Promise.all(draft().uploads.map((one) => store.dispatch(lookAgain(one.draft.key))));
    expect([draft().published.length, draft().uploads.length]).toEqual([1, 1]);
  });

  test('a second try sends nothing; after some minutes it has failed, and can be sent again', async () => {
    expect(isUnsure(await store.dispatch(publish()))).toBe(true);
    expect(await posted()).toBe(1);
    // The limit itself is enough: at `lostAt` plus three minutes the comparison with `<` is false,
    // and a missing product means a failure.
    later(SLOWEST);
    await store.dispatch(lookAgain(draft().key));
    expect([upload()?.state, draft().news?.state]).toEqual(['failed', 'failed']);
    expect(isFailure(await store.dispatch(publish()))).toBe(false);
    // The POST that was cut off and the new one.
    expect(await posted()).toBe(2);
  });
});

test('an upload that broke off before all photos were sent has failed for certain, also without a network', async () => {
  await fillDraft(store);
  // With `isSent` false `findPublished` resolves to undefined before it loads anything. That is
  // why the result is certain although the next line cuts every request.
  jest.spyOn(productService, 'postProduct').mockRejectedValueOnce({ isSent: false });
  await sandbox.answer('*', { status: 'cut' });
  await store.dispatch(publish());
  expect(upload()?.state).toBe('failed');
  await sandbox.answerAsUsual();
  expect(isFailure(await store.dispatch(publish()))).toBe(false);
});

test('a showroom can publish a stock of more than one', async () => {
  await signIn(store, sandbox, 'showroom');
  await fillDraft(store);
  store.dispatch(sell.selectCondition('CONDITION_NEW_WITH_TAG'));
  store.dispatch(sell.setStock(12));
  const last = await store.dispatch(publish());
  expect(last).toMatchObject({ type: publish.done.type, product: { stock: 12 } });
});

test('a product that failed to be published waits with its latest changes until the seller drops it', async () => {
  await fillDraft(store);
  const { key } = draft();
  await forcePost({ status: 500 });
  const sending = store.dispatch(publish());
  // Leaves the running upload for an empty draft. When it fails, it has to wait in `uploads` and
  // not come back by itself.
  store.dispatch(sell.selectImagesForSelling());
  await sending;
  expect(draft().images).toEqual([]);

  store.dispatch(sell.resumeFailed());
  store.dispatch(sell.setPrices('8000', '6000'));
  // Puts the resumed draft away once more, this time with the new price, which must be there when
  // it is resumed again.
  store.dispatch(sell.selectImagesForSelling());
  store.dispatch(sell.resumeFailed());
  expect(draft()).toMatchObject({ key, description: 'Sin uso', sellingPrice: '6000' });
  store.dispatch(sell.dropFailed(key));
  // The dropped product was also the present draft, so the fields are emptied together with the
  // list.
  expect(draft()).toMatchObject({ ...emptyDraft, uploads: [] });
});
