/*
 * Tests the page that estimates shipping, opened from a product's page as a buyer would. Postal
 * codes are typed and submitted, and the checks look at the dialogs, at the bodies sent to the
 * sandbox and at the page that is open afterwards.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { productService } from '~/state/product/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, open } = withScreen('ProductDetailScreen');

const wrong = 'Algo salió mal, por favor intenta nuevamente.';
let productId = 0;
// Each test starts on the shipping page of the first product that ships with OCA. The data must
// contain at least one.
beforeEach(async () => {
  const { items } = await bodyOf(productService.getProducts('?pageSize=1&shipping[]=OCA'));
  productId = items[0]!.id;
  await open({ productId });
  await screen.findByText('Envíos a todo el país');
  await press(/Envíos a todo el país/);
  await screen.findByText('CALCULAR COSTO');
});
const estimate = async (code: string) => {
  await type('Código postal', code);
  await press('CALCULAR COSTO');
};
const sentCodes = async () =>
  ((await sent('/shipping/estimates')) as { postcode: string }[]).map(({ postcode }) => postcode);

test('an unknown postal code can be corrected, and the cost then appears on the page of the product', async () => {
  await estimate('142');
  await type('Código postal', '142a');
  // The letter is rejected by the field, so the earlier text stays. Three digits are too few, so
  // nothing has been sent either.
  expect(screen.getByLabelText('Código postal').props.value).toBe('142');
  expect(await sentCodes()).toEqual([]);

  await estimate('0001');
  await screen.findByText('Volvé a intentarlo!');
  await press('OK');
  expect(screen.getByLabelText('Código postal').props.value).toBe('0001');
  // A server error and a body of the wrong shape must both give the general text, since neither
  // says that the code is wrong.
  for (const odd of [{ status: 500 }, { body: 'Hola' }]) {
    await sandbox.answerOnce('/shipping/estimates', odd);
    await estimate('1425');
    await screen.findByText(wrong);
    await press('OK');
  }
  await estimate('1425');
  await arrivesAt('ProductDetailScreen');
  await screen.findByText(/^\$\d+ Costo de envío$/);
  screen.getByText(/^CP: 1425 - Sucursal /);
  // One request for 0001 and three for 1425: the two odd answers and the one that succeeded. The
  // incomplete 142 is absent.
  expect(await sent('/shipping/estimates')).toEqual([
    { products: [productId], postcode: '0001' },
    ...Array(3).fill({ products: [productId], postcode: '1425' }),
  ]);
});

test('a late response does not close the page that was opened since', async () => {
  // The answer is held until `sendLate`, so it arrives after the user has gone back. The store
  // still takes the cost, but no second step back may follow.
  await sandbox.answer('/shipping/estimates', { delay: HELD });
  await estimate('1425');
  await goBack();
  await sandbox.sendLate();
  await waitFor(() => expect(store.getState().product.selectedProduct[productId]?.postCode).toBe('1425'));
  expect(currentRoute()?.name).toBe('ProductDetailScreen');
});
