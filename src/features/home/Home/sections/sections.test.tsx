/*
 * Renders rows against the sandbox and counts the requests that reach it, to check when products
 * and closets are loaded. `open` puts the sections into a store and renders them with no row in
 * view; `show` then names the rows that are. A request that has to fail is announced with
 * `failOnce` before the step that sends it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { HomeSectionRecord } from '~/base/records/home';
import { useAppSelector } from '~/state/hooks';
import { getHomeStructure } from '~/state/home/families';
import { configureStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { HomeSection } from './HomeSection';

const sandbox = withSandbox();
const asked = async (path: string) => (await sandbox.requests(path)).length;

const products = (title: string): HomeSectionRecord => ({
  type: 'products',
  title,
  source: `/api/es_ar/products?pageSize=3&sort=${title}`,
  target: '/productos',
});
const closets = (title: string, path: string): HomeSectionRecord => ({
  type: 'users',
  title,
  source: `/api/es_ar${path}`,
  target: '/vestidores',
});

/**
 * Takes the place of the list. It reads the sections from the store, so a finished request changes
 * the row, but `load` comes from the test and not from scrolling.
 */
function Page({ loaded }: { loaded: number[] }) {
  return useAppSelector(({ home }) => home.homeStructure).map((section, place) => (
    <HomeSection key={place} section={section} sectionId={place} load={loaded.includes(place)} />
  ));
}

function open(sections: HomeSectionRecord[], store = configureStore()) {
  // Fills `homeStructure` as an answer of the server would, without a request.
  store.dispatch(getHomeStructure.done({ response: sections }));
  const page = (loaded: number[]) => (
    <Provider store={store}>
      <Page loaded={loaded} />
    </Provider>
  );
  render(page([]));
  return {
    store,
    // Called without places, it takes every row out of view. A row has to leave before it can come
    // into view again and count as a new time.
    show: (...places: number[]) => act(async () => screen.rerender(page(places))),
    productsOf: (place: number) => store.getState().home.homeStructure[place]?.products,
  };
}

const failOnce = (path: string) => sandbox.answerOnce(path, { status: 500 });
const retry = async () => fireEvent.press(await screen.findByRole('button', { name: 'Reintentar' }));

test('products are loaded once, when in view; after a failure "Reintentar" or the next view tries again', async () => {
  const { show, productsOf } = open([products('new'), products('likes')]);
  expect(await asked('/products')).toBe(0);
  await failOnce('/products?*');
  await show(0);
  await failOnce('/products?*');
  await retry();
  await screen.findByRole('button', { name: 'Reintentar' });
  await show();
  await show(0);
  await waitFor(() => expect(productsOf(0)).toHaveLength(3));
  expect(await screen.findAllByRole('button', { name: /, talle / })).not.toHaveLength(0);

  await show();
  await show(0);
  // The three requests are the failed first view, the failed retry and the view that succeeded.
  // The last `show(0)` adds none, because the products are there by then.
  expect(await asked('sort=new')).toBe(3);
  expect(await asked('sort=likes')).toBe(0);
});

test('closets are for members, each row with those of its own source', async () => {
  const premium = closets('Vestidores premium', '/users?pageSize=2&role[]=ROLE_PREMIUM');
  // The cast lets a type through that `kinds` doesn't have, to check that such a row renders
  // nothing.
  const guest = open([premium, { ...closets('', ''), type: 'x' as 'users' }]);
  await guest.show(0, 1);
  expect(screen.toJSON()).toBeNull();
  expect(await asked('/users?')).toBe(0);

  const store = configureStore();
  await signIn(store, sandbox, 'seller');
  // The path contains the member's id, so it can be built only after `signIn`.
  const own = `/followers/${store.getState().auth.user}?page=1`;
  // Only the row of followers fails. The premium row has to fill all the same, and with its own
  // closets.
  await failOnce('/followers/*');
  const member = open([closets('Te siguen', own), premium], store);
  await member.show(0, 1);
  await screen.findByText('Vestidores premium');
  expect(store.getState().home.homeStructure[1]?.closets?.map(({ type }) => type)).toEqual(
    Array(2).fill('ROLE_PREMIUM'),
  );
  await retry();
  await waitFor(() => expect(store.getState().home.homeStructure[0]?.closets).toBeDefined());
  screen.getByText('Te siguen');
});
