/*
 * Takes a buyer through the checkout against a sandbox server, to check that a purchase whose
 * payment has no clear answer is neither paid nor made a second time. The tests share one page
 * with its store, its sandbox and its record of sent requests. They make a purchase with
 * `orderOne`, spoil calls with `breakCalls` before paying, and may let the money arrive afterwards
 * with `payLate`. Requests are forgotten just before the step whose own requests count. The checks
 * compare what she reads, where she arrives, and what the server has received or charged.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import { openNew } from '~/navigation/navigation';
import { logoutDone } from '~/state/auth/signInFamilies';
import { arrivesAt, dispatch, goBack, goTo, press, withScreen } from '~/testing/app';
import {
  breakCalls,
  calls,
  choose,
  cut,
  orderOne,
  paid,
  payBy,
  payInTheDark,
  slowly,
} from '~/testing/payments';
import { newestChoice, newestPurchase, ofNewestChoice, prepare, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: async () => undefined }));

const page = withScreen('ShippingSummary');
const { enter, sandbox, sent, store } = page;

/** Moves the phone's clock. Timers don't notice that, so a page that waits for a moment has to be opened anew. */
function wait(minutes: number) {
  // `now` is taken out before the spy is set, because the mock would otherwise call itself. After
  // `wait(4)` the clock is 4 * 60,000 = 240,000 ms ahead, and goes on running from there.
  const { now } = Date;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + minutes * 60_000);
}
// Puts the real clock back, so that `wait` doesn't move the time for the tests that follow. The
// mock of `sleep` stays, because it is a plain function and not a spy.
afterEach(() => jest.restoreAllMocks());

test.each(['card', 'account'] as const)(
  'while the server may still take the money (%s), nothing else is paid, and afterwards she reads that she has paid',
  async (way) => {
    const { id } = await orderOne(page);
    // Read before `buyAgain` prepares another choice, because from then on `newestChoice` returns
    // that one.
    const [product] = newestChoice(store).completeProducts;
    // The calls have to be broken before she pays, as the confirmation goes out during `payBy`.
    await breakCalls(sandbox, slowly);
    await payBy[way](sandbox, '1111');

    // The purchase itself can neither be paid again nor cancelled.
    await arrivesAt('PurchaseGroupDetail');
    await screen.findByText('TU PAGO TODAVÍA NO LLEGÓ');
    screen.getByText(/^Tenés hasta el .* para pagar$/);
    // `getByRole` throws if a button is missing, so this checks that both are shown and that
    // neither can be tapped.
    for (const name of ['Pagar', 'Cancelar']) expect(screen.getByRole('button', { name })).toBeDisabled();

    // Nor can its product be bought anew, also not after signing out and in.
    const buyAgain = async () => {
      // The new choice has no purchase of its own yet, so what stops her has to be found through
      // the product that it shares with the unanswered one.
      await act(() => prepare(store, [product!]));
      await goTo('ShippingSummary', ofNewestChoice(store));
      await choose('Ir a pagar');
    };
    await buyAgain();
    await screen.findByText(RegExp(`^Todavía no sabemos si se hizo el pago de tu compra ${id}`));
    await press('OK');
    // The same buyer comes back. If signing out made the app forget the open payment, the second
    // `buyAgain` would make another purchase.
    await dispatch(logoutDone());
    await enter('buyer');
    await buyAgain();
    await screen.findByText(/^Todavía no sabemos/);
    await press('OK');

    // The one creation is that of `orderOne`: both tries of `buyAgain` were stopped before they
    // asked the server for a purchase.
    expect(await sent('/orders/creates')).toHaveLength(1);
    // The same summary is still open. A second tap on the same button now has to give another
    // answer, because the payment is decided.
    await sandbox.payLate();
    await choose('Ir a pagar');
    await screen.findByText('Ya hiciste esta compra.');
    await press('OK');
    await arrivesAt('MyPurchases');
    // For arrays `toMatchObject` compares the length too, so a second charge would fail here.
    expect(await sandbox.charges()).toMatchObject([{ purchase: id }]);
  },
);

