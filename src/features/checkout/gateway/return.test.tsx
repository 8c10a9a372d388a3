/*
 * Opens the polling page with the params of the gateway's link back and checks the message, the
 * next page and what became of the purchase. `payThere` makes a purchase, confirms it and settles
 * it at the sandbox's gateway, then returns the link and `stand`, which reads the statuses from
 * the server. What the app does also depends on the store: `startAnew` signs out and in again
 * after `payThere`, so only the link still tells of the purchase. Tests that need a moment between
 * two requests take hold of `pause`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { create } from 'axios';
import { sleep } from '~/base/sleep';
import { currentRoute, openNew, openOver } from '~/navigation/navigation';
import { logoutDone } from '~/state/auth/signInFamilies';
import { confirmOrder } from '~/state/checkout/paymentCreators';
import { arrivesAt, goBack, press, withScreen } from '~/testing/app';
import { payElsewhere } from '~/testing/card';
import { makeOrder, outcomeOf, productsOf } from '~/testing/purchase';

// `followPayment` waits two seconds between its requests. Here it doesn't wait.
jest.mock('~/base/sleep', () => ({ sleep: jest.fn(async () => undefined) }));
const pause = jest.mocked(sleep);

const { enter, open, sandbox, store } = withScreen('CheckoutPaymentMethodAccountCreditMPPolling');

/** Makes a purchase of the seller's newest product, or of one before it. */
async function order(before = 0) {
  // `order(1)` asks for two products and takes the second, so another purchase in the same test
  // doesn't need the product that the first one holds.
  const product = (await productsOf(sandbox, 'seller', before + 1))[before]!;
  const id = await act(() => makeOrder(store, [product]));
  return { id, product };
}
/** Makes a purchase that is paid on the gateway's page with this outcome. Returns the params of the link back. */
async function payThere(outcome: string, before?: number) {
  await enter('buyer');
  const { id, product } = await order(before);
  await act(async () => {
    await store.dispatch(
      confirmOrder({ id }, { useRefunds: false, useCredit: false, paymentInType: 'Pasarela' }),
    );
  });
  // This is read after the confirmation has been awaited, because the preference belongs to the
  // payment that it set up.
  const { preference_id } = store.getState().checkout.orderConfirmation!.financial_record_in!;
  // A new axios instance doesn't share interceptors with others, so this request is separate from
  // those of the app.
  const { data } = await create().post(`${sandbox.url}/gateway/payments/${preference_id}`, { outcome });
  // The params of a link are text, so a number 12 in the response becomes "12".
  const texts = Object.entries(data as object).map(([name, value]) => [name, String(value)]);
  const stand = async () => {
    const { purchase, product: stock } = await outcomeOf(id, product.id);
    return [purchase, stock];
  };
  return { id, stand, link: { params: Object.fromEntries(texts) as Record<string, string> } };
}
/** Starts the app again, so that the store doesn't have the purchase any more. */
async function startAnew() {
  // `void` makes the callback return undefined, so `act` stays synchronous whatever `dispatch`
  // returns.
  act(() => void store.dispatch(logoutDone()));
  await enter('buyer');
}

/**
 * Each pair is the status of the purchase and that of its product. A refused or deleted purchase
 * puts the product on sale again, while a waiting one keeps it reserved.
 */
const paid = ['STATUS_ACCREDITED', 'STATUS_FINISHED'];
const waiting = ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN', 'STATUS_RESERVED'];
const refused = ['STATUS_CANCELLED_BY_PAYMENT', 'STATUS_LIVE'];
const deleted = ['STATUS_CANCELLED_BY_BUYER', 'STATUS_LIVE'];

test.each([['in the app that was still open'], ['in an app that the link has started anew']])(
  'after a payment the purchase is shown, %s',
  async (where) => {
    const { id, link, stand } = await payThere('approved');
    if (where.endsWith('anew')) await startAnew();
    await open(link);
    await arrivesAt('CheckoutPaymentMethodAccountCreditMP');
    expect(await screen.findByText(`Orden Nro: ${id}`)).toBeVisible();
    expect(await stand()).toEqual(paid);

    // A second link arrives while the result of the first is still open. It has to show its own
    // purchase and not the one already on the page.
    const next = await payThere('approved', 1);
    act(() => openNew('CheckoutPaymentMethodAccountCreditMPPolling', next.link));
    expect(await screen.findByText(`Orden Nro: ${next.id}`)).toBeVisible();
  },
);

const kept = 'MyPurchases';
// After the text come the page and the statuses with the purchase in the store, then the same two
// after a new start. For "failure" they differ: OK deletes the purchase and leads to the shipping
// page, but after a new start the purchase stays and she lands on her purchases.
test.each([
  ['rejected', /^El pago ha sido rechazado/, 'ShippingSummary', refused, kept, refused],
  ['failure', 'Cancelaste la compra por MercadoPago', 'ShippingSummary', deleted, kept, waiting],
  ['pending', /^Parece que tu pago sigue estando en revisión/, kept, waiting, kept, waiting],
])(
  'a payment that the gateway reports as %s',
  async (outcome, text, page, becomes, pageAnew, becomesAnew) => {
    for (const isAnew of [false, true]) {
      const { link, stand } = await payThere(outcome);
      if (isAnew) await startAnew();
      await open(link);
      expect(await screen.findByText(text)).toBeVisible();
      await press('OK');
      await arrivesAt(isAnew ? pageAnew : page);
      // The page may change before the server has finished with the purchase, so the statuses are
      // read until they fit.
      await waitFor(async () => expect(await stand()).toEqual(isAnew ? becomesAnew : becomes));
      // Without this, the second round could find the dialog or the page of the first.
      screen.unmount();
    }
  },
);

