/*
 * Runs the shipping page inside the app against a sandbox that answers its requests. A test logs
 * in, puts a purchase into the store with `buyOf`, opens the page and then presses cards by their
 * accessibility labels. What the buyer chose is checked in the store's `shippingList`, and the
 * requests that went out are counted with `sent`. Answers that fail or come late must be set
 * before the step that causes the request.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { purchaseOf } from '~/base/purchase/sellers';
import type { AddressRecord } from '~/base/records/shipping';
import { currentRoute, openNew } from '~/navigation/navigation';
import { setDiscounts } from '~/state/checkout/discountCreators';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { checkoutService } from '~/state/checkout/service';
import { deleteShippingAddress } from '~/state/checkout/shippingCreators';
import { getMultiCarriers } from '~/state/users/cartCreators';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, goTo, press, pressOn, withScreen } from '~/testing/app';
import { newestChoice, ofNewestChoice, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, enter, ...page } = withScreen('ShippingSelection');

const ESTIMATES = '/shipping/estimates/multis';
/**
 * A function, because the choice has to be read again after each press; a value kept from before
 * would be out of date.
 */
const choice = () => newestChoice(store);
const open = () => page.open(ofNewestChoice(store));

/** Begins a purchase of one product from each of these sellers, and returns it. */
async function buyOf(...keys: string[]) {
  const products = (await Promise.all(keys.map((key) => productsOf(sandbox, key, 1)))).flat();
  const purchase = purchaseOf(products);
  // The page reads the purchase and the carriers from the store, so both are put there before it
  // opens, as when a purchase begins in the app.
  await act(async () => {
    store.dispatch(saveCheckoutInfo(purchase));
    await store.dispatch(getMultiCarriers(purchase.sellersIds));
  });
  return purchase;
}
/**
 * The labels of the cards from top to bottom, shortened for comparing: "Retiro en punto de entrega
 * Correo: $900" becomes "Correo: $900", while labels that begin with "Enviar" stay whole.
 */
const ways = () =>
  screen
    .queryAllByRole('button', { name: /^(Retiro|Enviar)/ })
    .map(({ props }) => (props.accessibilityLabel as string).replace(/^Retiro en |punto de entrega /g, ''));
/**
 * A `$` on the first card means that the prices have arrived. A press before that would choose
 * nothing.
 */
const choose = async () => {
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  await press(/^Enviar a domicilio/);
};
/** Buys from two sellers, and has both parcels sent to the same home. */
async function chooseForTwo() {
  await enter('buyer');
  await buyOf('seller-no-carriers', 'carriers-one');
  await open();
  await choose();
  // Without this wait, the next `choose` could still find the priced cards of the first seller.
  await screen.findByText('Envío 2:');
  await choose();
  await arrivesAt('ShippingSummary');
}
const homes = async () =>
  (await bodyOf(checkoutService.getShippingMethods())).filter(({ address }) => address) as AddressRecord[];

test('each shipment has its step, VIPs and celebrities share one, and then the summary opens', async () => {
  await enter('buyer');
  const purchase = await buyOf('vip', 'carriers-one', 'celebrity-1');
  await open();
  for (const [step, sellerId] of purchase.sellersIds.entries()) {
    // The shared step has two products, one of the VIP and one of the celebrity. The step of the
    // other seller has one.
    const together = purchase.productsBySellers.find((one) => one.sellerId === sellerId)!.type === 'ROLE_VIP';
    await screen.findByText(`Envío ${step + 1}:`);
    await waitFor(() => expect(screen.queryByText('Celebrities') !== null).toBe(together));
    screen.getByText(`Productos: ${together ? 2 : 1}`);
    // The cheapest card may be free, so "Gratis" counts as a price here too.
    await waitFor(() => expect(ways()[0]).toMatch(/: (\$|Gratis)/));
    await pressOn(screen.getAllByRole('button', { name: /^(Retiro|Enviar)/ })[0]!);
  }
  await arrivesAt('ShippingSummary');
  expect(choice().shippingList.map(({ step, estimateInfo }) => [step, estimateInfo.seller.id])).toEqual(
    purchase.sellersIds.map((sellerId, step) => [step, sellerId]),
  );
});