// `isInStock` matters: the product can still be sold after the first purchase, so a lack of stock
// can't be what prevents the second.
test('a product of which there are more isn’t bought a second time by a buyer who didn’t know that she has paid', async () => {
  await orderOne(page, { isInStock: true });
  const { completeProducts: products } = newestChoice(store);
  await breakCalls(sandbox, slowly);
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await act(() => prepare(store, products));
  await goTo('ShippingSummary', ofNewestChoice(store));
  // The purchase itself says enough.
  await breakCalls(sandbox, { path: '*/buyer?*', status: 500, times: 9 });
  // The money is taken when the new choice is already open, and nothing announces it. The app has
  // to find it out on the tap.
  await sandbox.payLate();
  await choose('Ir a pagar');
  await screen.findByText('Ya hiciste esta compra.');
  expect(await sent('/orders/creates')).toHaveLength(1);
});

test('what was chosen on “Tu compra” is bought only once, also if the buyer goes back there and there are more', async () => {
  await orderOne(page, { isInStock: true });
  await payBy.card(sandbox, '1111');
  await arrivesAt('CreditCardReviewScreen');
  // Nothing is prepared here, unlike in the test above: this is the very choice that was paid, as
  // if she had gone back to it.
  await goTo('ShippingSummary', ofNewestChoice(store));
  await choose('Ir a pagar');
  await screen.findByText('Ya hiciste esta compra.');
  expect(await sent('/orders/creates')).toHaveLength(1);
});

test('a buyer who leaves while the app finds out that she has bought it is told so, because nothing stops her next time', async () => {
  const { id } = await orderOne(page, { isInStock: true });
  const { completeProducts: products } = newestChoice(store);
  await breakCalls(sandbox, slowly);
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await act(() => prepare(store, products));
  await goTo('ShippingSummary', ofNewestChoice(store));
  await sandbox.payLate();
  // The payment was followed by reading the same purchase. Those requests have to go, or the wait
  // below would end before the tap has led to a new one.
  await sandbox.forgetRequests();
  // The answer to the reading is held back until `sendLate`, which leaves time for her to go to
  // another page.
  await breakCalls(sandbox, { ...calls.look, delay: HELD, times: 1 });
  await choose('Ir a pagar');
  // She may leave only when the app has asked. If she left earlier, the test wouldn't cover an
  // answer that comes after she has gone.
  await waitFor(async () => expect(await sandbox.requests(`/orders/${id}/group`)).not.toEqual([]));
  await goTo('Sales');
  await sandbox.sendLate();
  await screen.findByText(RegExp(`^Tu compra ${id} ya está hecha`));
});

test('money that is taken while the buyer waits leads to the purchase', async () => {
  const { id } = await orderOne(page);
  await breakCalls(sandbox, { ...slowly, delay: HELD });
  await payBy.card(sandbox, '1111');
  // The confirmation has to be on its way before the held answer is released.
  await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
  // First the spoiled answer comes, then the money is taken. So the app learns of the payment by
  // asking for the purchase, and not from the response to its confirmation.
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
  // The cart was loaded earlier too. Without this the check at the end would pass on an old
  // request.
  await sandbox.forgetRequests();
  await sandbox.payLate();
  await goTo('MyPurchases');
  await waitFor(async () => expect(await sandbox.requests('/shopping/cart')).not.toEqual([]));
});

test('while her card may be charged, the buyer can’t pay with the data of an earlier way to pay', async () => {
  const { id } = await orderOne(page);
  // The transfer comes first so that the purchase has bank data to show. The point is that these
  // vanish once the card is tried.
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
  // Another way to pay could replace the card payment while the server is still working on it.
  expect(screen.getByRole('button', { name: 'Cambiar método' })).toBeDisabled();
  expect(screen.queryByText('Ver datos')).toBeNull();
  // The page of its order says the same.
  const [order] = store.getState().order.currentOrderGroup.purchase_orders!;
  // Both pages take an `orderId`, but this one wants the id of an order within the purchase, and
  // `PurchaseGroupDetail` that of the purchase itself.
  await goTo('PurchaseDetail', { orderId: order!.id });
  await screen.findByText('TU PAGO TODAVÍA NO LLEGÓ');
  expect(screen.queryByText('Ver datos')).toBeNull();
  // So does the page with the bank account, to which she may go back.
  await goTo('CheckoutPaymentMethodTransfer', { groupId: id });
  await screen.findByText(/^Tu pago todavía no llegó\. Puede que lo estemos cobrando/);
  expect(screen.queryByText(/^CBU/)).toBeNull();
});

