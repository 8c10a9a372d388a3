/*
 * Plays the whole exchange against the sandbox, from the choice of products through reasons and
 * photos to the request and the refund. The tests share begin, which opens the first page for a
 * suitable order, and small helpers that find controls by their visible texts. Photos are replaced
 * at the platform's edge, so the pages and the store run their real code. The results are checked
 * on the screen, in the store and in the requests that were sent.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { hasFreeItems } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import { money } from '~/base/orders/summary';
import type { OrderRecord } from '~/base/records/order';
import { currentRoute } from '~/navigation/navigation';
import * as file from '~/platform/file';
import { gallery } from '~/platform/gallery';
import * as resizing from '~/platform/resizeImage';
import { myAccountService } from '~/state/myAccount/service';
import { handInAt } from '~/state/order/parcels';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goTo, pick, press, pressOn, type, withScreen } from '~/testing/app';
import { branchFor, orderToExchange } from '~/testing/orders';
import { expectedRefund } from '../shared/exchange/refundTerms';

const { sandbox, sent, store, enter, open } = withScreen('RequestChange');

const photo = { uri: 'file:///1.jpg', name: '1.jpg', type: 'image/jpeg', size: 1, width: 800, height: 1000 };
/** A picture of one red pixel. */
const png = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);
/**
 * The spy is kept in a constant because one test makes a single call of it fail.
 */
const resize = jest.spyOn(resizing, 'resizeImage');
// Set up again before each test. The resizing returns at once with a small size, and addFile
// attaches the bytes of png, since there is no file behind the uri of photo.
beforeEach(() => {
  resize.mockImplementation((image) => Promise.resolve({ ...image, edited: 'small', width: 1, height: 1 }));
  jest.spyOn(file, 'addFile').mockImplementation((form, part, { type, name }) => {
    form.append(part, new Blob([png], { type }), name);
    return Promise.resolve();
  });
});
afterAll(() => jest.restoreAllMocks());

/** Opens the exchange for an order that the buyer has received. */
async function begin(which: (order: OrderRecord) => boolean) {
  // Entering comes first, because the order is looked up for the account that was entered. The
  // page is ready once its checkboxes are there.
  await enter('exchanges');
  const order = await orderToExchange(which);
  await open({ orderId: order.id });
  await screen.findAllByRole('checkbox');
  return order;
}
/**
 * Neither promotions nor pickup at the office, so the buyer can choose freely and the cost of a
 * carrier applies.
 */
const isPlain = (order: OrderRecord) => !hasFreeItems(order) && !isOfficePickup(order);
const mark = (name: string) => press(RegExp(name), 'checkbox');
const reasonOf = ({ product }: OrderRecord['products'][number]) => `Razón del cambio de ${product.title}`;

/**
 * `at` picks the button among the products that ask for photos, counted from 0. The last check
 * expects the product's total to equal `count`, so the product must have no photos yet.
 */
async function addPhotos(count: number, at = 0) {
  jest.spyOn(gallery, 'choose').mockResolvedValue(Array.from({ length: count }, () => photo));
  await pressOn(screen.getAllByRole('button', { name: 'Agregar fotos' })[at]!);
  await press('Abrir galería');
  await arrivesAt('RequestChangeReason');
  await screen.findByText(`(${count})`);
}