test('after the shipping of the first seller was changed, going back shows the prices of the second', async () => {
  await chooseForTwo();
  await pressOn(screen.getAllByRole('button', { name: 'Cambiar medio de envío' })[0]!);
  await arrivesAt('ShippingSelection');
  // The second shipment still has its price, so one choice is enough and the summary follows
  // without another step.
  await choose();
  await arrivesAt('ShippingSummary');
  await goBack();
  screen.getByText('Envío 2:');
  expect(ways()[0]).toMatch(/\$/);

  // The summary that opens now is a new page. It keeps the discount too, and tells the buyer when it is gone.
  await dispatch(setDiscounts(choice().id, { id: 5, value: '500.00' }));
  // Choosing the same home again keeps the discount of $500. The pickup point chosen further down
  // is a real change, and the summary then asks the buyer to apply her discount again.
  await choose();
  await arrivesAt('ShippingSummary');
  screen.getByText('-$500');
  await goBack();
  await press(/^Retiro en punto de entrega Correo/);
  await arrivesAt('ShippingSummary');
  screen.getByText('Volvé a aplicar tu descuento');
});

test('if the destination of both shipments was deleted on another phone, the buyer chooses both again', async () => {
  await chooseForTwo();
  // Calls the service directly instead of dispatching, so the store still holds the deleted
  // address, as on a phone that hasn't heard of the change.
  await checkoutService.deleteShippingAddress(choice().shippingList[0]!.estimateInfo.addressId);
  await pressOn(screen.getAllByRole('button', { name: 'Cambiar medio de envío' })[0]!);
  await arrivesAt('ShippingSelection');
  await choose();
  // Both parcels went to the deleted address, so the second shipment has to be chosen again as
  // well, and its step comes next.
  await screen.findByText('Envío 2:');
  expect(screen.queryByText('Error!')).toBeNull();
  await choose();
  await arrivesAt('ShippingSummary');
  expect(choice().shippingList).toHaveLength(2);
});

test('the cheapest kind of shipping comes first, and one without a price can’t be chosen', async () => {
  await enter('buyer');
  await buyOf('carriers-all');
  // Holds the prices back until `sendLate`, which leaves time to look at the cards without them.
  await sandbox.answerOnce(ESTIMATES, { delay: HELD });
  await open();
  await waitFor(() => expect(ways()).toHaveLength(4));
  // The prices are still being loaded.
  expect(ways().join()).not.toMatch(/[$:]/);
  await sandbox.sendLate();
  await waitFor(() => expect(ways()[0]).toBe('oficina: Gratis'));
  // Reads "Correo: $1.250" as 1250, since the dot separates thousands. A label without `$`, such
  // as "oficina: Gratis", counts as 0.
  const prices = ways().map((way) => Number(/\$([\d.]+)/.exec(way)?.[1]?.replace('.', '') ?? 0));
  expect(prices).toEqual([...prices].sort((a, b) => a - b));

  const nobodyGoesThere = (await homes()).find(({ address }) => address!.postal_code === '8999')!;
  // The page chooses the address that it gets as `changedShipping`. Nobody delivers there, so the
  // card loses its price and moves to the last of the four places.
  await goTo('ShippingSelection', { ...ofNewestChoice(store), changedShipping: nobodyGoesThere });
  await waitFor(() => expect(ways()[3]).toBe('Enviar a domicilio: Sin envío'));
  screen.getByText(/^Nadie hace envíos a este destino/);
  await press(/^Enviar a domicilio/);
  expect(choice().shippingList).toEqual([]);
});

