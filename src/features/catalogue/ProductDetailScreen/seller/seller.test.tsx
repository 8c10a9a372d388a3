/*
 * Renders the seller section with a real store and sandboxed responses, and checks what a buyer
 * reads. `open` sets the responses first, then loads one product into the store, and renders last,
 * because the section needs a product and asks for its data by itself. The cases cover shortened
 * counts, moderated texts, a seller without reviews and a failing server.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { useAppSelector } from '~/state/hooks';
import { getProductById } from '~/state/product/creators';
import { productService } from '~/state/product/service';
import { configureStore } from '~/state/store';
import { bodyOf } from '~/testing/answers';
import { withSandbox } from '~/testing/sandbox';
import { SellerSection } from './SellerSection';

const sandbox = withSandbox();

function Section() {
  // Each test has its own store with a single loaded product, so the first entry is the right one.
  const product = useAppSelector((state) => Object.values(state.product.selectedProduct)[0]);
  return <SellerSection product={product!} near />;
}

const author = { id: 2, username: 'ana' };
/**
 * 15:00 UTC is still 31 December in every zone from UTC-12 to UTC+8, which keeps the expected date
 * stable.
 */
const review = { id: 1, author, stars: 4, review: 'Hermosa', datetime: '2024-12-31T15:00:00+00:00' };
const answered = { ...review, id: 2, answer: 'Insulto', censored_answer: true };
/**
 * One count for each form: 1 takes the singular, 1534 becomes '1.5k', and 0 takes the plural.
 */
const counts = { total_sales: 1, total_followers: 1534, total_products: 0 };

/** Renders the section, with these responses to the requests for the seller's counts and reviews. */
async function open(stats: object, reviews: object) {
  await sandbox.answer('/users/*/stats/public', stats);
  await sandbox.answer('/users/*/reviews/received*', reviews);
  const store = configureStore();
  const [product] = (await bodyOf(productService.getProducts('?pageSize=1'))).items;
  await store.dispatch(getProductById(product!.id));
  render(
    <Provider store={store}>
      <Section />
    </Provider>,
  );
}

const isShown = (text: string) => screen.queryByText(text) !== null;

test('large counts are shortened, and texts that were moderated stay hidden', async () => {
  await open({ body: counts }, { body: [answered, { ...review, censored_review: true }] });
  for (const text of ['1', 'Venta', '1.5k', 'Seguidoras', '0', 'Productos']) await screen.findByText(text);
  // This query fails on two matches, so it also proves that the second 'Hermosa', whose review is
  // censored, is hidden.
  await screen.findByText('"Hermosa"');
  expect(screen.getAllByText('31 dic 2024')).toHaveLength(2);
  expect(screen.getAllByText(/^\*\*La (respuesta|calificación) fue moderada/)).toHaveLength(2);
  expect(isShown('"Insulto"')).toBe(false);
});

test.each([
  { answer: 'nobody reviewed her', stats: { body: counts }, reviews: { body: [] }, header: false },
  { answer: 'the server fails', stats: { status: 500 }, reviews: { status: 500 }, header: true },
])('$answer: no empty list and no made-up count', async ({ stats, reviews, header }) => {
  await open(stats, reviews);
  await waitFor(() => expect(screen.queryByLabelText('Cargando')).toBeNull());
  // With no reviews the whole part disappears, header included. After a failure the header stays,
  // without a list, while the counters are left out instead of showing zeros.
  expect(isShown('Últimas calificaciones')).toBe(header);
  expect(isShown('Venta')).toBe(!header);
  expect(isShown('0')).toBe(!header);
});
