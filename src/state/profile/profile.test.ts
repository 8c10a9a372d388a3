/*
 * Runs the creators for follows, favourites, own products and offers through a whole store while a
 * sandbox answers in the server's place. A test signs in with `start`, dispatches creators and
 * then reads the profile state, or loads a tab again to compare it with what the server holds.
 * Most moves between tabs only show in a list that has products, so the order of loading and
 * acting matters. Answers that differ from the usual ones are set just before the call that is to
 * receive them.
 */
import type { ProductRecord } from '~/base/records/product';
import { bodyOf } from '~/testing/answers';
import { signIn } from '~/testing/signIn';
import { withSandbox } from '~/testing/sandbox';
import { callStatsPrivate, getProductsTotal } from '../auth/accountCreators';
import { isFailure, isUnsure } from '../core/ask';
import { EVENT_ADD_TO_FAVOURITES } from '../core/marketing';
import { productService } from '../product/service';
import { editProduct } from '../product/sellerCreators';
import { configureStore } from '../store';
import * as mine from './creators';
import { changeMassiveProductPrice } from './massPrices';
import * as offer from './offerCreators';
import * as own from './ownProductCreators';
import type { MyProductsTab } from './tabs';

const sandbox = withSandbox();
/** The server's next answer to a call of this path. */
const answer = (path: string, status: number | 'cut', body: unknown = {}) =>
  sandbox.answerOnce(path, { status, body });
const idsOf = (list: { id: number }[]) => list.map(({ id }) => id);

/**
 * Makes a new store on every call, so no profile state is carried over from an earlier `start`,
 * and one test can hold a seller's store and a buyer's. Signing in comes first because many paths
 * of the profile service contain the id of the signed-in user.
 */
async function start(key: string) {
  const store = configureStore();
  await signIn(store, sandbox, key);
  await store.dispatch(getProductsTotal());
  const { dispatch, getState } = store;
  // A function and not a value: the store replaces its state on each change, so a saved object
  // would still show the old lists.
  const state = () => getState().profile;
  const products = (tab: MyProductsTab) => state()[tab].products;
  // Page 1 replaces the products of the tab and later pages are added to it, so the pages have to
  // be loaded in order.
  const load = (tab: MyProductsTab, status: string, page = 1) =>
    dispatch(own.getMyProducts(page, 20, `&status[]=STATUS_${status}`, tab, page > 1));
  return { dispatch, getState, state, products, load };
}

test('closets are followed and unfollowed, and their pages are added to one list', async () => {
  const { dispatch, state } = await start('popular');
  // Several buttons on a page request the whole list at the same time, but it is sent only once.
  await Promise.all([dispatch(mine.getAllFollowedUsers()), dispatch(mine.getAllFollowedUsers())]);
  // Two dispatches ran side by side, but only one path may end in "/list". The path of the
  // favourite ids has the same ending, so this count only works as long as the test doesn't load
  // those.
  const requests = await sandbox.requests();
  expect(requests.filter(({ path }) => path.endsWith('/list'))).toHaveLength(1);
  expect(state()).toMatchObject({ socialUpdateRequired: true, loading: false });

  // Two pages of 20 have to cover everybody the account follows, so the comparison below needs at
  // most 40 closets.
  for (const page of [1, 2]) await dispatch(mine.getFollowedUsers(page, 20));
  const all = idsOf(state().allFollowedUsers);
  // Both sides are sorted alike, so only membership counts here. `all` is copied first because its
  // own order is compared further down.
  expect(idsOf(state().followedUsers).sort()).toEqual([...all].sort());
  // The whole list had set `socialUpdateRequired`. Page 1 without the promotion filter clears it,
  // and page 2, which is added, leaves it alone.
  expect(state()).toMatchObject({ socialTotals: { following: all.length }, socialUpdateRequired: false });
  await dispatch(mine.getFollowedUsers(1, 20, true));
  expect(state().followedUsers.every(({ promotion }) => promotion)).toBe(true);
  await dispatch(mine.getFollowerUsers(1, 20));
  expect(state().followerUsers).toHaveLength(20);

  const [first = 0, ...others] = all;
  await dispatch(mine.unfollowUser(first));
  expect(idsOf(state().allFollowedUsers)).toEqual(others);
  await dispatch(mine.followUser(first));
  // A followed closet is added at the end, so the first one comes back as the last.
  expect(idsOf(state().allFollowedUsers)).toEqual([...others, first]);
  expect(state().socialUpdateRequired).toBe(true);
});

