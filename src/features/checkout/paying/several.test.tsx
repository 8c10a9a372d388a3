/*
 * Runs two purchases of one buyer against each other and checks that a late answer, a refusal or a
 * step back for one of them leaves the other's payment alone. `orderOne` begins the first purchase
 * and `orderNext` the second, both in the same store and sandbox. The tests then disturb the usual
 * order with a held or refused request or with navigation, and look at the route, the store or
 * what `outcome` reads.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import { currentRoute, openNew } from '~/navigation/navigation';
import { setOrder } from '~/state/checkout/paymentCreators';
import { arrivesAt, dispatch, goBack, goTo, withScreen } from '~/testing/app';
import { breakCalls, calls, choose, made, orderOne, payBy, waiting } from '~/testing/payments';
import {
  newestChoice,
  newestPurchase,
  ofNewestChoice,
  outcomeOf,
  placeOrder,
  prepare,
  productsOf,
} from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const page = withScreen('ShippingSummary');
const { sandbox, sent, store } = page;
const { confirm, create } = calls;

/** Buys another product, as far as the ways to pay. A notification has led the buyer to it. */
async function orderNext() {
  const product = (await productsOf(sandbox, 'seller', 2))[1]!;
  const { id } = await act(async () => {
    await prepare(store, [product]);
    return placeOrder(store);
  });
  await act(async () => openNew('CheckoutPaymentMethod', { groupId: id }));
  // The page may be open before the store has the new purchase as its current one. A test that
  // went on at once could still pay the first.
  await waitFor(() => expect(store.getState().order.currentOrderGroup.id).toBe(id));
  // A function, so that each call reads the purchase as it stands by then.
  return { id, outcome: () => outcomeOf(id, product.id) };
}

test('a payment that is accepted late doesn’t change the payment of the next purchase', async () => {
  const { id, outcome } = await orderOne(page);
  // Holds the answer to the first confirmation until `sendLate`. With `times: 1`, the confirmation
  // of the second purchase isn't held.
  await breakCalls(sandbox, { ...confirm, delay: HELD, after: true, times: 1 });
  await payBy.transfer();
  await waitFor(async () => expect(await sent('/confirms')).toHaveLength(1));
  const next = await orderNext();
  await sandbox.sendLate();
  // This news shows that the late answer has been handled. Checked any earlier, the route would
  // prove nothing.
  await screen.findByText(RegExp(`^Tu compra ${id} ya está hecha`));
  expect(currentRoute()).toMatchObject({ name: 'CheckoutPaymentMethod', params: { groupId: next.id } });
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await outcome()).toMatchObject(waiting);
  expect(await next.outcome()).toMatchObject(waiting);
});

test('back from another purchase, the buyer pays the first one', async () => {
  const { id, outcome } = await orderOne(page);
  const next = await orderNext();
  await goBack();
  expect(currentRoute()?.params).toMatchObject({ groupId: id });
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await outcome()).toMatchObject(waiting);
  // She left the second purchase while it was created but unpaid, the state in which
  // `leavePayment` gives a purchase up.
  expect(await next.outcome()).toMatchObject({ purchase: 'STATUS_CANCELLED_BY_UNCONFIRMED' });
});

test('if a payment is refused after another purchase was begun, the buyer is back at the first one’s summary', async () => {
  await orderOne(page);
  // Read before `orderNext`, after which the newest choice is that of the second purchase.
  const [{ title }] = newestChoice(store).completeProducts as [ProductRecord];
  await orderNext();
  await goBack();
  await breakCalls(sandbox, { ...confirm, status: 400, times: 1 });
  await payBy.cash();
  await screen.findByText(/^Hubo un error confirmando la compra/);
  await choose('OK');
  await arrivesAt('ShippingSummary');
  await choose('Ir a pagar');
  await arrivesAt('CheckoutPaymentMethod');
  // The new purchase must come from the first choice, although the second one was begun later.
  expect(newestPurchase(store).purchase_orders).toMatchObject([{ products: [{ product: { title } }] }]);
});

test('going back from the payment of an earlier purchase doesn’t end the one that the buyer has begun', async () => {
  const { id } = await orderOne(page);
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  await goTo('MyPurchases');
  const next = await orderNext();
  await goTo('PurchaseGroupDetail', { orderId: id });
  await choose('Cambiar método');
  await choose('NO, CAMBIAR MÉTODO');
  await screen.findByText('TOTAL:');
  // The earlier purchase is already confirmed, so `leavePayment` must leave it alone, and the
  // newer one with it.
  await choose('Volver');
  await arrivesAt('MyPurchases');
  await goBack();
  await goBack();
  expect(currentRoute()?.params).toMatchObject({ groupId: next.id });
  expect(await next.outcome()).toMatchObject(made);
});

test('a purchase that the server creates late doesn’t replace the one that the buyer is paying', async () => {
  await orderOne(page);
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  const { orderConfirmation: earlier } = store.getState().checkout;
  // The store outlives the rendered screen, so the earlier purchase is still in it when
  // `page.open` renders the next summary.
  screen.unmount();
  await act(async () => prepare(store, [(await productsOf(sandbox, 'seller', 2))[1]!]));
  await page.open(ofNewestChoice(store));
  await breakCalls(sandbox, { ...create, delay: HELD, times: 1 });
  await choose('Ir a pagar');
  // The earlier purchase becomes the current one while the creation of the other is still held, so
  // the late answer finds her paying something else.
  await dispatch(setOrder(earlier!));
  await act(async () => openNew('CheckoutPaymentMethod', { groupId: earlier!.id }));
  await sandbox.sendLate();
  await waitFor(async () => expect(await sent('/groups')).toHaveLength(2));
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(store.getState().checkout.orderConfirmation?.id).toBe(earlier!.id);
});