test('the free product of a 2x1 has to be returned too, and a faulty product needs photos', async () => {
  const { id, products } = await begin(hasFreeItems);
  // A free product is one whose price is 0 or missing, the same test by which the page refuses to
  // let it be chosen.
  const free = products.find(({ buying_price: price }) => !price)!;
  const paid = products.find(({ buying_price: price }) => price)!;
  expect(screen.getByRole('checkbox', { name: RegExp(free.product.title) })).toBeChecked();
  // Pressing the free product changes nothing: its checkbox is disabled, so there is still no
  // button to continue.
  await mark(free.product.title);
  expect(screen.queryByRole('button', { name: 'CONTINUAR' })).toBeNull();
  await mark(paid.product.title);
  await press('CONTINUAR');

  await pick(reasonOf(paid), 'El producto está en mal estado');
  // A faulty product can't be requested without photos, so the button is missing until two are
  // added.
  expect(screen.queryByRole('button', { name: 'Continuar' })).toBeNull();
  await addPhotos(2);
  await type(/^Danos mas información/, 'Tiene una mancha');
  await press('Continuar');
  await screen.findByText('Solicitud de cambio recibida');
  const [body] = (await sent(`/${id}/refunds`)) as { purchased_product: string[]; files: object[] }[];
  // Each product is sent as its own JSON text, in the sequence of the order. The free one has the
  // motive set on the first page and no photos, so the counts 0 and 2 add up to the two files
  // below.
  expect(body!.purchased_product.map((text) => JSON.parse(text) as object)).toEqual(
    products.map((item) =>
      item === free
        ? { id: free.id, motive: 'BAD_DESCRIPTION', image_count: 0, comment: '' }
        : { id: paid.id, motive: 'BAD_PRODUCT', image_count: 2, comment: 'Tiene una mancha' },
    ),
  );
  expect(body!.files).toHaveLength(2);
  await press('Ok');
  await arrivesAt('PurchaseDetail');
  expect(currentRoute()?.params).toEqual({ orderId: id });
});

test('before the buyer asks, she reads what the return costs; afterwards the order shows what came back', async () => {
  const order = await begin(isPlain);
  // A missing shipping price counts as 0. With a price of 8000 and a cost of 3000, the buyer would
  // get 5000 back.
  const { id: orderId, total_shippings_price: cost = 0 } = order;
  const item = order.products[0]!;
  const refund = item.buying_price - cost;
  const price = `se te descontará el costo del envío del cambio. El envío de este pedido costó ${money(cost)}.`;
  screen.getByText(price, { exact: false });
  await mark(item.product.title);
  screen.getByText(`Te devolveríamos unos ${money(refund)}.`);
  await press('CONTINUAR');
  await pick(reasonOf(item), 'El producto está en mal estado');
  // For a faulty product the full price is promised, on condition that the problem is confirmed.
  // Changing the reason to the size brings back the amount without the shipping cost.
  screen.getByText(`Te devolveríamos ${money(item.buying_price)}, si confirmamos el problema.`);
  await pick(reasonOf(item), 'No me quedó bien el talle');
  screen.getByText(`Te devolveríamos unos ${money(refund)}.`);
  await press('Seleccionar Medio de Envío');
  await arrivesAt('SalesCarriers');
  // The branch is handed in directly through the store instead of being picked on the page of
  // carriers. This has to come before the page with the instructions, which requests the exchange
  // when it opens.
  await dispatch(handInAt(orderId, await branchFor(order), 'return'));
  await goTo('RequestChangePrint', { orderId });
  await waitFor(() => expect(store.getState().order.currentOrder.status).toBe('STATUS_CHANGE_REQUESTED'));
  // The sandbox is told that the parcel has arrived, and after that the order shows the refund.
  await sandbox.control('POST', `/orders/${orderId}/shipments`, { status: 'STATUS_RECEIVED' });
  await goTo('PurchaseDetail', { orderId });
  await screen.findByText('Te devolvimos');
  screen.getByText(money(refund));
  // One record is asked for, so the refund has to be the first of the list. Its value must match
  // the amount that was announced at the beginning.
  const [movement] = await bodyOf(myAccountService.getFinancialRecords(0, 1));
  expect(movement).toMatchObject({ type: 'Refund', value: refund });
});

// In the first row the shipping of 5500 exceeds the price of 2000, so nothing is left. A cost of 0
// with a carrier isn't taken as free: the text names the price less an unstated shipping. For
// OFFICE nothing is deducted.
test.each([
  ['Oca', 5500, 'No te devolveríamos nada: el envío del cambio cuesta unos $5.500.'],
  ['Oca', 0, 'Te devolveríamos $2.000, menos el envío del cambio.'],
  ['OFFICE', 0, 'Te devolveríamos $2.000.'],
])('what comes back for $2.000 that %s has brought for $%s', (name, total_shippings_price, text) => {
  // The cast allows an order with nothing but the shipping price and the carrier's name.
  const order = { total_shippings_price, shippings: [{ carrier: { name } }] } as OrderRecord;
  expect(expectedRefund(order, [{ buying_price: 2000 }] as OrderRecord['products'])).toBe(text);
});