test('products become favourites and are removed from them', async () => {
  const { dispatch, getState, state } = await start('popular');
  await dispatch(mine.getFavouriteProductIds());
  const all = state().favouriteProductsIds;
  expect(all.length).toBeGreaterThan(30);

  // The store keeps only ids of favourites, but `addToFavourites` is given the product too, so it
  // is read from the server here.
  const last = await bodyOf(productService.getProductById(all.at(-1)!.id));
  await dispatch(mine.removeFromFavourites(last.id));
  expect(state().favouriteProductsIds).toEqual(all.slice(0, -1));

  // The environment and `window` outlive this test, so the variable is deleted again right after
  // the call. `recorded` starts empty, because the check below expects exactly one event.
  process.env.EXPO_PUBLIC_SANDBOX = '1';
  window.recorded = [];
  await dispatch(mine.addToFavourites(last.id, last, getState().auth));
  delete process.env.EXPO_PUBLIC_SANDBOX;
  expect(window.recorded).toMatchObject([{ data: { token: EVENT_ADD_TO_FAVOURITES } }]);
  // Only the id is kept in the list, although the whole product was passed in.
  expect(state().favouriteProductsIds.at(-1)).toEqual({ id: last.id });
});

test('a product moves through the tabs of its seller', async () => {
  const { dispatch, products, load } = await start('seller');
  await load('sellingProducts', 'LIVE');
  // A product with an accepted offer can't be deleted.
  const [first, second, third] = products('sellingProducts').filter(({ offers }) => !offers.length);
  await dispatch(own.pauseProduct(first!.id, { status: 'STATUS_PAUSED' }, 'sellingProducts'));
  // One of the 20 loaded products has left. The paused tab hasn't been loaded yet, and a moved
  // product leaves an empty list empty, or the tab would seem to hold just this one.
  expect([products('sellingProducts').length, products('pausedProducts')]).toEqual([19, []]);

  // The next page begins with a product that the first page already had.
  const again = await dispatch(own.getMyProducts(1, 20, '&status[]=STATUS_LIVE', 'sellingProducts', true));
  expect(again).toMatchObject({ payload: { products: { length: 20 } } });
  // The tab still had 19 products, and the server's first page now holds these and one that moved
  // up, which makes 20 different ids.
  expect(new Set(idsOf(products('sellingProducts'))).size).toBe(20);

  // With the paused products loaded, the next pause has a list in which it can be seen.
  await load('pausedProducts', 'PAUSED');
  const paused = products('pausedProducts').length;
  await dispatch(getProductsTotal());
  await dispatch(own.pauseProduct(second!.id, { status: 'STATUS_PAUSED' }, 'sellingProducts'));
  expect(products('pausedProducts')[0]).toMatchObject({ id: second!.id, status: 'STATUS_PAUSED' });
  // `withMoved` drops the last product when the server has more than are loaded. This tab is
  // loaded whole, so it grows by one instead.
  expect(products('pausedProducts')).toHaveLength(paused + 1);
  await dispatch(own.resumeProduct(first!.id, { status: 'STATUS_LIVE' }, 'pausedProducts'));
  expect(products('sellingProducts')[0]).toMatchObject({ id: first!.id, status: 'STATUS_LIVE' });
  await dispatch(own.deleteProduct(third!.id));
  expect(idsOf(products('sellingProducts'))).not.toContain(third!.id);

  await load('soldProducts', 'FINISHED');
  // A product that was already republished would have `republished_as` set before the call, and
  // the last check would prove nothing.
  const sold = products('soldProducts').find((product) => !product.republished_as)!;
  await dispatch(own.republishProduct(sold.id));
  const [made] = products('sellingProducts');
  expect(made).toMatchObject({ title: sold.title, status: 'STATUS_LIVE' });
  // The sold product stays in its tab and refers to the same listing that now comes first among
  // the products on sale.
  expect(products('soldProducts').find(({ id }) => id === sold.id)?.republished_as).toEqual(made);
});

