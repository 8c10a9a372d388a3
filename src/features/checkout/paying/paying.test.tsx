import { act, screen, waitFor } from '@testing-library/react-native';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { openNew } from '~/navigation/navigation';
import { setDiscounts } from '~/state/checkout/discountCreators';
import { setOrder } from '~/state/checkout/paymentCreators';
import { checkoutService } from '~/state/checkout/service';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goTo, press, pressOn, withScreen } from '~/testing/app';
import { outcomeOf, prepare, productsOf } from '~/testing/purchase';
import type { ForcedAnswer } from '~/testing/sandbox';

const { enter, open, sandbox, sent, store } = withScreen('ShippingSummary');

type Way = 'transfer' | 'cash' | 'account';

const choose = async (name: string | RegExp, role = 'button') => {
  const option = await screen.findByRole(role, { name });
  await pressOn(option);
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
const waiting = {
  purchase: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  product: 'STATUS_RESERVED',
};
const paid = { purchase: 'STATUS_ACCREDITED', product: 'STATUS_FINISHED' };

type BrokenCall = ForcedAnswer & { path: string };
const confirm = { method: 'POST', path: '*/groups/confirms' };
const create = { method: 'POST', path: '*/orders/creates' };
const remove = { method: 'DELETE', path: '*/groups' };
const read = { method: 'GET', path: '*/group' };
const cut = (call: BrokenCall, times = 1): BrokenCall => ({ ...call, status: 'cut', times });
/** The server does what was requested, but its response is lost. */
const lost = (call: BrokenCall): BrokenCall => ({ ...cut(call), after: true });
const failing = (call: BrokenCall): BrokenCall => ({ ...lost(call), status: 500 });
const breakCalls = async (...calls: BrokenCall[]) => {
  for (const { path, ...forced } of calls) await sandbox.answer(path, forced);
};

/** Buys one product as far as the ways to pay. With `broken`, the first attempt to make the purchase fails. */
async function order(broken?: BrokenCall) {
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
const purchases = 'MyPurchases';
/** The server is still working on the payment when the app loads the purchase. */
const tooEarly = { ...read, body: { id: 1, status: 'STATUS_CREATED', purchase_orders: [] }, times: 2 };

test.each<[Way, string, BrokenCall[], string[], string, object]>([
  ['transfer', 'never asked for', [cut(confirm)], ['OK'], again, created],
  ['transfer', 'answer lost', [lost(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'server at fault', [failing(confirm)], [], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'known later', [lost(confirm), cut(read)], ['OK'], 'CheckoutPaymentMethodTransfer', waiting],
  ['transfer', 'nothing known', [lost(confirm), cut(read, 2)], ['OK'], purchases, waiting],
  ['cash', 'never asked for', [cut(confirm)], ['OK'], summary, deleted],
  ['cash', 'answer lost', [lost(confirm)], [], 'CashMethod', waiting],
  ['cash', 'nothing known', [lost(confirm), cut(read, 2)], ['OK'], purchases, waiting],
  ['cash', 'not deleted', [cut(confirm), cut(remove)], ['OK'], summary, created],
  ['account', 'answer lost', [lost(confirm)], [], 'CreditCardReviewScreen', paid],
  ['account', 'known later', [lost(confirm), cut(read)], ['OK'], 'CreditCardReviewScreen', paid],
  ['account', 'nothing known', [lost(confirm), cut(read, 2)], ['OK'], purchases, paid],
  ['account', 'asked too early', [lost(confirm), tooEarly], ['OK', 'Volver'], purchases, paid],
  ['account', 'not deleted', [cut(confirm), cut(remove)], ['OK', 'Volver'], summary, created],
])('%s, %s', async (way, _, broken, pressed, page, expected) => {
  const { cost, outcome } = await order();
  await breakCalls(...broken);
  await pay[way]();
  for (const name of pressed) await choose(name);
  await arrivesAt(page);
  expect(screen.queryAllByText(/^Puede que tu pago ya esté hecho/)).toHaveLength(page === purchases ? 1 : 0);
  await waitFor(async () =>
    expect(await outcome()).toEqual({ spent: expected === paid ? cost : 0, ...expected }),
  );
});

test('if a transfer seemed to fail and the buyer chooses another way, the last way counts', async () => {
  const { outcome } = await order();
  await breakCalls(lost(confirm), tooEarly);
  await pay.transfer();
  await choose('OK');
  await pay.cash();
  await arrivesAt('CashMethod');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
  expect(await sent('/confirms')).toMatchObject([
    { paymentInType: 'Bank' },
    { paymentInType: 'Mercadopago' },
  ]);
});

test('a purchase that was paid on another device meanwhile is shown as paid', async () => {
  const { cost, outcome } = await order();
  const { id } = store.getState().checkout.order!;
  await checkoutService.confirmOrder(id, { useCredit: true, useRefunds: true });
  await pay.transfer();
  await arrivesAt('CreditCardReviewScreen');
  expect(await outcome()).toEqual({ ...paid, spent: cost });
  await choose('Ir a mis compras');
  expect(await screen.findByRole('radio', { name: /^En proceso/ })).toBeChecked();
  await screen.findByText(`Pedido ${store.getState().order.currentOrderGroup.purchase_orders![0]!.id}`);
});

test('if the transfer has already arrived, the purchase is shown as paid', async () => {
  const { outcome } = await order();
  const { id } = store.getState().checkout.order!;
  await checkoutService.confirmOrder(id, { paymentInType: 'Bank', useCredit: false, useRefunds: false });
  await sandbox.control('POST', `/orders/${id}/payments`, { accept: true });
  await pay.transfer();
  await arrivesAt('CreditCardReviewScreen');
  expect(await outcome()).toEqual({ ...paid, spent: 0 });
});

describe('if the server refuses the payment', () => {
  test('because the purchase has expired, it is made again and paid', async () => {
    await order();
    await sandbox.control('POST', '/clock', { advance: '2h' });
    await pay.transfer();
    await arrivesAt('CheckoutPaymentMethodTransfer');
    expect(await sent('/orders/creates')).toHaveLength(2);
    expect(store.getState().checkout.orderConfirmation?.id).toBe(store.getState().checkout.order?.id);
  });

  test('because the purchase has expired, and now costs more, the buyer sees the new total first', async () => {
    const { cost } = await order();
    const [{ id, selling_price: price }] = store.getState().checkout.completeProducts as [ProductRecord];
    await sandbox.control('POST', `/products/${id}/prices`, { value: price + 1000 });
    await sandbox.control('POST', '/clock', { advance: '2h' });
    await pay.transfer();
    await choose('OK');
    expect(await sent('/confirms')).toHaveLength(1);
    await screen.findByText(`$${formatCurrency(cost + 1000)},00`);
  });

  test('because a product was sold, it is named, and then the cart opens', async () => {
    await order();
    const [{ id, title }] = store.getState().checkout.completeProducts as [ProductRecord];
    await sandbox.control('POST', `/products/${id}/purchases`, { paid: true });
    await pay.transfer();
    await screen.findByText(`“${title}” ya no está a la venta.`);
    await choose('OK');
    await arrivesAt('CheckoutDetail');
  });

  test('because the discount can’t be used any more, it is removed, and a dialog says so', async () => {
    await order();
    await dispatch(setDiscounts({ id: 7, value: '500.00' }));
    await breakCalls({ ...confirm, status: 400 }, { path: '*/discounts', body: { id: 7, discount: 0 } });
    await pay.transfer();
    await screen.findByText(/^El descuento ya no se puede usar en esta compra/);
    await choose('OK');
    await arrivesAt(summary);
    expect(store.getState().checkout.discounts).toEqual({});
  });

  test('because an earlier purchase has expired, a dialog says so, and then her purchases open', async () => {
    await order();
    await pay.transfer();
    await arrivesAt('CheckoutPaymentMethodTransfer');
    const { orderConfirmation: earlier } = store.getState().checkout;
    await sandbox.control('POST', '/clock', { advance: '49h' });
    await dispatch(setOrder(earlier!));
    await act(async () => openNew('CheckoutPaymentMethod'));
    await screen.findByText('TOTAL:');
    await pay.cash();
    await screen.findByText('Ya pasó el tiempo para pagar esta compra.');
    await choose('OK');
    await arrivesAt(purchases);
  });
});

test('opening a page of the checkout again doesn’t delete the finished purchase', async () => {
  const { outcome } = await order();
  await pay.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  await goTo(summary);
  await screen.findByText('Ir a pagar');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
});

test.each([
  ['never received', cut(create)],
  ['made, but its response lost', lost(create)],
])('a purchase that was %s is made again, and paid once', async (_, broken) => {
  const { outcome } = await order(broken);
  await pay.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(await outcome()).toEqual({ ...waiting, spent: 0 });
  const unpaid = orderQuery('', orderConstants.PURCHASES_PENDING);
  expect(await bodyOf(orderService.getBuyerOrderGroups(unpaid, 0, 20, 'ASC'))).toHaveLength(1);
});
