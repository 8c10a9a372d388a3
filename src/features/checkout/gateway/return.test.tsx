import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { create } from 'axios';
import { sleep } from '~/base/sleep';
import { clearOrder, confirmOrder } from '~/state/checkout/paymentCreators';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { makeOrder, outcomeOf, productsOf } from '~/testing/purchase';

// The payment is read every two seconds.
jest.mock('~/base/sleep', () => ({ sleep: jest.fn(async () => undefined) }));
const pause = jest.mocked(sleep);

const { enter, open, sandbox, store } = withScreen('CheckoutPaymentMethodAccountCreditMPPolling');

/** A purchase that is paid on the gateway's page, and what the page says when the buyer has done this there. */
async function payThere(outcome: string) {
  await enter('buyer');
  const [product] = await productsOf(sandbox, 'seller', 1);
  const id = await makeOrder(store, [product!]);
  await act(async () => {
    await store.dispatch(
      confirmOrder(id, { useRefunds: false, useCredit: false, paymentInType: 'Pasarela' }),
    );
  });
  const { preference_id } = store.getState().checkout.orderConfirmation!.financial_record_in!;
  const { data } = await create().post(`${sandbox.url}/gateway/payments/${preference_id}`, { outcome });
  const texts = Object.entries(data as object).map(([name, value]) => [name, String(value)]);
  const stand = async () => {
    const { purchase, product: stock } = await outcomeOf(id, product!.id);
    return [purchase, stock];
  };
  return { id, stand, link: { params: Object.fromEntries(texts) as Record<string, string> } };
}
const startAnew = () => act(() => void store.dispatch(clearOrder()));

const paid = ['STATUS_ACCREDITED', 'STATUS_FINISHED'];
const waiting = ['STATUS_WAITING_ON_FINANCIAL_RECORD_IN', 'STATUS_RESERVED'];
const refused = ['STATUS_CANCELLED_BY_PAYMENT', 'STATUS_LIVE'];
const deleted = ['STATUS_CANCELLED_BY_BUYER', 'STATUS_LIVE'];

test.each([['in the app that she left'], ['in an app that was started anew']])(
  'a payment ends with what was bought, %s',
  async (where) => {
    const { id, link, stand } = await payThere('approved');
    if (where.endsWith('anew')) startAnew();
    await open(link);
    await arrivesAt('CheckoutPaymentMethodAccountCreditMP');
    expect(await screen.findByText(`Orden Nro: ${id}`)).toBeVisible();
    expect(await stand()).toEqual(paid);
  },
);

const kept = 'MyPurchases';
test.each([
  ['rejected', /^El pago ha sido rechazado/, 'ShippingSummary', refused, kept, refused],
  ['failure', 'Cancelaste la compra por MercadoPago', 'ShippingSummary', deleted, kept, waiting],
  ['pending', /^Parece que tu pago sigue estando en revisión/, kept, waiting, kept, waiting],
])('a payment that comes back as %s', async (outcome, text, page, becomes, pageAnew, becomesAnew) => {
  for (const isAnew of [false, true]) {
    const { link, stand } = await payThere(outcome);
    if (isAnew) startAnew();
    await open(link);
    expect(await screen.findByText(text)).toBeVisible();
    await press('OK');
    await arrivesAt(isAnew ? pageAnew : page);
    await waitFor(async () => expect(await stand()).toEqual(isAnew ? becomesAnew : becomes));
    screen.unmount();
  }
});

test('a payment that was cancelled and made after all is a payment', async () => {
  const { id, link } = await payThere('failure');
  pause.mockImplementationOnce(async () => {
    await screen.findByText('Cancelaste la compra por MercadoPago');
    await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  });
  await open(link);
  await arrivesAt('CheckoutPaymentMethodAccountCreditMP');
  expect(screen.queryByText('Cancelaste la compra por MercadoPago')).toBeNull();
});

test('a purchase that she gives up is read no more', async () => {
  const { id, link } = await payThere('failure');
  let goOn = () => {};
  pause.mockImplementationOnce(() => new Promise<void>((resolve) => (goOn = resolve)));
  await open(link);
  await screen.findByText('Cancelaste la compra por MercadoPago');
  await press('OK');
  await arrivesAt('ShippingSummary');
  const reads = async () => {
    const requests = await sandbox.requests();
    return requests.filter(({ path }) => path.endsWith(`/orders/${id}/group`)).length;
  };
  const before = await reads();
  await act(async () => goOn());
  expect(await reads()).toBe(before);
});

test.each([
  [{ status: 'cut' }],
  [{ status: 500 }],
  [{ status: 503 }],
  [{ status: 401 }],
  [{ status: 200, body: 'x' }],
])('a purchase that cannot be read (%j) is left for later', async (rule) => {
  const { link, stand } = await payThere('pending');
  await sandbox.answerOnce('/orders/*/group', rule);
  await open(link);
  await screen.findByText(/^Hubo un problema al consultar el estado de tu orden/);
  // Of a server that is down the app tells too.
  screen.getAllByRole('button', { name: 'OK' }).forEach((button) => fireEvent.press(button));
  await arrivesAt('MyPurchases');
  expect(await stand()).toEqual(waiting);
});

test('a link that names no purchase asks for none', async () => {
  await enter('buyer');
  await open({ params: { paymentStatus: 'approved' } });
  expect(await screen.findByText(/^Hubo un problema al consultar/)).toBeVisible();
});
