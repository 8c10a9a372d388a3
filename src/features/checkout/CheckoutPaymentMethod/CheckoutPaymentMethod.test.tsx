/*
 * Tests the payment page against a sandbox server, through what the buyer sees and what is sent to
 * confirm the purchase. Each test makes a real purchase with `begin`, mostly opens the page, and
 * then presses its controls. The first ones cover account money, disabled ways to pay and failed
 * loading. The last three check that a purchase survives when the buyer goes back or the page
 * closes during or after a payment.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { OrderGroupRecord } from '~/base/records/order';
import { currentRoute, isPageOpen, resetTo } from '~/navigation/navigation';
import { backHandlers } from '~/platform/back.web';
import { confirmOrder, setOrder } from '~/state/checkout/paymentCreators';
import { getOrderGroup } from '~/state/order/creators';
import { arrivesAt, dispatch, goTo, press, withScreen } from '~/testing/app';
import { makeOrder, newestPurchase, outcomeOf, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const { enter, open, sandbox, store, sent } = withScreen('CheckoutPaymentMethod');
const checkout = () => store.getState().checkout;

const transfer = 'Transferencia bancaria';
/**
 * The switches are found by amount and hint, so these two names fit only a balance with credit of
 * 300 and refunds of 500.
 */
const ofSales = '$300 · Disponible y solo para comprar';
const ofExchanges = '$500 · Solo para comprar · cambios';
const touch = (name: string) => press(name, 'switch');

/**
 * Takes the newest purchase at the time of the call, so `begin` must have finished before.
 */
const openIt = (params?: object) => open({ groupId: newestPurchase(store).id, ...params });
const openPage = async (params?: object) => {
  await openIt(params);
  await screen.findByText('TOTAL:');
};

/** Makes a purchase of one product. With `options` the server sends these ways to pay, and says this of the purchase. */
async function begin(options?: object, says: Partial<OrderGroupRecord> = {}) {
  // Without `options` the sandbox answers by itself. With them the purchase costs 700, unless
  // `says` overrides that, since it is spread last.
  await enter('buyer');
  const [product] = await productsOf(sandbox, 'seller', 1);
  const id = await makeOrder(store, [product!]);
  if (options) {
    await sandbox.answer('*/financial/options', { body: options });
    await sandbox.answer('*/group', { body: { ...newestPurchase(store), buying_total: 700, ...says } });
    // The page loads the purchase too, but shows the ways to pay as soon as it has these.
    await dispatch(getOrderGroup(id));
  }
  return { id, outcome: () => outcomeOf(id, product!.id) };
}

test('account money pays a part of the purchase, then all of it', async () => {
  await begin({ balance: { credit: 300, refunds: 500 }, options: { Bank: true } });
  await openPage();
  screen.getByText('$700,00');
  // The heading for the rest appears only when account money pays a part and something is left.
  expect(screen.queryByText('Pagás el resto con:')).toBeNull();
  await press('Crédito en cuenta, $800');

  await touch(ofSales);
  screen.getByText('$400,00');
  screen.getByText('Pagás el resto con:');

  // The switch looks on while the dialog asks, but cancelling applies nothing, so 400 remains to
  // be paid.
  await touch(ofExchanges);
  expect(screen.getByRole('switch', { name: ofExchanges })).toBeChecked();
  await press('Cancelar');
  expect(screen.getByRole('switch', { name: ofExchanges })).not.toBeChecked();
  screen.getByText('$400,00');

  await touch(ofExchanges);
  await press('OK, CONTINUAR');
  // 300 and 500 are more than the price of 700, and the rest stops at 0 instead of going below it.
  screen.getByText('$0,00');
  expect(screen.queryByText('Pagás el resto con:')).toBeNull();
  // With nothing left to pay, the transfer is disabled, but without the label for ways that the
  // server has disabled.
  expect(screen.queryByText('Deshabilitado')).toBeNull();
  expect(screen.getByRole('button', { name: transfer })).toBeDisabled();

  await touch(ofSales);
  // The refunds still count with their full 500, although only 400 was missing when they were
  // applied. So 700 less 500 leaves 200.
  screen.getByText('$200,00');
  await press(transfer);
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await sent('/confirms')).toEqual([{ useCredit: false, useRefunds: true, paymentInType: 'Bank' }]);
});

test('account money that an unpaid purchase already uses stays applied when its way to pay is changed', async () => {
  const used = { credit_used: 300 };
  // The used credit goes into the server's answer as well as into the store, so that loading the
  // purchase again doesn't undo it.
  await begin({ balance: { credit: 300, refunds: 500 }, options: { Bank: true } }, used);
  await dispatch(setOrder({ ...newestPurchase(store), ...used }));
  await openPage();
  screen.getByText('$400,00');
  // The list wasn't opened by a press. It starts open because credit is already applied.
  expect(screen.getByRole('switch', { name: ofSales })).toBeChecked();
  expect(screen.getByRole('switch', { name: ofExchanges })).not.toBeChecked();
  await press(transfer);
  await waitFor(async () =>
    expect(await sent('/confirms')).toEqual([{ useCredit: true, useRefunds: false, paymentInType: 'Bank' }]),
  );
});

