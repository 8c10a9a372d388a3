/*
 * Opens the tabs of the buying page against a sandbox server and checks where presses and searches
 * lead. Most checks compare the current route and its params through `opened`. The others look at
 * the remembered searches, at recovery after a failed request and at which pages of showrooms were
 * requested.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ClosetRecord } from '~/base/records/catalogue';
import { currentRoute } from '~/navigation/navigation';
import { getBrands } from '~/state/brand/creators';
import { getUsers } from '~/state/users/creators';
import { dispatch, goBack, press, scrollToEnd, withScreen } from '~/testing/app';

const { sandbox, store, open } = withScreen('BuyScreen');

const openTab = async (tab: string) => {
  await open();
  fireEvent.press(await screen.findByRole('radio', { name: tab }));
};
/**
 * `submitEditing` is the event that starts a search; changing the text alone doesn't.
 */
const search = async (field: string, text: string) => {
  const input = await screen.findByPlaceholderText(field);
  fireEvent.changeText(input, text);
  fireEvent(input, 'submitEditing');
};
/** The name of the open page and its params, without those that are null. */
const opened = () => {
  const { name, params = {} } = currentRoute()!;
  return [name, Object.fromEntries(Object.entries(params).filter(([, value]) => value !== null))];
};

/**
 * `toEqual` compares arrays in order, so this must list the promotions in the same order as the
 * page sends them.
 */
const promotions = [
  'FORTY_PERCENT',
  'THIRTY_PERCENT',
  'TWENTY_PERCENT',
  'THREE_FOR_TWO',
  'TWO_FOR_ONE',
  'FREE_SHIPPING',
];

// Each case gives the tab, the row to press, the listing it opens and the params. `{}` means that
// the route got no param other than null, so the listing is unfiltered.
test.each([
  ['Productos', 'EN PROMO HOY', 'BuyProducts', { promo: promotions }],
  ['Productos', 'VER TODO', 'BuyProducts', {}],
  ['Zudevovoes', /SHOWROOMS/, 'BuyClosets', { role: 'ROLE_SHOWROOM' }],
  ['Zudevovoes', /SOLIDARIOS/, 'BuyClosets', { subTypes: 'ROLE_SOLIDARY' }],
  ['Zudevovoes', 'EN PROMO HOY', 'BuyClosets', { promo: promotions }],
  ['Zudevovoes', 'VER TODO', 'BuyClosets', {}],
])('%s: %s', async (tab, row, listing, params) => {
  await openTab(tab);
  await press(row);
  expect(opened()).toEqual([listing, params]);
});

test('a product search knows a brand by its whole name; an empty one stays on the page', async () => {
  // The id below is read from the store, so the brands must be loaded before the tab opens.
  await dispatch(getBrands());
  const { id } = store.getState().brand.brands.find(({ name }) => name === 'Hilo Rojo')!;
  await openTab('Productos');
  await search('Buscar en productos', '');
  expect(opened()).toEqual(['BuyScreen', {}]);
  await search('Buscar en productos', 'hilo ROJO');
  // The text differs from the brand's name just in case, so the brand's id is passed and no
  // `query`.
  expect(opened()).toEqual(['BuyProducts', { brand: id, searchText: 'hilo ROJO' }]);
  await goBack();
  await search('Buscar en productos', 'Hilo Rojo & 100%');
  // With more text after the name it is no longer a brand, so it becomes a query. The spaces turn
  // into %20, & into %26 and % into %25.
  expect(opened()).toMatchObject(['BuyProducts', { query: 'Hilo%20Rojo%20%26%20100%25' }]);
  // The newest search comes first, as typed and not encoded. The empty one isn't there.
  expect(store.getState().searches.products).toEqual(['Hilo Rojo & 100%', 'hilo ROJO']);
});

test('a closet search without a text shows all closets and is not remembered', async () => {
  await openTab('Zudevovoes');
  await search('Buscar en vestidores', '');
  // `query` is an empty string here and not null, so `opened` keeps it.
  expect(opened()).toEqual(['BuyClosets', { searchText: '', query: '' }]);
  await goBack();
  await search('Buscar en vestidores', 'ana');
  expect(opened()).toEqual(['BuyClosets', { searchText: 'ana', query: 'ana' }]);
  expect(store.getState().searches.closets).toEqual(['ana']);
});