test('prices change one by one or all at once', async () => {
  const { dispatch, products, load } = await start('seller');
  await load('sellingProducts', 'LIVE');
  const { id } = products('sellingProducts').find(({ offers }) => !offers.length)!;
  // Looks the product up again on each call, because a price change puts another object into the
  // list.
  const price = () => products('sellingProducts').find((product) => product.id === id)!.final_price;
  await dispatch(own.changePrice(id, { value: 5000 }));
  expect(price()).toBe(5000);
  expect(await dispatch(changeMassiveProductPrice([id], -10))).toMatchObject({ successful: [{ id }] });
  // Ten percent off 5000 is 4500.
  expect(price()).toBe(4500);

  // A success status without the list of changed prices counts as a failure. The price then stays
  // at 4500 and doesn't become 4725.
  await answer('*/massives/prices', 201, null);
  expect(isFailure(await dispatch(changeMassiveProductPrice([id], 5)))).toBe(true);
  expect(price()).toBe(4500);
});

test('after a lost response, the next price change is sent only if it cannot change a price twice', async () => {
  const { dispatch, products, load } = await start('showroom');
  await load('sellingProducts', 'LIVE');
  const [first, second] = products('sellingProducts').filter(
    (one) => one.selling_price === one.original_price,
  );
  const priceOf = (id: number) => products('sellingProducts').find((one) => one.id === id)!.selling_price;
  // If the price is 1000, this is 1100. The test goes on from this amount, so it has to be rounded
  // as the server's prices are.
  const raised = Math.round(first!.selling_price * 1.1);
  // Lets the server carry out the raise but cuts its response, and cuts the reading of products
  // too, so the app can't find out what happened. The usual answers return only after the dispatch
  // has ended, since otherwise the result could be checked and wouldn't be unsure.
  const loseIt = async () => {
    await sandbox.answerOnce('*/massives/*', { status: 'cut', after: true });
    await sandbox.answer('/products/*', { method: 'GET', status: 'cut' });
    const last = await dispatch(changeMassiveProductPrice([first!.id], 10));
    await sandbox.answerAsUsual();
    expect(isUnsure(last)).toBe(true);
  };

  await loseIt();
  // Nothing is sent.
  expect(await dispatch(changeMassiveProductPrice([first!.id, second!.id], 50))).toMatchObject({
    successful: [{ id: first!.id, selling_price: raised }],
    sent: undefined,
  });
  // With 1000 at the start, the first product costs 1100 from the lost raise, not 1650. The second
  // keeps its price, because the 50 percent was dropped for both.
  expect([priceOf(first!.id), priceOf(second!.id)]).toEqual([raised, second!.selling_price]);

  await loseIt();
  // She has seen the new price in her list, and wants more.
  await load('sellingProducts', 'LIVE');
  // The second lost raise was carried out as well: 1000 became 1100 and then 1210. The tab shows
  // that now, so another 10 percent is a new wish and is sent.
  expect(priceOf(first!.id)).toBe(Math.round(raised * 1.1));
  expect(await dispatch(changeMassiveProductPrice([first!.id], 10))).toMatchObject({
    sent: { percentage: 10 },
  });

  await loseIt();
  // Other products can't be changed twice.
  expect(await dispatch(changeMassiveProductPrice([second!.id], 10))).toMatchObject({
    successful: [{ id: second!.id }],
    sent: { percentage: 10 },
  });
});

test('offers are answered by the seller and listed for the buyer', async () => {
  const { dispatch, products, load } = await start('seller');
  await dispatch(own.getMyOfferProducts(1, 20, false));
  // Three pages are loaded so that the products with offers also have copies among those on sale,
  // which the answers below have to change.
  for (const page of [1, 2, 3]) await load('sellingProducts', 'LIVE', page);
  const [first, second] = products('saleProducts');
  await dispatch(offer.counterOffer(first!.id, { value: first!.selling_price - 1 }));
  await dispatch(offer.rejectOffer(second!.id));
  // Both answered products leave this tab, which empties it, so the seller's account needs exactly
  // two products with an open offer.
  expect(products('saleProducts')).toEqual([]);
  // They are still on sale, and that tab has them as they are on the server.
  const known = ({ id, final_price, offers }: ProductRecord) => ({
    id,
    final_price,
    offers: offers.map(({ status, value_counter }) => ({ status, value_counter })),
  });
  // Taken before the tab is loaded again: these are the copies that the app changed by itself. The
  // comparison covers their order too.
  const copies = products('sellingProducts').map(known);
  for (const page of [1, 2, 3]) await load('sellingProducts', 'LIVE', page);
  expect(copies).toEqual(products('sellingProducts').map(known));

  const buyer = await start('buyer');
  await buyer.dispatch(mine.getMyOffers(1, 30, false));
  // The page has room for 30, so five is the full number of products with an offer from this
  // buyer.
  expect(buyer.state().offers).toHaveLength(5);
});