test('the parcel is sent to the address on the page, even if its price comes late', async () => {
  await enter('buyer');
  await buyOf('seller-no-carriers');
  await open();
  // A seller who hasn't chosen any carriers only sends to home addresses.
  await waitFor(() => expect(ways()).toEqual([expect.stringMatching(/^Enviar a domicilio: \$/)]));
  // The page starts with the first saved home. The buyer picks the second, so the `addressId`
  // checked below tells which of them was really used.
  const [first, second] = await homes();

  await sandbox.answerOnce(ESTIMATES, { delay: HELD });
  await press('Cargar o elegir otro domicilio');
  await arrivesAt('ShippingAddressList');
  await press(RegExp(second!.alias!), 'radio');
  await press('Continuar');
  await arrivesAt('ShippingSelection');
  // The price of the new address is still held back. This press must not store a shipping, least
  // of all with the price of the first home.
  await press(/^Enviar a domicilio/);
  expect(choice().shippingList).toEqual([]);
  await sandbox.sendLate();
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  await press(/^Enviar a domicilio/);
  await arrivesAt('ShippingSummary');
  expect(choice().shippingList).toMatchObject([{ estimateInfo: { addressId: second!.id } }]);
  // If the buyer returns to this page, the prices are requested only once more.
  const asked = await sent(ESTIMATES);
  await press('Cambiar medio de envío');
  await arrivesAt('ShippingSelection');
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  // One more request than before the return: the page asks again once it is in view, and not
  // repeatedly.
  expect(await sent(ESTIMATES)).toHaveLength(asked.length + 1);
  screen.getByText(RegExp(`^${second!.address!.street} ${second!.address!.number}`));
  await press('Volver');

  // The address is deleted, and the buyer changes the shipping. The deleted address must not be chosen again, and
  // the summary must open right after her new choice.
  await dispatch(deleteShippingAddress(second!.id));
  await goTo('ShippingSelection', { ...ofNewestChoice(store), editingStep: 0 });
  await waitFor(() => expect(ways()).toEqual(['Enviar a domicilio: A calcular']));
  await goTo('ShippingSelection', { ...ofNewestChoice(store), changedShipping: first });
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  await press(/^Enviar a domicilio/);
  await arrivesAt('ShippingSummary');
  // `toMatchObject` also compares the length of an array, so an entry left over from the deleted
  // address would fail here.
  expect(choice().shippingList).toMatchObject([{ estimateInfo: { addressId: first!.id } }]);
});

test('without a saved address the form for the first one opens, but not again after going back', async () => {
  await enter('newcomer');
  await buyOf('carriers-one');
  await open();
  await screen.findByText('Cargar dirección de envío');
  await press('Cargar dirección de envío');
  await arrivesAt('CartShippingMethodAddAddress');
  await goBack();
  // The list of addresses lies between this page and the form. It opened the form because it was
  // empty, and must not do so again when the buyer comes back to it.
  expect(currentRoute()?.name).toBe('ShippingAddressList');
  expect(await sent(ESTIMATES)).toEqual([]);
});

test('destinations and prices that failed to load can be loaded again', async () => {
  await enter('buyer');
  await buyOf('carriers-one');
  // Both failures are set for one request only, so each retry gets the usual answer.
  await sandbox.answerOnce('/users/*/shippings', { status: 400 });
  await sandbox.answerOnce(ESTIMATES, { status: 400 });
  await open();
  // First the destinations fail, and there are no cards. After the retry the prices fail, and the
  // two kinds that this seller offers are shown without them.
  for (const shown of [0, 2]) {
    await screen.findByRole('button', { name: 'Reintentar' });
    await press('OK');
    expect(ways()).toHaveLength(shown);
    await press('Reintentar');
  }
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  expect(screen.queryByRole('button', { name: 'Reintentar' })).toBeNull();
});

test('carriers that failed to load can be loaded again, and shipping to a home works without them', async () => {
  await enter('buyer');
  // Set before `buyOf`, so the carriers fail when the purchase begins and again when the page asks
  // for them. It lasts until `answerAsUsual`.
  await sandbox.answer('/users/shipping/carriers*', { status: 400 });
  await buyOf('carriers-all');
  await open();
  await screen.findByText(/^No pudimos ver todas las formas de envío/);
  await waitFor(() => expect(ways()).toEqual([expect.stringMatching(/^Enviar a domicilio: \$/)]));
  await sandbox.answerAsUsual();
  await press('Reintentar');
  await waitFor(() => expect(ways()[0]).toBe('oficina: Gratis'));
  expect(ways()).toHaveLength(4);
});

test('the page of an earlier purchase sends no requests while another one covers it', async () => {
  await enter('buyer');
  await buyOf('carriers-one');
  await open();
  await waitFor(() => expect(ways()[0]).toMatch(/\$/));
  await buyOf('carriers-all');
  await act(async () => openNew('ShippingSelection', ofNewestChoice(store)));
  await waitFor(() => expect(ways()[0]).toBe('oficina: Gratis'));
  // One request for each of the two pages; a third would come from the covered one.
  expect(await sent(ESTIMATES)).toHaveLength(2);
});
