/*
 * Checks the search of the home page from the header to the page of results: what the typed text
 * turns into, what is remembered as a recent search, and when the panel disappears. The tests work
 * through the whole app and read the params of the route they arrive at.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { getBrands } from '~/state/brand/creators';
import { saveSearch } from '~/state/searches/creators';
import { arrivesAt, dispatch, press, pressOn, withApp } from '~/testing/app';

const { store } = withApp();
const field = () => screen.getByPlaceholderText('Buscar');
/**
 * The async act also lets promises that the event has started run on before the test continues.
 */
const write = (text: string) => act(async () => void fireEvent.changeText(field(), text));
const submit = () => act(async () => void fireEvent(field(), 'submitEditing'));
const choose = (kind: string) => press(kind, 'radio');
/** Presses one of two buttons with the same name: the page behind the panel has them too. */
const touch = (name: string, place: number) => pressOn(screen.getAllByRole('button', { name })[place]!);

test('a brand’s name opens its products, any other text searches for it, in closets too', async () => {
  await dispatch(getBrands());
  const brand = store.getState().brand.brands[3]!;
  // Does one whole search and returns the params of the page it leads to. The pattern accepts any
  // label that begins with "Buscar", because the header adds the last text to it.
  const search = async (text: string, kind: string, page: string) => {
    await press(/^Buscar/);
    await choose(kind);
    await write(text);
    await submit();
    await arrivesAt(page);
    expect(screen.queryByRole('radio', { name: kind })).toBeNull();
    return currentRoute()?.params;
  };
  // In capitals, to show that a brand is found whatever the case of the letters.
  const name = brand.name.toUpperCase();
  expect(await search(name, 'En productos', 'BuyProducts')).toMatchObject({ brand: brand.id, query: null });
  await press(/Home/);
  // The space at the end is trimmed first. Then "%" becomes "%25" and the inner space "%20", while
  // searchText keeps the readable form.
  expect(await search('50% off ', 'En productos', 'BuyProducts')).toMatchObject({
    searchText: '50% off',
    query: '50%25%20off',
    brand: null,
  });
  await press(/Home/);
  expect(await search('H&M', 'En vestidores', 'BuyClosets')).toMatchObject({ query: 'H%26M' });
  await press(/Home/);
  expect(await search('', 'En vestidores', 'BuyClosets')).toMatchObject({ query: '' });
  // The newest search comes first, each tab has its own list, and the empty search is not
  // remembered.
  expect(store.getState().searches).toMatchObject({ products: ['50% off', name], closets: ['H&M'] });
});

test('one press on a recent search repeats it, whatever stood in the field', async () => {
  // "vestido" is saved last and so stands first. Repeating "jean" moves it to the front without a
  // second entry.
  act(() => ['jean', 'vestido'].forEach((text) => store.dispatch(saveSearch(text, 'products'))));
  await press('Buscar');
  await write('camp');
  // Pressing outside the field takes its focus away, and the recent search must still react to the
  // first press after that.
  await act(async () => void fireEvent(field(), 'blur'));
  await press('jean');
  await arrivesAt('BuyProducts');
  expect(store.getState().searches).toMatchObject({ searchText: 'jean', products: ['jean', 'vestido'] });
});

test('after the panel is closed, the header shows its text, and no panel covers the next page', async () => {
  await press('Buscar');
  await write('campera');
  await touch('Volver', 0);
  expect(currentRoute()?.name).toBe('Home');
  // The closed panel leaves its text in the label of the header.
  await press('Buscar, campera');
  // The bag of a guest leads to the sign-in, which the panel must not cover.
  await touch('Carrito', 1);
  await arrivesAt('LoginOrRegister');
  expect(screen.queryByPlaceholderText('Buscar')).toBeNull();
});
