/*
 * Follows sellers and buyers through choosing a province, a locality and a branch, and then
 * through what the page does with the choice: create a label, move a parcel or send an exchange
 * back. Much of it concerns awkward timing, with answers that fail, get lost after the server has
 * acted, or arrive when another page is open. `HELD` keeps an answer back until `sendLate`
 * releases it, which makes those orders of events repeatable.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { unsureText } from '~/base/errorTexts';
import { isOfficePickup } from '~/base/orders/shipments';
import type { CarrierRecord } from '~/base/records/shipping';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, pick, press, pressOn, withScreen } from '~/testing/app';
import { orderToExchange, saleToShip } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { sandbox, sent, enter, open } = withScreen('SalesCarriers');

/** The params for a sale that has to be shipped with this carrier. */
async function sale(carrier: CarrierRecord['name'], withLabel = false) {
  // `withLabel` selects a sale whose label exists already, as needed for moving a parcel.
  const { id: orderId, shippings } = await saleToShip(carrier, withLabel);
  return { orderId, carrierId: shippings[0]!.carrier.id };
}

/**
 * The three choices depend on each other, so their order matters: the localities belong to the
 * province, and the branches to the locality.
 */
async function chooseBranch(town = 'Balvanera') {
  await pick('Provincias', /^Ciudad/, 'ciudad');
  await pick('Localidades', town, town.slice(0, 3));
  const branch = await screen.findByRole('radio', { name: RegExp(`^Sucursal ${town}`) });
  await pressOn(branch);
}

test('the label is created for the chosen branch, which stays chosen if that fails', async () => {
  await enter('sales');
  const params = await sale('Oca');
  await open(params);
  await chooseBranch();
  // A success status that isn't the expected one has to count as a failure.
  await sandbox.answerOnce(`*/${params.orderId}/shippings`, { status: 201 });
  await press('CONTINUAR');
  await screen.findByText(/^Hubo un problema al comunicarnos con el correo/);
  await press('OK');
  await press('CONTINUAR');
  await arrivesAt('SaleDownloadLabel');
  // A sale is handed in by its seller and isn't an exchange; the test for exchanges below expects
  // `isChange: true`.
  expect((await sent('/shippings/stores')).at(-1)).toMatchObject({ isSelling: true, isChange: false });
  expect((await sent(`/${params.orderId}/shippings`)).at(-1)).toEqual({
    shippingAddress: expect.any(Number),
  });
  screen.getByText(/Balvanera - /);

  // Going back skips the page that would create another shipment.
  await press('Volver');
  await arrivesAt('Sales');
});

test.each([
  ['and sees it', 'SaleDetail'],
  ['and stays on the map that she has opened', 'SalesCarrierMap'],
])('who chooses another branch after a lost response learns that the label exists, %s', async (_, page) => {
  await enter('sales');
  const params = await sale('Oca');
  await open(params);
  await chooseBranch();
  // `after` lets the server create the label before the connection is cut, so the label exists
  // although the page got no answer.
  await sandbox.answerOnce(`*/${params.orderId}/shippings`, { status: 'cut', after: true });
  // The lookup of the order fails too. The page therefore can't find out whether the label exists,
  // and has to say that it is unsure.
  await sandbox.answerOnce(`/orders/${params.orderId}`, { status: 'cut' });
  await press('CONTINUAR');
  await screen.findByText(unsureText);
  await press('OK');
  await chooseBranch('Boedo');
  // Holds back the second lookup, which leaves time to open the map before the page learns of the
  // label.
  await sandbox.answerOnce(`/orders/${params.orderId}`, { delay: HELD });
  await press('CONTINUAR');
  if (page === 'SalesCarrierMap') await press('Ver sucursales en el mapa');
  await sandbox.sendLate();
  await screen.findByText(/^Este pedido ya tiene su etiqueta/);
  await arrivesAt(page);
  // The label was created for Balvanera, so the later choice of Boedo must not show up.
  if (page === 'SaleDetail') await screen.findByText(/^Sucursal: Balvanera/);
});

test('if the map is opened while the label is being created, going back leads to the label', async () => {
  await enter('sales');
  const params = await sale('Oca');
  await open(params);
  await chooseBranch();
  await sandbox.answerOnce(`*/${params.orderId}/shippings`, { delay: HELD });
  await press('CONTINUAR');
  await press('Ver sucursales en el mapa');
  await arrivesAt('SalesCarrierMap');
  await sandbox.sendLate();
  // Reads the first route of the nested navigator, which is the page underneath the map.
  const below = () => navigationRef.getRootState()?.routes[0]?.state?.routes[0]?.name;
  // The page below is replaced while the map stays on top, so the seller isn't pulled away from
  // what she is looking at.
  await waitFor(() => expect(below()).toBe('SaleDownloadLabel'));
  await goBack();
  await screen.findByRole('button', { name: 'DESCARGAR ETIQUETA' });
});

test('choosing another province clears the locality and the branch', async () => {
  await enter('sales');
  await open(await sale('Oca'));
  await chooseBranch();
  await pick('Provincias', /^Buenos Aires/, 'buenos');
  // A branch of the old locality must not remain selectable, and without a choice there is nothing
  // to continue with.
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.queryByRole('button', { name: 'CONTINUAR' })).toBeNull();
});

test('a parcel with a label is moved to another branch', async () => {
  await enter('sales');
  const params = await sale('Oca', true);
  await open({ ...params, changeShop: true });
  await chooseBranch();
  await press('CAMBIAR SUCURSAL');
  await arrivesAt('SaleDownloadLabel');
  const order = await bodyOf(orderService.getOrderById(params.orderId));
  // The last shipment is the current one, so the new branch is expected there.
  expect(order.shippings.at(-1)?.origin_shipping_address?.store.display_name).toMatch(/^Balvanera/);
});

test('a buyer sends an exchange back from the chosen branch', async () => {
  await enter('exchanges');
  const { id: orderId, shippings } = await orderToExchange((order) => !isOfficePickup(order));
  // With `CA` alone the branches are read-only, as the last test shows. Together with
  // `usedForRequestedChanges` they can be chosen.
  await open({ orderId, carrierId: shippings[0]!.carrier.id, CA: true, usedForRequestedChanges: true });
  await chooseBranch();
  await sandbox.answerOnce(`*/${orderId}/changes`, { status: 400 });
  await press('CONTINUAR');
  await screen.findByText(/^Hubo un problema al comunicarnos con el correo/);
  await press('OK');
  await press('CONTINUAR');
  await arrivesAt('RequestChangePrint');
  expect(currentRoute()?.params).toMatchObject({ orderId });
  expect((await sent('/shippings/stores')).at(-1)).toMatchObject({ isSelling: true, isChange: true });
});

test('the branches of Correo Argentino can’t be chosen', async () => {
  await enter('sales');
  await open({ ...(await sale('Correo Argentino', true)), CA: true });
  await pick('Provincias', /^Ciudad/, 'ciudad');
  await pick('Localidades', /^Balvanera$/, 'bal');
  // Waits for the list first; otherwise the missing radio buttons would prove nothing.
  await waitFor(() => screen.getByText(/^Sucursal Balvanera/));
  expect(screen.queryByRole('radio')).toBeNull();
});
