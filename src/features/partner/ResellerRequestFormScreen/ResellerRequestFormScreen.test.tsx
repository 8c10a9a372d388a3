/*
 * Drives the whole form as a user would, from an empty page to the request and the screens after
 * it. `fill` brings the form just to the point where it can be sent, and each test then varies the
 * amounts or how the sandbox answers. What was sent is read back from the sandbox, so the tests
 * check the body of the request as well as the texts on the screen.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { userDetails } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, pick, press, pressOn, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('ResellerRequestFormScreen');

const SEND = 'SOLICITAR UN REVENDEDOR';

/**
 * `hidden: true` also finds the button while something on top, such as an open picker, hides the
 * page from accessibility queries.
 */
const canSend = () =>
  !screen.getByRole('button', { name: SEND, hidden: true }).props.accessibilityState?.disabled;
const requests = () =>
  sent('/suppliers/creates') as Promise<
    { partnerRegions: number[]; supplierSubcategories: string[]; supplierBrands: object[] }[]
  >;
const amount = (brand: string) => screen.getByLabelText(`Cantidad de ${brand}`).props.value as string;

/** The form with one locality, two brands and a category. */
async function fill(first: string, second: string) {
  await enter('seller');
  await open();
  await dispatch(userDetails());
  await screen.findByRole('button', { name: /^Localidad: / });
  await pick('Marca', 'Cumbre', 'cum');
  await type('Cantidad de Cumbre', first);
  await pick('Marca', 'Trama', 'tra');
  await type('Cantidad de Trama', second);
  // Localities and garments are filled in by now, so the missing category alone keeps the button
  // disabled.
  expect(canSend()).toBe(false);
  await press('Categorías');
  const woman = await screen.findByRole('checkbox', { name: 'Mujer' });
  await pressOn(woman);
  await press('Cerrar Categorías');
  expect(canSend()).toBe(true);
}

test('a supplier fills in localities, brands and categories; too few garments are refused before anything is sent', async () => {
  // The `x` is dropped, so the amounts are 12 and 7. Their total of 19 is one below the minimum of
  // 20.
  await fill('12', '7x');
  await press(SEND);
  // With only one locality the page first suggests adding more. The minimum is not checked until
  // the next press of the button.
  screen.getByText(/encontrar un revendedor de tu zona/);
  await press('Sumar localidades');
  await press('Agregar localidad +');
  await pick('Provincia$', 'Mendoza', 'men');
  await pick('Localidad$', 'Mendoza', 'men');
  await press(SEND);
  screen.getByText('UPS! No cumplís con el mínimo de prendas');
  await press('Aceptar');

  await type('Cantidad de Cumbre', '150');
  expect(amount('Cumbre')).toBe('99');
  await press('Quitar Cumbre');
  // Removing a brand must leave the amount of the other one alone.
  expect(amount('Trama')).toBe('7');
  // Exactly 20 garments, the smallest total that passes.
  await type('Cantidad de Trama', '20');
  // Neither of the refused attempts may have reached the server.
  expect(await requests()).toEqual([]);
  await press(SEND);
  await arrivesAt('ResellerFinishScreen');
  const [request] = await requests();
  // The array must match in length too, so this also proves that the removed brand is not sent.
  expect(request).toMatchObject({
    user: String(store.getState().auth.user),
    supplierBrands: [{ stock: 20 }],
  });
  // The user's own locality and the one added in Mendoza.
  expect(request!.partnerRegions).toHaveLength(2);
  // Only 'Mujer' was ticked, but it stands for several subcategories, and those are what is sent.
  expect(request!.supplierSubcategories.length).toBeGreaterThan(1);
  await waitFor(() => expect(store.getState().auth.userDetails.partner).toBeTruthy());
  await press('ACEPTAR');
  await arrivesAt('SupplierPanelScreen');
});

test.each([
  ['refused', { status: 500, body: {} }],
  ['cut off', { status: 'cut' }],
])('a request that is %s shows an error, and can be sent again', async (_, rule) => {
  await fill('20', '1');
  // The rule holds for a single request, so the second attempt below gets the normal answer.
  await sandbox.answerOnce('*/suppliers/creates', rule);
  await press(SEND);
  await press('Continuar');
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  // A failure must keep what was typed, or the user would have to fill in the form again.
  expect([amount('Cumbre'), canSend()]).toEqual(['20', true]);
  await press(SEND);
  await press('Continuar');
  await arrivesAt('ResellerFinishScreen');
});

test('a request counts as sent if only its response was lost', async () => {
  await fill('20', '1');
  // With `after` the connection is cut once the server has handled the request, so the supplier
  // exists although the app got no response.
  await sandbox.answerOnce('*/suppliers/creates', { status: 'cut', after: true });
  await press(SEND);
  await press('Continuar');
  await arrivesAt('ResellerFinishScreen');
  screen.getByText('Te vamos a notificar cuando te conectemos con un revendedor.');
});

test('a user who has a reseller already gets to her panel', async () => {
  await enter('supplier');
  await open();
  await dispatch(userDetails());
  await screen.findByText('Ya sos parte de ZAR EDU');
  await press('IR A MI PANEL');
  await arrivesAt('SupplierPanelScreen');
});
