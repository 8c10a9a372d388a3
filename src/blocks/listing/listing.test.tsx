/*
 * Runs the listings in the app against a sandbox server and judges them mainly by the queries that
 * reach it: how many, in which order and with which filters. The tests open a page with
 * `openInTab` or `goTo`, change something through params, presses or the store, and wait with
 * `arrives`. Counts are totals for the whole test, so a later step includes the requests of the
 * earlier ones.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { freshKey } from '~/navigation/freshKey';
import { navigate } from '~/navigation/navigation';
import { logout } from '~/state/auth/logout';
import { isLoading } from '~/state/core/request';
import { getProducts, saveFilters as saveProductFilters, saveSort } from '~/state/product/creators';
import { getUsers, saveFilters as saveClosetFilters } from '~/state/users/creators';
import { arrivesAt, dispatch, goBack, goTo, press, scrollToEnd, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';

const { sandbox, store } = withApp();

const openInTab = (screen: 'BuyProducts' | 'BuyClosets', params?: object) =>
  goTo('Comprar', { screen, params } as Parameters<typeof navigate<'Comprar'>>[1]);

/** The queries of all requests for the list of products or closets so far, without those of the home page. */
async function searches(path = 'products') {
  // `/products?pageSize=40&page=1&sort=new` becomes `page=1&sort=new`. The page size is part of
  // the prefix, so a request to the same path with a size of 10 is left out.
  const requests = await sandbox.requests();
  return requests
    .map((request) => request.path)
    .filter((asked) => asked.startsWith(`/${path}?pageSize=${path === 'users' ? 20 : 40}`))
    .map((asked) => asked.slice(asked.indexOf('&') + 1));
}
/**
 * Waits for the exact total, then until neither list is loading, because the sandbox can know a
 * request before the store has its answer. Returns the newest query. A surplus request that is
 * sent after the total has matched goes unnoticed here.
 */
const arrives = async (count: number, path?: string) => {
  await waitFor(async () => expect(await searches(path)).toHaveLength(count));
  await waitFor(() => expect(isLoading(getProducts) || isLoading(getUsers)).toBe(false));
  return (await searches(path)).at(-1);
};

test('the params of a listing are in its first request, and no other request is sent', async () => {
  await openInTab('BuyProducts', { category: 7 });
  expect(await arrives(1)).toBe('page=1&sort=relevance&followings=0&category[]=7');
  await screen.findByRole('button', { name: 'Filtrar (1)' });
  await openInTab('BuyProducts', { category: null, brand: 15, query: 'H%26M%20100%25', sort: 'new' });
  // Null takes back the category of the first opening. The encoded query goes out unchanged, not
  // encoded twice, while the store holds it decoded.
  expect(await arrives(2)).toBe('page=1&sort=new&followings=0&query=H%26M%20100%25&brand[]=15');
  expect(store.getState().searches.searchText).toBe('H&M 100%');
});

test('a listing keeps its list under other pages, and gets its filters back from another listing', async () => {
  await openInTab('BuyProducts', { minPrice: 100, sort: 'price_asc' });
  await arrives(1);
  await goTo('ProductDetailScreen', { productId: 1 });
  // The shared filters change while another page is on top. On the way back the listing restores
  // its own, and the unchanged total shows that this starts no search.
  act(() => {
    store.dispatch(saveProductFilters({ maxPrice: '5' }));
  });
  await goBack();
  expect(store.getState().product.buyFilters).toMatchObject({ minPrice: '100' });
  expect(await searches()).toHaveLength(1);

  await goTo('ProductDetailScreen', { productId: 1 });
  // The fresh key opens a second listing on top instead of returning to the first. Its products
  // replace those in the store, so the way back to the first costs a third request, with the old
  // price and order.
  await goTo('BuyProducts', { brand: 3, goBack: true, key: freshKey() });
  expect(await arrives(2)).toContain('brand[]=3');
  await press('Volver');
  await press('Volver');
  expect(await arrives(3)).toBe('page=1&sort=price_asc&followings=0&minPrice=100');
});

test('while its filter screen is open, a listing searches again after each change', async () => {
  await openInTab('BuyProducts');
  await arrives(1);
  await press('Filtrar');
  await arrivesAt('ProductFilterByBuy');
  act(() => {
    store.dispatch(saveProductFilters({ brands: [4] }));
  });
  expect(await arrives(2)).toContain('brand[]=4');
  // With a product page on top, a new order sends nothing: the total stays at 2.
  await goTo('ProductDetailScreen', { productId: 1 });
  act(() => {
    store.dispatch(saveSort('likes'));
  });
  expect(await searches()).toHaveLength(2);
});