test('categories lead down to their products, and leaving the search field starts no search', async () => {
  await openTab('Productos');
  await screen.findByText('MUJER');
  const mujer = store.getState().category.categoryStruct![0]!;
  const ropa = mujer.sub_categories[0]!;

  const field = screen.getByPlaceholderText('Buscar en productos');
  fireEvent.changeText(field, 'vestido');
  // The field loses the focus without being submitted. A search started by either event would have
  // opened a listing instead of the subcategories expected below.
  fireEvent(field, 'endEditing');
  fireEvent(field, 'blur');
  await press('MUJER');
  expect(opened()).toEqual(['SubCategories', { category: mujer }]);
  await press('ROPA');
  expect(screen.getByText('Bikinis')).toBeOnTheScreen();
  expect(screen.queryByText('Disfraces')).toBeNull();
  await press('Vestidos');
  // Both listings below share these two ids. Pressing a row adds the third level, while a search
  // from the page above has no third level and covers all of `ropa`.
  const level = { category: mujer.id, sub_category: ropa.id };
  expect(opened()).toEqual(['BuyProducts', { ...level, sub_sub_category: ropa.sub_sub_categories[0]!.id }]);
  await goBack();
  await search('Buscar en ropa', 'de fiesta');
  expect(opened()).toEqual(['BuyProducts', { ...level, searchText: 'de fiesta', query: 'de%20fiesta' }]);
});

test('categories that fail to load can be requested again', async () => {
  // Set before the tab opens, because opening it already sends the request.
  await sandbox.answer('/categories/tree', { status: 500 });
  await openTab('Productos');
  await screen.findByText('Reintentar');
  await sandbox.answerAsUsual();
  await press('Reintentar');
  expect(await screen.findByText('KIDS')).toBeOnTheScreen();
});

test('showrooms that fail to load can be requested again', async () => {
  // Matches the first page of a closet list by role, which is the request that fills this tab.
  await sandbox.answer('/users?pageSize=20&page=1&role*', { status: 500 });
  await openTab('Showrooms');
  await screen.findByText('Reintentar');
  await sandbox.answerAsUsual();
  await press('Reintentar');
  expect((await screen.findAllByRole('button', { name: 'Seguir' })).length).toBeGreaterThan(0);
});

test('the showrooms come page by page, and are still there after another search for closets', async () => {
  // Pages 1 and 2 have 20 closets and page 3 has 5, which makes the total of 45. Ids start at 100,
  // 200 and 300, so no two pages share one.
  const showrooms = (page: number): ClosetRecord[] =>
    Array.from({ length: page < 3 ? 20 : 5 }, (_, i) => ({
      id: page * 100 + i,
      username: `showroom${page}-${i}`,
      roles: [],
      followers_total: 0,
      products: [],
    }));
  for (const page of [1, 2, 3]) {
    const body = { items: showrooms(page), total: 45, facets: {} };
    await sandbox.answer(`/users?pageSize=20&page=${page}&role*SHOWROOM`, { body });
  }
  // Gives the page numbers requested with a role, in order. `&role` must follow the number
  // directly, so the `getUsers` request below isn't counted.
  const asked = async () => {
    const requests = await sandbox.requests();
    return requests.flatMap(({ path }) => /page=(\d)&role/.exec(path)?.[1] ?? []);
  };

  await openTab('Showrooms');
  await screen.findByText('showroom1-0');
  await search('Buscar en showrooms', 'sur');
  expect(opened()).toEqual(['BuyClosets', { role: 'ROLE_SHOWROOM', query: 'sur' }]);
  // Loads a different list of closets into the store. The showrooms must not be replaced by it.
  await dispatch(getUsers('?pageSize=5&page=1'));
  await goBack();
  expect(screen.getByText('showroom1-0')).toBeOnTheScreen();
  // Still one request, so coming back didn't load the first page again.
  expect(await asked()).toEqual(['1']);

  // The pages expected after each of three scrolls. The third adds none, because 20 + 20 + 5 = 45
  // closets are already there.
  for (const pages of [
    ['1', '2'],
    ['1', '2', '3'],
    ['1', '2', '3'],
  ]) {
    await scrollToEnd(screen.getByText('showroom1-0'));
    await waitFor(async () => expect(await asked()).toEqual(pages));
    // Waits until the loading row is gone, so the next scroll doesn't come while a page is still
    // being added.
    await waitFor(() => expect(screen.queryByLabelText('Cargando más')).toBeNull());
  }
});