test('a product with an offer that is edited in one of its tabs changes in the other', async () => {
  const { dispatch, products, load } = await start('seller');
  await load('sellingProducts', 'LIVE');
  await dispatch(own.getMyOfferProducts(1, 20, false));
  // The edit is made from the tab of offers, and the check then looks at the copy in the other
  // tab.
  dispatch(own.setStateActiveTab('saleProducts'));
  // Only the first page of products on sale is loaded, so the offered product has to be one that
  // is on it.
  const offered = products('saleProducts').find(({ id }) => idsOf(products('sellingProducts')).includes(id))!;
  const sellingPrice = offered.selling_price - 500;
  await dispatch(editProduct(offered.id, { sellingPrice }));
  expect(products('sellingProducts').find(({ id }) => id === offered.id)).toMatchObject({
    final_price: sellingPrice,
    offers: [],
  });
});

test('one notification setting is changed, and the others stay', async () => {
  const { dispatch, getState } = await start('buyer');
  await dispatch(callStatsPrivate());
  const before = getState().auth.statsPrivate!.communicationsPreferences!;
  const change = { newsletter_mail: !before.newsletter_mail };
  // Sends a single setting, turned to its opposite so that there is a change whatever it was
  // before.
  await dispatch(mine.updateCommunicationPreference({ communicationsPreferences: change }));
  // Reads the settings back, so that the comparison is with what the server has kept.
  await dispatch(callStatsPrivate());
  expect(getState().auth.statsPrivate!.communicationsPreferences).toEqual({ ...before, ...change });
});

test('a later page is ignored if its tab was emptied meanwhile', async () => {
  const { dispatch, state, load } = await start('seller');
  await load('sellingProducts', 'LIVE');
  // Not awaited: the tab has to be emptied while page 2 is still on its way. If that page were
  // added afterwards, the list would begin with the second page.
  const next = load('sellingProducts', 'LIVE', 2);
  dispatch(own.resetOwnProducts());
  await next;
  expect(state()).toMatchObject({ sellingProducts: { products: [] } });
});

const tooLow = { message: 'Price too low', error: { code: 12 } };
// Each row gives a name, the creator, the status and body of the answer, the expected message, and
// whether the generic dialog opens. Following a closet leaves the error to the dialog, while a
// price or a stock hands its message to the page. A 200 with an empty body object is a failure too
// when following.
test.each([
  ['no closet', () => mine.followUser(5), 200, {}, undefined, true],
  ['a refused closet', () => mine.followUser(5), 400, { message: 'x' }, undefined, true],
  ['a price', () => own.changePrice(5, { value: 1 }), 400, tooLow, 'Price too low', false],
  [
    'a stock without an answer',
    () => own.changeStock(5, { value: 1 }),
    'cut' as const,
    {},
    'Algo salió mal. Vuelve a intentarlo',
    false,
  ],
])(
  'the generic error dialog opens, unless the page shows the error itself: %s',
  async (_, creator, status, body, message, dialog) => {
    const { dispatch, getState } = await start('seller');
    // The pattern is wide, so that it fits both `/follows/5` and `/products/5/prices`. It is set
    // after `start`, or a call made while signing in could use up the answer.
    await answer('*/5*', status, body);
    const last = await dispatch(creator());
    expect(isFailure(last)).toBe(true);
    if (message) expect(last).toMatchObject({ payload: { errMessage: message } });
    expect(getState().auth.withError).toBe(dialog);
  },
);