test('the back arrow clears the filters and opens the page below, or else the Buy tab', async () => {
  await goTo('BuyProducts', { brand: 3 });
  await arrives(1);
  await press('Volver');
  await arrivesAt('BuyScreen');
  expect(store.getState().product).toMatchObject({ buyFilters: {}, buySort: null, products: {} });
  // Emptying the filters also changes the store, but must not make the closing listing search
  // again.
  expect(await searches()).toHaveLength(1);
});

test("a closet's page may empty the filters that it shares with the list of closets", async () => {
  await openInTab('BuyClosets', { role: 'ROLE_SHOWROOM' });
  expect(await arrives(1, 'users')).toBe('page=1&sort=best&role[]=ROLE_SHOWROOM');
  await goTo('ClosetDetailScreen', { userId: 1 });
  act(() => {
    store.dispatch(saveClosetFilters({}));
  });
  await openInTab('BuyClosets');
  await arrivesAt('BuyClosets');
  expect(store.getState().user.buyFilters).toMatchObject({ closetTypes: ['ROLE_SHOWROOM'] });
  // The list still fits the restored filters, so opening it again needs no request.
  expect(await searches('users')).toHaveLength(1);
});

test('a first page that failed can be requested again', async () => {
  await sandbox.answerOnce('/products?pageSize=40*', { status: 500 });
  await openInTab('BuyProducts', { users: 'followings' });
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('Reintentar');
  await arrives(2);
  await waitFor(() => expect(store.getState().product.products.items).toBeDefined());
});

test('a search without results says so, and after a failure the earlier list is not shown', async () => {
  await openInTab('BuyProducts', { query: 'xilofón' });
  await screen.findByText('No encontramos nada para "xilofón"');
  await sandbox.answerOnce('/products?pageSize=40*', { status: 500 });
  act(() => {
    store.dispatch(saveProductFilters({}));
  });
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await screen.findAllByRole('button', { name: /, talle / });
  act(() => {
    store.dispatch(saveProductFilters({ maxPrice: '1' }));
  });
  // The first message quoted the search text. Here the filters were emptied before, so there is no
  // text to quote.
  await screen.findByText('No encontramos nada con estos filtros');
});

test('the favourites are those of the signed-in user, and a guest has to sign in first', async () => {
  await goTo('Favourites');
  await arrivesAt('LoginOrRegister');
  expect(store.getState().auth.lastRoute).toBeNull();
  expect(await searches()).toEqual([]);
  await act(() => signIn(store, sandbox));
  await goTo('Favourites');
  const { user } = store.getState().auth;
  expect(await arrives(1)).toBe(`page=1&sort=added_favorites_desc&followings=0&added_favorites[]=${user}`);
});

const rows = () => store.getState().product.products.items ?? [];
const scroll = () => scrollToEnd(screen.getAllByRole('button', { name: /, talle / })[0]!);

test('on a slow line each page is requested once, also if the user opens a product or changes the order meanwhile', async () => {
  await openInTab('BuyProducts');
  await arrives(1);
  await sandbox.answerOnce('/products?pageSize=40&page=2*', { delay: HELD });
  await scroll();
  await goTo('ProductDetailScreen', { productId: rows()[0]!.id });
  await screen.findByRole('button', { name: 'Comentar' });
  await goBack();
  // Page 2 is still held back, so this scroll must not request it again. After its release there
  // are 2 × 40 = 80 rows.
  await scroll();
  await sandbox.sendLate();
  await waitFor(() => expect(rows()).toHaveLength(80));
  await scroll();
  await arrives(3);
  expect(rows()).toHaveLength(120);

  // Page 4 of the old order answers after 300 ms, while page 1 of the new order takes 600 ms. It
  // must neither join the new list nor advance its page number: the next scroll asks for page 2,
  // which makes 40 + 40 = 80 rows.
  await sandbox.answerOnce('/products?pageSize=40&page=4*', { delay: 300 });
  await sandbox.answerOnce('/products?pageSize=40&page=1*', { delay: 600 });
  await scroll();
  await dispatch(saveSort('new'));
  await arrives(5);
  await scroll();
  await arrives(6);
  expect(rows()).toHaveLength(80);
  const pages = (await searches()).map((query) => query.slice(0, 'page=1'.length));
  expect(pages).toEqual(['page=1', 'page=2', 'page=3', 'page=4', 'page=1', 'page=2']);
});

test('after a sign-out, nobody finds the last member’s search and filters', async () => {
  await act(() => signIn(store, sandbox));
  await openInTab('BuyProducts', { minPrice: 100, query: 'saco' });
  await arrives(1);
  await goTo('Home');
  await dispatch(logout());
  await goTo('Comprar');
  await arrivesAt('BuyScreen');
  await openInTab('BuyProducts', {});
  // Neither `minPrice` nor `query` is left, although the opening passes no params that would
  // replace them.
  expect(await arrives(2)).toBe('page=1&sort=relevance&followings=0');
});
