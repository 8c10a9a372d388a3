import { act, screen, waitFor } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import { openNew } from '~/navigation/navigation';
import { logoutDone } from '~/state/auth/signInFamilies';
import { arrivesAt, dispatch, goTo, press, withScreen } from '~/testing/app';
import { breakCalls, calls, choose, cut, orderOne, payBy } from '~/testing/payments';
import { newestChoice, ofNewestChoice, prepare, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));

const page = withScreen('ShippingSummary');
const { enter, sandbox, sent, store } = page;

/** The connection breaks, and the server takes the money only when the test says so. */
const slowly = { ...cut(calls.confirm), payAfter: HELD };

test.each(['card', 'account'] as const)(
  'while the server may still take the money (%s), nothing else is paid, and afterwards she reads that she has paid',
  async (way) => {
    const { id } = await orderOne(page);
    const [product] = newestChoice(store).completeProducts;
    await breakCalls(sandbox, slowly);
    await payBy[way](sandbox, '1111');

    // The purchase itself can neither be paid again nor cancelled.
    await arrivesAt('PurchaseGroupDetail');
    await screen.findByText('TU PAGO TODAVÍA NO LLEGÓ');
    screen.getByText(/^Tenés hasta el .* para pagar$/);
    for (const name of ['Pagar', 'Cancelar']) expect(screen.getByRole('button', { name })).toBeDisabled();

    // Nor can its product be bought anew, also not after signing out and in.
    const buyAgain = async () => {
      await act(() => prepare(store, [product!]));
      await goTo('ShippingSummary', ofNewestChoice(store));
      await choose('Ir a pagar');
    };
    await buyAgain();
    await screen.findByText(RegExp(`^Todavía no sabemos si se hizo el pago de tu compra ${id}`));
    await press('OK');
    await dispatch(logoutDone());
    await enter('buyer');
    await buyAgain();
    await screen.findByText(/^Todavía no sabemos/);
    await press('OK');

    expect(await sent('/orders/creates')).toHaveLength(1);
    await sandbox.payLate();
    await choose('Ir a pagar');
    await screen.findByText('Ya hiciste esta compra.');
    await press('OK');
    await arrivesAt('MyPurchases');
    expect(await sandbox.charges()).toMatchObject([{ purchase: id }]);
  },
);

test('a product of which there are more isn’t bought a second time by a buyer who didn’t know that she has paid', async () => {
  await orderOne(page, { isInStock: true });
  const { completeProducts: products } = newestChoice(store);
  await breakCalls(sandbox, slowly);
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await act(() => prepare(store, products));
  await goTo('ShippingSummary', ofNewestChoice(store));
  await sandbox.payLate();
  await choose('Ir a pagar');
  await screen.findByText('Ya hiciste esta compra.');
  expect(await sent('/orders/creates')).toHaveLength(1);
});

test('money that is taken while the buyer waits leads to the purchase', async () => {
  const { id } = await orderOne(page);
  await breakCalls(sandbox, { ...slowly, delay: HELD });
  await payBy.card(sandbox, '1111');
  await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
  await sandbox.sendLate();
  await sandbox.payLate();
  await arrivesAt('CreditCardReviewScreen');
  await screen.findByText(`Orden Nro: ${id}`);
  expect(await sandbox.charges()).toHaveLength(1);
});

test('when the money arrives while the buyer looks at her purchases, the cart is up to date too', async () => {
  await orderOne(page);
  await breakCalls(sandbox, slowly);
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await sandbox.forgetRequests();
  await sandbox.payLate();
  await goTo('MyPurchases');
  await waitFor(async () => expect(await sandbox.requests('/shopping/cart')).not.toEqual([]));
});

test('while her card may be charged, the buyer can’t pay with the data of an earlier way to pay', async () => {
  const { id } = await orderOne(page);
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  await goTo('PurchaseGroupDetail', { orderId: id });
  await choose('Cambiar método');
  await choose('NO, CAMBIAR MÉTODO');
  await screen.findByText('TOTAL:');
  await breakCalls(sandbox, slowly);
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await screen.findByText('TU PAGO TODAVÍA NO LLEGÓ');
  expect(screen.getByRole('button', { name: 'Cambiar método' })).toBeDisabled();
  expect(screen.queryByText('Ver datos')).toBeNull();
});

test('a product that the buyer has ordered herself isn’t called sold, though the answer to that came late', async () => {
  await orderOne(page);
  const [product] = newestChoice(store).completeProducts as [ProductRecord];
  await breakCalls(sandbox, slowly);
  await payBy.transfer();
  await screen.findByText(/^Hubo un error confirmando la compra/);
  await press('OK');
  const [, other] = await productsOf(sandbox, 'seller', 2);
  await act(() => prepare(store, [product, other!]));
  await act(async () => openNew('ShippingSummary', ofNewestChoice(store)));
  await sandbox.payLate();
  await choose('Ir a pagar');
  await screen.findByText(`Ya compraste “${product.title}”. Lo demás sigue en tu carrito.`);
  await press('OK');
  await arrivesAt('CheckoutDetail');
});