test('if an unpaid purchase was sold to somebody else, the buyer reads that, and can cancel it', async () => {
  const { id: orderId } = await orderOne(page);
  const [{ id, title }] = newestChoice(store).completeProducts as [ProductRecord];
  await breakCalls(sandbox, cut(calls.confirm));
  await payBy.card(sandbox, '1111');
  await arrivesAt('PurchaseGroupDetail');
  await sandbox.control('POST', `/products/${id}/purchases`, { paid: true });
  // After four minutes the purchase can be paid again. The pages below are opened after the clock
  // has moved, because an open one wouldn't notice.
  wait(4);
  await goTo('MyPurchases');
  await goTo('PurchaseGroupDetail', { orderId });
  await choose('Pagar');
  await screen.findByText('TOTAL:');
  await payBy.transfer();
  await screen.findByText(`“${title}” ya no está a la venta. Podés cancelar esta compra.`);
  await press('OK');
  await arrivesAt('PurchaseGroupDetail');
  await choose('Cancelar');
  await choose('SI, CONTINUAR');
  await screen.findByText('Cancelaste tu compra');
});

test('a number for the counter disappears when an earlier transfer arrives late and replaces it', async () => {
  const { id } = await orderOne(page);
  // Only the transfer is spoiled. With `times: 1` the confirmation for cash gets its usual answer.
  await breakCalls(sandbox, { ...slowly, times: 1 });
  await payBy.transfer();
  await choose('OK');
  await payBy.cash();
  await arrivesAt('CashMethod');
  await screen.findByText('Nro de referencia de pago:', { exact: false });
  await sandbox.payLate();
  // Leaving and coming back makes the page look at the purchase again, which by now is paid by
  // transfer.
  await goTo('Sales');
  await goBack();
  await screen.findByText(RegExp(`^Ahora tu compra ${id} se paga así: Transferencia bancaria`));
  expect(screen.queryByText('Nro de referencia de pago:', { exact: false })).toBeNull();
});

test('a product that the buyer has ordered herself isn’t called sold, though the answer to that came late', async () => {
  await orderOne(page);
  const [product] = newestChoice(store).completeProducts as [ProductRecord];
  await breakCalls(sandbox, slowly);
  await payBy.transfer();
  await screen.findByText(/^Hubo un error confirmando la compra/);
  await press('OK');
  const [, other] = await productsOf(sandbox, 'seller', 2);
  // One product is hers already and the other is new, so the app has to name the first and leave
  // the second in the cart.
  await act(() => prepare(store, [product, other!]));
  await act(async () => openNew('ShippingSummary', ofNewestChoice(store)));
  // Her order is accepted only now, so at the tap the product is gone because of herself and not
  // because of another buyer.
  await sandbox.payLate();
  await choose('Ir a pagar');
  await screen.findByText(`Ya compraste “${product.title}”. Lo demás sigue en tu carrito.`);
  await press('OK');
  await arrivesAt('CheckoutDetail');
});

