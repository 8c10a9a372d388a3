/*
 * Runs the payment method page against a sandbox server, with the browser tab replaced by a mock
 * whose promise a test settles by hand or leaves pending. `choose` makes the purchase, opens the
 * page and presses Mercado Crédito. The function that it returns reads the state of things later,
 * for comparison with `waiting` or `untouched`. The tab's mock has to be set before `choose`,
 * because the press in it leads to the gateway's page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { sleep } from '~/base/sleep';
import { navigationRef } from '~/navigation/navigation';
import { openBrowserTab } from '~/platform/browserTab';
import type { TabEnd } from '~/platform/browserTab.types';
import { arrivesAt, goTo, press, pressNewest, withScreen } from '~/testing/app';
import { makeOrder, outcomeOf, productsOf } from '~/testing/purchase';

jest.mock('~/platform/browserTab', () => ({ openBrowserTab: jest.fn(), closeBrowserTab: jest.fn() }));
const tab = jest.mocked(openBrowserTab);
// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: jest.fn(async () => undefined) }));

const { enter, open, sandbox, store, sent } = withScreen('CheckoutPaymentMethod');

/** Makes a purchase and chooses to pay it on the gateway's page. */
async function choose(rule?: object) {
  await enter('buyer');
  const [product] = await productsOf(sandbox, 'seller', 1);
  const id = await makeOrder(store, [product!]);
  // The balance is read before the press, so `before - money` below is what the payment itself
  // took.
  const { money: before } = await outcomeOf(id, product!.id);
  // The rule has to be in place before the press, which sends the confirmation.
  if (rule) await sandbox.answer('/orders/*/groups/confirms', rule);
  await open({ groupId: id });
  await screen.findByText('Mercado Crédito', { exact: false });
  await press(/^Mercado Crédito/);
  // Returns a function and not the values, so that a test can read them at several moments, such
  // as before and after a late payment.
  return async () => {
    const { money, purchase, product: stock } = await outcomeOf(id, product!.id);
    return [purchase, stock, before - money];
  };
}

/**
 * The order is that of `choose`: status of the purchase, status of the product, money spent.
 */
const waiting = ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN', 'STATUS_RESERVED', 0];
const untouched = ['STATUS_CREATED', 'STATUS_LIVE', 0];

test.each<[TabEnd | 'failed']>([['left'], ['returned'], ['failed']])(
  'a buyer who returns without a link (%s) can only go on to her purchases',
  async (end) => {
    // `close` does nothing until the tab is opened, so a test has to arrive at the gateway's page
    // before calling it.
    let close = () => {};
    tab.mockImplementationOnce(
      () =>
        new Promise((resolve, reject) => {
          close = () => (end === 'failed' ? reject(new Error('no browser')) : resolve(end));
        }),
    );
    // The first pause lasts until `goOn` is called. This holds `followPayment` between its first
    // and second request while the buyer leaves.
    let goOn = () => {};
    jest.mocked(sleep).mockReturnValueOnce(new Promise((resolve) => (goOn = resolve)));
    const stand = await choose();
    await arrivesAt('CheckoutPaymentMethodAccountCreditMPWebView');
    expect(tab.mock.lastCall?.[0]).toMatch(/pref_id=[\w-]+$/);
    expect(screen.queryByRole('button', { name: 'Volver' })).toBeNull();
    screen.getByRole('button', { name: 'Ir a mis compras' });
    await act(async () => close());
    expect(await screen.findByText('Estas saliendo de Mercadopago!')).toBeVisible();
    await press('Ok');
    await arrivesAt('MyPurchases');
    expect(await stand()).toEqual(waiting);
    // If she pays later, the result doesn't cover the page that she is reading.
    const { id } = store.getState().checkout.orderConfirmation!;
    await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
    await act(async () => goOn());
    // The money spent is still 0, since a payment at the gateway doesn't touch the balance.
    expect(await stand()).toEqual(['STATUS_ACCREDITED', 'STATUS_FINISHED', 0]);
    expect(navigationRef.getCurrentRoute()?.name).toBe('MyPurchases');
  },
);