test('if one kind of account money pays everything, the other is disabled, until it is taken back', async () => {
  const { id } = await begin({ balance: { credit: 900, refunds: 500 }, options: {} });
  await openPage();
  await press(/^Crédito en cuenta/);
  await touch('$900 · Disponible y solo para comprar');
  // Only the price of 700 is taken from the 900. Nothing is left to pay then, which disables the
  // other switch.
  expect(checkout().purchases[id]?.paymentMethodAmount.credit).toBe(700);
  expect(screen.getByRole('switch', { name: ofExchanges })).toBeDisabled();
  await touch('$900 · Disponible y solo para comprar');
  screen.getByText('$700,00');
});

test('a disabled way to pay opens a dialog with the possible reasons', async () => {
  await begin({ balance: { credit: 0, refunds: 0 }, options: { Bank: false } });
  await openPage();
  // The way to pay can still be pressed, because the press is what opens the explanation.
  await press(`${transfer} Deshabilitado`);
  screen.getByText('· Superaste la cantidad de reservas en el mismo producto.');
  await press('OK, VOLVER');
  expect(screen.queryByText(/Crédito en cuenta/)).toBeNull();
  expect(await sent('/confirms')).toEqual([]);
});

test('a discount that pays for everything is confirmed without account money', async () => {
  // The total of 0 replaces the 700 that `begin` sets by default.
  await begin({ balance: { credit: 900, refunds: 0 }, options: {} }, { buying_total: 0 });
  await openPage();
  await press('CONFIRMAR COMPRA');
  // The request names no `paymentInType`, since there is nothing left to pay in another way.
  await waitFor(async () =>
    expect(await sent('/confirms')).toEqual([{ useCredit: false, useRefunds: false }]),
  );
  // For the sandbox the purchase still has a price, so it refuses. Wait for that: cut off by the end of the test, the
  // payment would open "Mis compras" in the next one.
  await screen.findByText('Error');
});

// Besides an error status, these are answers that arrive without usable content: a cut one, an
// empty body, and a list where an object is expected.
test.each([{ status: 500 }, { status: 'cut' }, { body: '' }, { body: ['odd'] }])(
  'ways to pay that failed to load can be loaded again: %j',
  async (rule) => {
    await begin();
    // The rule holds for one request only, so the retry gets the sandbox's normal answer, which
    // includes the transfer.
    await sandbox.answerOnce('*/financial/options', rule);
    await openIt();
    await screen.findByRole('button', { name: 'Reintentar' });
    // The server's reason is in a dialog. If there is none, the page says enough.
    if (rule.status === 500) await press('OK');
    expect(screen.queryByRole('button', { name: 'OK' })).toBeNull();
    await press('Reintentar');
    await screen.findByText(transfer);
  },
);

test('while a payment runs, and after it, the user can’t go back', async () => {
  const { outcome } = await begin();
  // The answer is held back until `sendLate`, which keeps the payment running during the checks in
  // between.
  await sandbox.answer('*/confirms', { delay: HELD });
  await openPage();
  await press(transfer);
  expect(screen.queryByRole('button', { name: 'Volver' })).toBeNull();
  // Calls the newest back handler directly, as the button on the page is gone.
  act(() => backHandlers.at(-1)!());
  expect(currentRoute()?.name).toBe('CheckoutPaymentMethod');
  await sandbox.sendLate();
  await arrivesAt('CheckoutPaymentMethodTransfer');

  // The next page can't be left by going back either, and leaving it in another way doesn't delete the purchase.
  act(() => backHandlers.at(-1)!());
  expect(currentRoute()?.name).toBe('CheckoutPaymentMethodTransfer');
  await goTo('Home');
  await arrivesAt('Home');
  expect(await outcome()).toMatchObject({ purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN' });
});

test('a purchase isn’t deleted if the page closes while the payment runs', async () => {
  const { outcome } = await begin();
  await sandbox.answer('*/confirms', { delay: HELD });
  await openPage();
  await press(transfer);
  // Closes the page while the answer is still held, so the payment ends without its page.
  act(() => resetTo({ name: 'Root' }));
  await sandbox.sendLate();
  // The page can't show the result any more, so a toast has to tell the buyer that the purchase is
  // made.
  await waitFor(() =>
    expect(store.getState().settings.toastQueue).toMatchObject([
      { message: expect.stringContaining('ya está hecha') },
    ]),
  );
  expect(currentRoute()?.name).toBe('Home');
  expect(await outcome()).toMatchObject({ purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN' });
  // One request to this path in the whole test means that closing the page didn't cause another.
  expect(await sent('/groups')).toHaveLength(1);
});

test('leaving the payment of an earlier purchase closes the page and doesn’t delete it', async () => {
  const { id, outcome } = await begin();
  const byTransfer = { paymentInType: 'Bank', useCredit: false, useRefunds: false } as const;
  // Confirms the purchase before the page opens, which makes it an earlier one that is waiting for
  // its money.
  await dispatch(confirmOrder({ id }, byTransfer));
  // Must be read after the confirmation has been awaited, because that is what fills
  // `orderConfirmation`.
  const { orderConfirmation: order } = checkout();
  await dispatch(setOrder(order!));
  await openPage();
  await press('Volver');
  await arrivesAt('MyPurchases');
  // Arriving at the purchases isn't enough: the payment page must be closed, not just covered.
  expect(isPageOpen('CheckoutPaymentMethod')).toBe(false);
  expect(await outcome()).toMatchObject({ purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN' });
});