test('after a payment that failed, the purchase that the buyer is making meanwhile isn’t deleted', async () => {
  const { link } = await payThere('rejected');
  // The newer purchase exists before the link of the rejected one opens, so closing the dialog has
  // to leave it alone.
  const { id, product } = await order(1);
  await open(link);
  await screen.findByText(/^El pago ha sido rechazado/);
  await press('OK');
  await arrivesAt('ShippingSummary');
  expect(await outcomeOf(id, product.id)).toMatchObject({ purchase: 'STATUS_CREATED' });
});

test('a purchase that the buyer has cancelled at the gateway stays if she pays it by card on another phone', async () => {
  const { id, link, stand } = await payThere('failure');
  await open(link);
  await screen.findByText('Cancelaste la compra por MercadoPago');
  // The card payment falls between the dialog and its OK, which would otherwise delete the
  // purchase, as in the "failure" row above.
  await payElsewhere(sandbox, id);
  await press('OK');
  await screen.findByText(/^Tu compra \d+ ya está hecha/);
  expect(await stand()).toEqual(waiting);
});

test('a payment that was cancelled and then made after all counts as paid', async () => {
  const { id, link } = await payThere('failure');
  // The first pause does the test's work: it waits for the dialog, then accepts the payment. The
  // next request finds it paid, and the dialog that was already visible has to go.
  pause.mockImplementationOnce(async () => {
    await screen.findByText('Cancelaste la compra por MercadoPago');
    await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  });
  await open(link);
  await arrivesAt('CheckoutPaymentMethodAccountCreditMP');
  expect(screen.queryByText('Cancelaste la compra por MercadoPago')).toBeNull();
});

test('if the buyer is elsewhere when the payment is known, her page stays, and the result waits', async () => {
  const { id, link } = await payThere('late');
  let goOn = () => {};
  pause.mockImplementationOnce(() => new Promise<void>((resolve) => (goOn = resolve)));
  await open(link);
  // `goOn` is still the empty function until the first pause begins.
  await waitFor(() => expect(pause).toHaveBeenCalled());
  await act(async () => openOver('Sales'));
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  await act(async () => goOn());
  await screen.findByText(`Pagaste tu compra ${id}.`);
  expect(currentRoute()?.name).toBe('Sales');
  // The result was placed beneath the page that she was on, so going back reveals it.
  await goBack();
  await arrivesAt('CheckoutPaymentMethodAccountCreditMP');
});

test('the purchase isn’t loaded any more after the buyer has closed the dialog', async () => {
  const { id, link, stand } = await payThere('failure');
  let goOn = () => {};
  pause.mockImplementationOnce(() => new Promise<void>((resolve) => (goOn = resolve)));
  await open(link);
  await screen.findByText('Cancelaste la compra por MercadoPago');
  await press('OK');
  await arrivesAt('ShippingSummary');
  await waitFor(async () => expect(await stand()).toEqual(deleted));
  // Counts the loads of this purchase in the sandbox's list of requests. Paths such as
  // `/groups/confirms` don't match.
  const reads = async () => {
    const requests = await sandbox.requests();
    return requests.filter(({ path }) => path.endsWith(`/orders/${id}/group`)).length;
  };
  const before = await reads();
  // Ends the pause that was still pending. If the loop were still running, its next request would
  // raise the count.
  await act(async () => goOn());
  expect(await reads()).toBe(before);
});

test.each([[{ status: 'cut' }], [{ status: 500 }], [{ status: 503 }], [{ status: 200, body: 'x' }]])(
  'if the purchase can’t be loaded (%j), it stays among the purchases',
  async (rule) => {
    const { link, stand } = await payThere('pending');
    // Set after `payThere`, so that the load started by the link meets the rule. One spoiled
    // response is enough for the message.
    await sandbox.answerOnce('/orders/*/group', rule);
    await open(link);
    await screen.findByText(/^Hubo un problema al consultar el estado de tu orden/);
    // If the server is down, the app opens a dialog of its own too.
    screen.getAllByRole('button', { name: 'OK' }).forEach((button) => fireEvent.press(button));
    await arrivesAt('MyPurchases');
    expect(await stand()).toEqual(waiting);
  },
);

test('a link without a purchase shows an error', async () => {
  await enter('buyer');
  // Even "approved" isn't believed without an order, since there is no purchase to load.
  await open({ params: { paymentStatus: 'approved' } });
  expect(await screen.findByText(/^Hubo un problema al consultar/)).toBeVisible();
});