test('photos belong to one product, and aren’t sent if its reason changes', async () => {
  const { products } = await begin(isPlain);
  const [first, second] = products;
  await mark(first!.product.title);
  await mark(second!.product.title);
  await press('CONTINUAR');
  await pick(reasonOf(first!), 'El producto está en mal estado');
  await pick(reasonOf(second!), 'No es la prenda que compré');
  // The photos go to the second product. The first still has none, so the button to continue is
  // missing although the other has three.
  await addPhotos(3, 1);
  expect(screen.queryByRole('button', { name: 'Continuar' })).toBeNull();

  // One of the next two photos can't be resized.
  resize.mockRejectedValueOnce(new Error('no photo'));
  // Two photos are chosen and one resizing fails. The other is kept, which gives the count of 1
  // and is enough to continue.
  jest.spyOn(gallery, 'choose').mockResolvedValue([photo, photo]);
  await pressOn(screen.getAllByRole('button', { name: 'Agregar fotos' })[0]!);
  await press('Abrir galería');
  await screen.findByText('No pudimos usar una de las fotos. Probá con otra.');
  await press('OK');
  screen.getByText('(1)');
  screen.getByRole('button', { name: 'Continuar' });

  // Neither of the new reasons needs photos, so both lists of images must be empty in the store,
  // although photos had been added under the old reasons.
  await pick(reasonOf(first!), 'No me quedó bien el talle');
  await pick(reasonOf(second!), 'No me gustó el producto');
  await press('Seleccionar Medio de Envío');
  await arrivesAt('SalesCarriers');
  expect(currentRoute()?.params).toMatchObject({ usedForRequestedChanges: true, CA: true });
  expect(store.getState().order.changeProducts).toMatchObject([{ images: [] }, { images: [] }]);
  // On this way the carrier is chosen first, and no exchange has been requested yet.
  expect(await sent('/refunds')).toEqual([]);
});

test('the exchange of a purchase that was picked up at the office is requested when the instructions open', async () => {
  const { id, products } = await begin(isOfficePickup);
  await mark(products[0]!.product.title);
  await press('CONTINUAR');
  await pick(reasonOf(products[0]!), 'El producto está en mal estado');
  // For a pickup at the office no photos are asked for, even if the product is faulty, and the
  // buyer can continue at once.
  expect(screen.queryByRole('button', { name: 'Agregar fotos' })).toBeNull();
  await press('Continuar');
  await arrivesAt('RequestChangePrint');
  await screen.findByText(/^Hacé llegar tu cambio a/);
  // The request starts in an effect after the page has opened, so the test waits for it. It
  // expects exactly one.
  await waitFor(async () => expect(await sent(`/${id}/refunds`)).toHaveLength(1));
  await waitFor(() => expect(store.getState().order.currentOrder.status).toBe('STATUS_CHANGE_REQUESTED'));

  // Going back skips the page with the reasons.
  await press('Volver');
  await arrivesAt('PurchaseDetail');
});

test('a product that was taken out can’t be returned; the only one that is left is chosen already, also the next time', async () => {
  await enter('exchanges');
  const order = await orderToExchange((one) => one.products.length === 2 && isPlain(one));
  const [missing, left] = order.products;
  // The first of the two products is marked as taken out, which leaves one checkbox. This response
  // has to serve both rounds, as the page is opened twice.
  const body = { ...order, products: [{ ...missing, picking: false }, left] };
  await sandbox.answer(`/orders/${order.id}`, { body });
  await open({ orderId: order.id });
  // The first round leaves the exchange halfway, without the button that empties the store. The
  // second must still find the remaining product chosen, or CONTINUAR would be missing.
  for (let time = 0; time < 2; time++) {
    expect(await screen.findAllByRole('checkbox')).toHaveLength(1);
    await press('CONTINUAR');
    await pick(reasonOf(left!), 'No me gustó el producto');
    await goTo('PurchaseDetail', { orderId: order.id });
    await press('Solicitar cambio');
  }
});
