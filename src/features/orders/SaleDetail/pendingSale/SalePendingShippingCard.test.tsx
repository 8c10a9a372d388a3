/*
 * Tests how a seller gets a shipping label, from the first button to the page on which she ends
 * up. The helpers open a fresh sale and walk through the confirmation; the tests vary the account,
 * the carrier and the answers of the sandbox. Several of them also check which requests were sent,
 * because a label must not be ordered before the data or the branch is known.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { CarrierRecord } from '~/base/records/shipping';
import { currentRoute } from '~/navigation/navigation';
import { allowUserTagCreation } from '~/state/users/creators';
import { arrivesAt, dispatch, goBack, press, withScreen } from '~/testing/app';
import { saleToShip } from '~/testing/orders';

const { sandbox, store, sent, enter, open } = withScreen('SaleDetail');

/** Signs in to this account and opens a sale that has to be shipped. */
async function openSale(key: string, carrier?: CarrierRecord['name'], withLabel = false) {
  await enter(key);
  const { id: orderId } = await saleToShip(carrier, withLabel);
  await open({ orderId });
  // The name of the button depends on whether the label exists. Waiting for it makes sure that the
  // sale is loaded before a test presses anything.
  await screen.findByRole('button', { name: withLabel ? 'Abrir etiqueta' : 'Generar envío' });
  return orderId;
}

/**
 * Works only for an account with a complete address and a tax id or an allowance. Otherwise
 * another dialog opens, and the button Confirmar never comes.
 */
async function ship() {
  await press('Generar envío');
  await screen.findByRole('button', { name: 'Confirmar' });
  await press('Confirmar');
}

// The dollar sign at the end of the patterns matters: the text for a missing address is the
// beginning of the one for a missing address and tax id, so without it the first pattern would
// match both.
test.each([
  ['seller-no-address', /cargues tu dirección completa$/, 'ShippingMethods'],
  ['seller-no-data', /cargues tu dirección completa y tu CUIT \/ CUIL$/, 'ShippingMethods'],
  ['seller-no-tax-id', /necesitamos que ingreses tu CUIT o CUIL$/, 'PersonIdRegister'],
])('%s: the dialog leads to the page where the missing data can be entered', async (key, text, page) => {
  const orderId = await openSale(key);
  await press('Generar envío');
  await screen.findByText(text);
  await press('Ir a configuración');
  await arrivesAt(page);
  // Opening the dialog and leaving through it must not create a shipment.
  expect(await sent(`/${orderId}/shippings`)).toEqual([]);
});

test('if the tax agency can’t be reached, a label needs no tax id until the seller leaves the page', async () => {
  await openSale('seller-no-tax-id');
  // Puts the allowance into the store directly. BeforeLabel accepts it in place of a tax id, which
  // is why the next dialog asks for name and address.
  await dispatch(allowUserTagCreation('allow-error'));
  await screen.findByText(/^Por esta vez, vas a poder continuar/);
  await press('Continuar');
  await press('Generar envío');
  await screen.findByText(/^Confirmá tu nombre y dirección/);
  await press('Cambiar');
  await arrivesAt('ShippingMethods');
  // The allowance ends when the seller leaves the page, so after coming back the same button asks
  // for the tax id again.
  expect(store.getState().user.allowTagCreation).toBe('');
  await goBack();
  await press('Generar envío');
  await screen.findByText('Ingresá tu CUIT / CUIL');
});

test('an address that failed to load isn’t reported as missing', async () => {
  await openSale('sales', 'Oca');
  // Fails the request for the user once. The first press has to show the general error and not the
  // dialog for a missing address; the second press gets the real data.
  await sandbox.answerOnce(`*/users/${store.getState().auth.user}`, { status: 500 });
  await press('Generar envío');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('OK');
  await press('Generar envío');
  await screen.findByText(/^Confirmá tu nombre y dirección/);
});

test('with Correo Argentino the label is created at once, and after a failure it can be retried', async () => {
  const orderId = await openSale('sales', 'Correo Argentino');
  // This answer reports success but carries no body, so the app has to treat it as a failure. It
  // applies once, and the second attempt reaches the sandbox's normal answer.
  await sandbox.answerOnce(`*/${orderId}/shippings`, { status: 201 });
  await ship();
  await screen.findByText(/^Hubo un problema al comunicarnos con el correo/);
  await press('OK');
  await ship();
  await arrivesAt('SaleDownloadLabel');
  expect(currentRoute()?.params).toMatchObject({ orderId, CA: true });
  // Back on the sale, the label now exists: the button opens it instead of creating another one.
  await goBack();
  await screen.findByRole('button', { name: 'Abrir etiqueta' });
  await press('Ver sucursales');
  await arrivesAt('SalesCarriers');
});

test('a sale that has ended meanwhile shows that instead of the button for the label', async () => {
  await openSale('sales', 'Correo Argentino');
  // Moves the sandbox clock while the page still shows the old state, so the sale has ended by the
  // time the seller confirms.
  await sandbox.control('POST', '/clock', { advance: '14d' });
  await ship();
  await screen.findByText(/^Devuelto - No enviado/);
});

test('with Oca the seller has to choose a branch first, and can change it later', async () => {
  const orderId = await openSale('sales', 'Oca');
  expect(screen.queryByRole('button', { name: 'Cambiar sucursal' })).toBeNull();
  await ship();
  await arrivesAt('SalesCarriers');
  // With Oca, confirming leads only to the choice of a branch, and no shipment has been requested
  // yet.
  expect(await sent(`/${orderId}/shippings`)).toEqual([]);
  // The first page has to go before a second sale is opened, or the queries could find the buttons
  // of both.
  screen.unmount();

  await openSale('sales', 'Oca', true);
  await press('Cambiar sucursal');
  await press('Ok, entendido');
  // The param tells the page of branches that an existing choice is being changed. The route
  // changes some time after the press, hence the wait.
  await waitFor(() => expect(currentRoute()?.params).toMatchObject({ changeShop: true }));
});