describe('minutes after a payment by card without an answer', () => {
  /** She has been on other pages meanwhile. */
  const buyAgain = async (products: ProductRecord[]) => {
    // The old page is taken down first, because it wouldn't notice that the clock was moved.
    screen.unmount();
    await act(() => prepare(store, products));
    await page.open(ofNewestChoice(store));
    await choose('Ir a pagar');
  };
  // The ids of the charged purchases in the server's order, so that one check covers which were
  // paid and how often.
  const payings = async () => (await sandbox.charges()).map(({ purchase }) => purchase);

  test('the buyer learns that it was charged before she buys the same once more', async () => {
    const { id } = await orderOne(page, { isInStock: true });
    const { completeProducts: products } = newestChoice(store);
    await breakCalls(sandbox, slowly);
    await payBy.card(sandbox, '1111');
    await arrivesAt('PurchaseGroupDetail');
    await goTo('Sales');
    await sandbox.payLate();
    wait(4);
    await buyAgain(products);
    await screen.findByText('Ya hiciste esta compra.');
    await press('OK');
    await arrivesAt('MyPurchases');
    expect(await payings()).toEqual([id]);

    // She wants a second one.
    await buyAgain(products);
    await screen.findByText('TOTAL:');
    await payBy.card(sandbox, '1111');
    await arrivesAt('CreditCardReviewScreen');
    // Two charges are right here: she was told about the first and then chose to buy again, which
    // made a purchase with another id.
    expect(await payings()).toEqual([id, newestPurchase(store).id]);
  });

  test('if nothing was charged and she has bought it anew, nobody speaks of the first payment', async () => {
    const { id } = await orderOne(page);
    const { completeProducts: products } = newestChoice(store);
    // The confirmation never reaches the server, so in contrast to the test above no money can
    // arrive later.
    await breakCalls(sandbox, cut(calls.confirm));
    await payBy.card(sandbox, '1111');
    await arrivesAt('PurchaseGroupDetail');
    wait(4);
    await buyAgain(products);
    await screen.findByText('TOTAL:');
    await payBy.card(sandbox, '1111');
    await arrivesAt('CreditCardReviewScreen');
    expect(await payings()).toEqual([newestPurchase(store).id]);
    await choose('Ir a mis compras');
    // The first payment has to leave the list of unanswered ones. As long as it stood there, she
    // could still be told about it.
    await waitFor(() => expect(store.getState().unanswered.payments).toEqual([]));
    expect(screen.queryByText(RegExp(`pago de tu compra ${id}`))).toBeNull();
  });

  test('a second try that is refused doesn’t delete the purchase, which the first one then pays', async () => {
    const { id, outcome } = await orderOne(page);
    await breakCalls(sandbox, slowly);
    await payBy.card(sandbox, '1111');
    await arrivesAt('PurchaseGroupDetail');
    wait(4);
    await goTo('MyPurchases');
    await goTo('PurchaseGroupDetail', { orderId: id });
    await choose('Pagar');
    await screen.findByText('TOTAL:');
    // Only the second try gets this status. `send` then asks `acceptedLate`, but the first payment
    // arrives no sooner than `payLate`, so the try counts as refused while the first is still
    // open.
    await breakCalls(sandbox, { ...calls.confirm, status: 400, times: 1 });
    await payBy.card(sandbox, '1111');
    await choose('OK');
    await arrivesAt('PurchaseGroupDetail');
    await sandbox.payLate();
    expect(await outcome()).toMatchObject(paid);
    await goTo('MyPurchases');
    await screen.findByText(`Pagaste tu compra ${id}.`);
    expect(await payings()).toEqual([id]);
  });
});

test('if she signs out while the app waits for the answer, it stops, and the next user reads nothing of it', async () => {
  const { id } = await orderOne(page);
  await payInTheDark(sandbox, 'card', slowly, { ...calls.look, delay: HELD });
  // Makes sure that the app is already waiting for the answer when she signs out.
  await screen.findByText('Estamos verificando tu pago');
  await dispatch(logoutDone());
  await enter('newcomer');
  // Cleared before the held answer is released, so that the last check sees only what the app asks
  // after the change of user.
  await sandbox.forgetRequests();
  await sandbox.sendLate();
  await goTo('MyPurchases');
  // The page has to be loaded before the absence of a text proves anything.
  await screen.findByRole('radio', { name: /^Pendientes/ });
  expect(screen.queryByText(/tu pago|tu compra \d|sesión/i)).toBeNull();
  expect(await sandbox.requests(`/orders/${id}/`)).toEqual([]);
});
