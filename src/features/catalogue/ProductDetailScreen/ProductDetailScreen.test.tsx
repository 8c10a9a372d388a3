/*
 * Opens products in the running app and compares the requests sent with what is on display and in
 * the store. The tests share one pattern: `asked` empties the log, an action follows, and the next
 * `asked` returns just what that action caused. They cover when the lower sections load, how long
 * a stored product stays fresh, and how the page recovers from a failure, a missing product or an
 * emptied store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createLinkRouter } from '~/links/router';
import { logoutDone } from '~/state/auth/signInFamilies';
import { getProductById } from '~/state/product/creators';
import { productService } from '~/state/product/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, press, type, withScreen } from '~/testing/app';
import { openProduct } from '~/navigation/openPage';

// Starts with a page that sends no requests.
const { sandbox, store, open: openGuide } = withScreen('ProtectedPurchase');
// Each test thus has a page below the product, to which `goBack` can return.
beforeEach(() => openGuide());

const MINUTE = 60_000;

/**
 * Makes a path fail with status 500. With `times` set to 1, the first request fails and the retry
 * gets the real answer.
 */
const rule = (path: string, times?: number) => sandbox.answer(path, { status: 500, times });

/** The paths of the requests since the last call. */
async function asked() {
  // Reading also empties the log, so a second call in a row returns nothing.
  const requests = await sandbox.requests();
  await sandbox.forgetRequests();
  return requests.map(({ path }) => path);
}
const aProduct = async () => (await bodyOf(productService.getProducts('?pageSize=1'))).items[0]!;
const open = (id: number) => act(async () => openProduct(id));
const isShown = (title: string) => screen.findByRole('header', { name: title });
/**
 * Waits for the button first, as it appears only after the failed answer has arrived.
 */
const retry = async () => {
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('Reintentar');
};
/**
 * A move of a single pixel is enough to count as a scroll. The event is fired at a text inside the
 * page and finds the scroll handler among its ancestors.
 */
const scroll = () =>
  act(async () => {
    const contentOffset = { x: 0, y: 1 };
    fireEvent.scroll(screen.getByText('Compra protegida'), { nativeEvent: { contentOffset } });
  });

test('the lower sections load at a scroll, and keep the product fresh for 20 minutes', async () => {
  const { id, title, user, brand, sub_sub_category: kind } = await aProduct();
  // Drops the request that `aProduct` made to find a product.
  await asked();
  await open(id);
  await isShown(title);
  // Before a scroll, the product is all that is requested.
  expect(await asked()).toEqual([`/products/${id}`]);

  await scroll();
  const sections = [
    `/users/${user.id}/stats/public`,
    `/users/${user.id}/reviews/received?page=1&pageSize=2`,
    `/products/${id}/comments?offset=0&pageSize=3`,
    `/products/${user.id}/user?pageSize=8&page=1`,
    `/products?pageSize=8&brand[]=${brand.id}`,
    `/products?pageSize=8&sub_category[]=${kind.sub_category.id}`,
  ];
  // The category's carousel is the one to wait for, because its request starts only after the
  // brand's is done.
  await waitFor(() => {
    const { carousels } = store.getState().product.selectedProduct[id] ?? {};
    expect(carousels?.sub_category === undefined).toBe(false);
  });
  // Both sides are sorted, since sections that load side by side send their requests in no fixed
  // order.
  expect((await asked()).sort()).toEqual(sections.sort());

  // Read once for both rounds: the first sends no request, so the time of loading stays the same.
  const { lastUpdated } = store.getState().product.selectedProduct[id]!;
  const clock = jest.spyOn(Date, 'now');
  // Tests both sides of the limit: one millisecond short of 20 minutes the stored copy is used,
  // and at exactly 20 minutes the product is requested again.
  for (const [age, requests] of [
    [20 * MINUTE - 1, []],
    [20 * MINUTE, [`/products/${id}`]],
  ] as const) {
    await goBack();
    clock.mockReturnValue(lastUpdated! + age);
    await open(id);
    await isShown(title);
    expect(await asked()).toEqual(requests);
  }
  // Gives the real clock back, so that the faked time doesn't reach the tests that follow.
  clock.mockRestore();
});

test('a link to a product loads it again, even if the one in the store is fresh', async () => {
  const { id, title } = await aProduct();
  await open(id);
  await isShown(title);
  await scroll();
  // The answer below is built from the stored product, so that has to be complete first.
  await waitFor(() => expect(store.getState().product.selectedProduct[id]?.lastUpdated).toBeDefined());
  const body = { ...store.getState().product.selectedProduct[id], title: 'Rebajado' };
  // The changed title exists only in this answer. Seeing it proves that the link caused a new
  // request, as the stored copy has the old title.
  await sandbox.answer(`/products/${id}`, { body });
  await act(async () => createLinkRouter(store).navigate(`/producto/id/${id}`));
  await isShown('Rebajado');
});

test('a product that fails to load can be requested again, even if the store has an older copy', async () => {
  const { id, title } = await aProduct();
  await rule(`/products/${id}`, 1);
  await open(id);
  await retry();
  await isShown(title);

  await goBack();
  // The product is in the store by now, so this second failure meets an older copy.
  await rule(`/products/${id}`, 1);
  await open(id);
  // This text shows that the page itself is there, which gives the absence of the title below its
  // meaning.
  await screen.findByText('Compra protegida');
  expect(screen.queryByRole('header', { name: title })).toBeNull();
  await retry();
  await isShown(title);
});

test('the page of a product that does not exist leads to other products', async () => {
  await open(999_999);
  await screen.findByText('Este producto ya no existe.');
  await press('Ver otros productos');
  await arrivesAt('BuyProducts');
});

test('an open page gets its product again when the end of a session has emptied the store', async () => {
  const { id, title } = await aProduct();
  await open(id);
  await isShown(title);
  // Without `await`, the check after it runs before a new answer can arrive, and sees the page
  // with an empty store.
  act(() => {
    store.dispatch(logoutDone());
  });
  expect(screen.queryByRole('header', { name: title })).toBeNull();
  await isShown(title);
});

test('loading the product again keeps its sections and an unsent comment', async () => {
  const { id, title } = await aProduct();
  await open(id);
  await isShown(title);
  await scroll();
  const held = () => store.getState().product.selectedProduct[id];
  // Both have to be there before the reload, or there would be nothing to keep. The category's
  // carousel comes after the brand's.
  await waitFor(() => expect(!!held()?.comments && !!held()?.carousels?.sub_category).toBe(true));
  await type('Tu comentario', 'Tiene bolsillos?');
  await asked();
  const { comments, carousels } = held()!;
  await dispatch(getProductById(id));
  // Compared with the copies taken before the reload, so a section that was cleared or changed
  // would fail here.
  expect(held()).toMatchObject({ comments, carousels });
  // The sections were kept and not fetched again: the product's own request is the only one.
  expect(await asked()).toEqual([`/products/${id}`]);
  expect(screen.getByLabelText('Tu comentario').props.value).toBe('Tiene bolsillos?');
});
