import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import { navigate } from '~/navigation/navigation';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { outcomeOf, prepare, productsOf } from '~/testing/purchase';

const { enter, open, sandbox, store } = withScreen('ShippingSummary');

type Way = 'transfer' | 'cash' | 'account';

const choose = async (name: string | RegExp, role = 'button') => {
  const option = await screen.findByRole(role, { name });
  await act(async () => void fireEvent.press(option));
};

const pay: Record<Way, () => Promise<void>> = {
  transfer: () => choose('Transferencia bancaria'),
  cash: async () => {
    await choose(/^Pago Fácil, Rapipago/);
    await choose('Cobro Express', 'radio');
    await press('Confirmar');
  },
  account: async () => {
    await choose(/^Crédito en cuenta/);
    await choose(/Disponible y solo/, 'switch');
    await choose(/Solo para comprar · cambios/, 'switch');
    await choose('OK, CONTINUAR');
    await choose('CONFIRMAR COMPRA');
  },
};

const created = { purchase: 'STATUS_CREATED', product: 'STATUS_LIVE' };
const deleted = { purchase: 'STATUS_CANCELLED_BY_UNCONFIRMED', product: 'STATUS_LIVE' };
const cancelled = { purchase: 'STATUS_CANCELLED_BY_BUYER', product: 'STATUS_LIVE' };
const waiting = {
  purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  product: 'STATUS_RESERVED',
};
const paid = { purchase: 'STATUS_ACCREDITED', product: 'STATUS_FINISHED' };

const confirm = { method: 'POST', path: '*/groups/confirms' };
const create = { method: 'POST', path: '*/orders/creates' };
const remove = { method: 'DELETE', path: '*/groups' };
const read = { method: 'GET', path: '*/group' };
const cut = (call: object) => ({ ...call, status: 'cut', times: 1 });
/** It takes effect, and the answer is lost. */
const lost = (call: object) => ({ ...cut(call), after: true });
const failing = (call: object) => ({ ...lost(call), status: 500 });
const breakCalls = async (...rules: object[]) => {
  for (const rule of rules) await sandbox.control('POST', '/rules', rule);
};

/** Comes with one product to the choice of a payment, though the order may seem not to be made at first. */
async function order(broken?: object) {
  await enter('buyer');
  const [product] = await productsOf(sandbox, 'seller', 1);
  await act(() => prepare(store, [product!]));
  await open();
  if (broken) {
    await breakCalls(broken);
    await choose('Ir a pagar');
    await choose('OK');
  }
  await choose('Ir a pagar');
  await screen.findByText('TOTAL:');
  const { id, buying_total: cost } = store.getState().checkout.order!;
  const { money: before } = await outcomeOf(id, product!.id);
  const outcome = async () => {
    const { money, ...rest } = await outcomeOf(id, product!.id);
    return { ...rest, spent: before - money };
  };
  return { cost, outcome };
}

const again = 'CheckoutPaymentMethod';
const summary = 'ShippingSummary';

test.each<[Way, string, object[], string[], string, object]>([
  ['transfer', 'never asked for', [cut(confirm)], ['OK'], again, created],
  ['transfer', 'answer lost', [lost(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'server at fault', [failing(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'nothing known', [lost(confirm), cut(read)], ['OK', 'Volver'], summary, cancelled],
  ['cash', 'never asked for', [cut(confirm)], ['OK'], summary, deleted],
  ['cash', 'answer lost', [lost(confirm)], [], 'CashMethod', waiting],
  ['cash', 'nothing known', [lost(confirm), cut(read), lost(remove)], ['OK', 'OK'], summary, cancelled],
  ['cash', 'not deleted', [cut(confirm), cut(remove)], ['OK', 'OK'], summary, created],
  ['account', 'answer lost', [lost(confirm)], [], 'CreditCardReviewScreen', paid],
  [
    'account',
    'nothing known, and tried again',
    [lost(confirm), cut(read)],
    ['OK', 'CONFIRMAR COMPRA'],
    'CreditCardReviewScreen',
    paid,
  ],
  ['account', 'not deleted', [cut(confirm), cut(remove)], ['OK', 'Volver', 'OK'], summary, created],
])('%s, %s', async (way, _, broken, pressed, page, expected) => {
  const { cost, outcome } = await order();
  await breakCalls(...broken);
  await pay[way]();
  for (const name of pressed) await choose(name);
  await arrivesAt(page);
  await waitFor(async () =>
    expect(await outcome()).toEqual({ spent: expected === paid ? cost : 0, ...expected }),
  );
});

test('what was bought stays, whatever page of its checkout is opened again', async () => {
  const { outcome } = await order();
  await pay.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  await act(async () => navigate(summary));
  await screen.findByText('Ir a pagar');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
});

test.each([
  ['never asked for', cut(create)],
  ['made, and the answer lost', lost(create)],
])('an order that was %s is made once more, and paid once', async (_, broken) => {
  const { outcome } = await order(broken);
  await pay.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
  const unpaid = orderQuery('', orderConstants.PURCHASES_PENDING);
  expect(await bodyOf(orderService.getBuyerOrderGroups(unpaid, 0, 20, 'ASC'))).toHaveLength(1);
});