test('a purchase that the buyer pays from her purchases stays there if she cancels on the gateway’s page', async () => {
  // The gateway's page opens twice here, so the mock isn't limited to one call. The tab never
  // closes, and only the link can end the payment.
  tab.mockReturnValue(new Promise(() => {}));
  const stand = await choose();
  await arrivesAt('CheckoutPaymentMethodAccountCreditMPWebView');
  const { id } = store.getState().checkout.orderConfirmation!;
  await goTo('PurchaseGroupDetail', { orderId: id });
  await pressNewest('Pagar');
  await arrivesAt('CheckoutPaymentMethodAccountCreditMPWebView');
  const params = { order: String(id), paymentStatus: 'failure' };
  await goTo('CheckoutPaymentMethodAccountCreditMPPolling', { params });
  await screen.findByText('Cancelaste la compra por MercadoPago');
  await press('OK');
  await arrivesAt('MyPurchases');
  // Cancelling doesn't delete a purchase that she opened from her purchases. Its product stays
  // reserved.
  expect(await stand()).toEqual(waiting);
});

test.each([
  [true, /^Orden Nro: \d+$/],
  [false, /^El pago ha sido rechazado/],
])(
  'a buyer who has closed the tab herself after the payment (accepted: %s) reads that',
  async (accept, text) => {
    let close = () => {};
    tab.mockReturnValueOnce(new Promise((resolve) => (close = () => resolve('left'))));
    await choose();
    await arrivesAt('CheckoutPaymentMethodAccountCreditMPWebView');
    const { id } = store.getState().checkout.orderConfirmation!;
    // The payment is decided before the tab closes, so the first request after that already finds
    // the result and the leaving dialog has no reason to appear.
    await sandbox.control('POST', `/orders/${id}/payments`, { accept });
    await act(async () => close());
    expect(await screen.findByText(text, {}, { timeout: 5000 })).toBeVisible();
    expect(screen.queryByText('Estas saliendo de Mercadopago!')).toBeNull();
  },
);

// With `after` the server has carried out the confirmation and only its response is spoiled, so
// the same status 500 ends in `untouched` without it and in `waiting` with it.
test.each([
  [{ status: 'cut' }, untouched],
  [{ status: 500 }, untouched],
  [{ status: 503 }, untouched],
  [{ status: 200, body: 'x' }, untouched],
  [{ status: 'cut', after: true }, waiting],
  [{ status: 500, after: true }, waiting],
  [{ status: 200, body: 'x', after: true }, waiting],
  [{ delay: 200 }, waiting],
])(
  'with the response %j the gateway’s page opens only if the purchase was confirmed',
  async (rule, becomes) => {
    tab.mockReturnValue(new Promise(() => {}));
    const stand = await choose(rule);
    // This compares the arrays by identity, so the table has to use the constant itself and not a
    // copy with the same values.
    if (becomes === waiting) {
      await arrivesAt('CheckoutPaymentMethodAccountCreditMPWebView');
      expect(tab.mock.lastCall?.[0]).toMatch(/pref_id=[\w-]+$/);
    } else {
      await screen.findByText('Hubo un error confirmando la compra, vuelve a intentarlo.');
      // If the server is down, the app opens a dialog of its own too.
      screen.getAllByRole('button', { name: 'OK' }).forEach((button) => fireEvent.press(button));
      // She stays where she was and can press the same method again.
      expect(navigationRef.getCurrentRoute()?.name).toBe('CheckoutPaymentMethod');
      expect(await screen.findByRole('button', { name: /^Mercado Crédito/ })).toBeEnabled();
    }
    expect(await stand()).toEqual(becomes);
    // A lost or broken response must not make the app confirm a second time by itself.
    expect(await sent('/confirms')).toHaveLength(1);
  },
);
