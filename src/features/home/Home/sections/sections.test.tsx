import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { HomeSectionRecord } from '~/base/records/home';
import { useAppSelector } from '~/state/hooks';
import { getHomeStructure } from '~/state/home/families';
import { configureStore } from '~/state/store';
import { withSandbox } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';
import { HomeSection } from './HomeSection';

const sandbox = withSandbox();
const asked = async (path: string) => {
  const requests = (await sandbox.control('GET', '/requests')) as { path: string }[];
  return requests.filter((request) => request.path.includes(path)).length;
};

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

function Page({ loaded }: { loaded: number[] }) {
  return useAppSelector(({ home }) => home.homeStructure).map((section, place) => (
    <HomeSection key={place} section={section} sectionId={place} load={loaded.includes(place)} />
  ));
}

function open(sections: HomeSectionRecord[], store = configureStore()) {
  store.dispatch(getHomeStructure.done({ response: sections }));
  const page = (loaded: number[]) => (
    <Provider store={store}>
      <Page loaded={loaded} />
    </Provider>
  );
  render(page([]));
  return {
    store,
    show: (...places: number[]) => act(async () => screen.rerender(page(places))),
    productsOf: (place: number) => store.getState().home.homeStructure[place]?.products,
  };
}

test('products are asked for once, when in view, and again after a failure at the next look', async () => {
  const { store, show, productsOf } = open([products('new'), products('likes')]);
  const settled = () => waitFor(() => expect(store.getState().home.loading).toBe(false));
  expect(await asked('/products')).toBe(0);
  await sandbox.control('POST', '/rules', { path: '/products?*', status: 500, times: 1 });
  await show(0);
  await settled();
  expect(productsOf(0)).toBeUndefined();

  await show();
  await show(0);
  await waitFor(() => expect(productsOf(0)).toHaveLength(3));
  expect(await screen.findAllByRole('button', { name: /, talle / })).not.toHaveLength(0);

  await show();
  await show(0);
  await settled();
  expect(await asked('sort=new')).toBe(2);
  expect(await asked('sort=likes')).toBe(0);
});

test('closets are for members: those who follow her, or whom she may like', async () => {
  const guest = open([
    closets('Para seguir', '/users/1/recommend'),
    { ...closets('', ''), type: 'x' as 'users' },
  ]);
  await guest.show(0, 1);
  expect(screen.toJSON()).toBeNull();
  expect(await asked('recommend')).toBe(0);

  const store = configureStore();
  await signIn(store, sandbox, 'seller');
  const own = `/followers/${store.getState().auth.user}?page=1`;
  const member = open([closets('Te siguen', own), closets('Para seguir', '/anything')], store);
  await member.show(0, 1);
  await screen.findByText('Te siguen');
  await screen.findByText('Para seguir');
  expect(await asked('anything')).toBe(0);
});
