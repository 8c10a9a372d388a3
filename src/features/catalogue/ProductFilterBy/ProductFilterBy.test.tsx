/*
 * Tests the filters of products, favourites and closets by using the whole app against a sandbox.
 * Options are pressed by their labels, and the effect is read from the query of the last list
 * request, from the store or from the screen. Requests don't go out at the moment of a press, so
 * queries are awaited with `waitFor` instead of being compared at once. Tests that need a member
 * sign in before they open a page.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { arrivesAt, goBack, goTo, press, type, withApp } from '~/testing/app';
import { signIn } from '~/testing/signIn';

const { sandbox, store } = withApp();

/** Presses an option. Most of them are checkboxes, but a category is a radio button. */
const touch = (name: string, role = 'checkbox') => press(name, role);
/** The query of the last request for this list, without its page and its order. */
const lastSearch = async (list: 'products' | 'users') => {
  const last = (await sandbox.requests(`/${list}?pageSize`)).at(-1)!;
  // Decoding turns `%5B%5D` back into `[]`, so that expected queries can be written plainly. The
  // split keeps what follows the sort order: `...&sort=x&followings=0` gives `&followings=0`.
  return decodeURIComponent(last.path).split(/&sort=\w+/)[1];
};
const asks = (list: 'products' | 'users', query: string) =>
  waitFor(async () => expect(await lastSearch(list)).toBe(query));

test('each change searches again, and a price that is still being typed counts when the page closes', async () => {
  await act(async () => void (await signIn(store, sandbox)));
  // This can be read only after signing in, because the store has no user before.
  const followings = `&followings=${store.getState().auth.user}`;
  await goTo('Comprar', { screen: 'BuyProducts', params: { query: 'negro' } });
  await asks('products', '&followings=0&query=negro');
  await press(/^Filtrar/);
  await touch('Premium');
  await asks('products', '&followings=0&query=negro&role[]=ROLE_PREMIUM');
  await touch('Zudevovoes que seguís');
  await asks('products', `${followings}&query=negro&role[]=ROLE_PREMIUM`);

  await press('Limpiar filtros');
  // The query is compared as a whole, so this also shows that the search text `negro` is gone.
  await asks('products', '&followings=0');
  expect(store.getState().product.buyFilters).toEqual({ categoryId: 'all' });
  expect(store.getState().searches.searchText).toBeNull();
  await press('Crear Alerta');
  screen.getByText('Tenés que seleccionar al menos dos filtros.');
  await press('OK');

  await touch('Kids', 'radio');
  await touch('Bebés', 'radio');
  // Only the shape is checked, so the test doesn't depend on the ids. Pressing Kids a second time
  // must then drop both the category and its subcategory.
  await waitFor(async () => expect(await lastSearch('products')).toMatch(/&category.+&sub_category/));
  await touch('Kids', 'radio');
  await asks('products', '&followings=0');

  // The price is typed but not submitted, so leaving the page has to apply it.
  await type('Precio mínimo', '5000');
  await press('Aplicar filtros');
  await arrivesAt('BuyProducts');
  await asks('products', '&followings=0&minPrice=5000');

  // No product can cost less than 300 and more than 5000: the maximum is ignored, and its field is empty the next time.
  await press('Filtrar (1)');
  await type('Precio máximo', '300');
  await press('Volver');
  await press('Filtrar (1)');
  expect(['mínimo', 'máximo'].map((bound) => screen.getByLabelText(`Precio ${bound}`).props.value)).toEqual([
    '5000',
    '',
  ]);
  await type('Precio máximo', '9000');
  await press('Volver');
  await asks('products', '&followings=0&minPrice=5000&maxPrice=9000');
});

test('a second size can be added after coming back to the filters', async () => {
  await goTo('Comprar', { screen: 'BuyProducts', params: {} });
  await press(/^Filtrar/);
  await screen.findByRole('checkbox', { name: 'XS' });
  await touch('XS');
  await waitFor(async () => expect(await lastSearch('products')).toMatch(/&size\[\]=\d+$/));
  await press('Aplicar filtros');
  await press('Filtrar (1)');
  await touch('S');
  // Two sizes in a row at the end of the query: the one from the first visit must have been kept,
  // not replaced by the second.
  await waitFor(async () => expect(await lastSearch('products')).toMatch(/(&size\[\]=\d+){2}$/));
});

test('clearing the filters of one list does not change the options of another', async () => {
  await act(async () => void (await signIn(store, sandbox)));
  // The number of checkboxes stands in for the set of options. It is compared only once neither
  // list is loading, which `clear` waits for.
  const kinds = () => screen.getAllByRole('checkbox').length;
  const clear = async () => {
    await press(/^Filtrar/);
    await screen.findByRole('radio', { name: 'Mujer' });
    await press('Limpiar filtros');
    await waitFor(() =>
      expect(store.getState().product.loading || store.getState().favorites.loading).toBe(false),
    );
    const offered = kinds();
    await press('Aplicar filtros');
    return offered;
  };
  await goTo('BuyProducts');
  const all = await clear();
  await goTo('Favourites');
  expect(await clear()).toBeLessThan(all);
  await goBack();
  await press(/^Filtrar/);
  // Clearing the favourites in between must leave this list with as many options as it had before.
  expect(kinds()).toBe(all);
});

test('an alert can be created from two filters', async () => {
  await act(async () => void (await signIn(store, sandbox)));
  await goTo('Comprar', { screen: 'BuyProducts', params: {} });
  await press(/^Filtrar/);
  await screen.findByRole('checkbox', { name: 'Usado' });
  await touch('Usado');
  // The condition and the category make two filters, the fewest that an alert accepts.
  await touch('Kids', 'radio');
  await press('Crear Alerta');
  await type('Título para la alerta', 'Para Lola');
  await press('Guardar');
  await screen.findByText('Configuraste tu alerta "Para Lola"!');
  await press('Administrar alertas');
  await arrivesAt('AlertClothes');
  await screen.findByText('Para Lola');
});

test('the filters for closets offer only types that exist, and choosing one searches again', async () => {
  await goTo('Comprar', { screen: 'BuyClosets', params: { minFollowers: 1 } });
  await asks('users', '&minFollowers=1');
  await press(/^Filtrar/);
  await screen.findByRole('checkbox', { name: 'Celebrity' });
  expect(screen.queryByRole('checkbox', { name: 'Marketplace' })).toBeNull();
  await touch('Solidaria');
  // An exact match again: the `minFollowers=1` that the page was opened with must no longer be
  // sent.
  await asks('users', '&subTypes[]=ROLE_SOLIDARY');
  await press('Aplicar filtros');
  await arrivesAt('BuyClosets');
});
