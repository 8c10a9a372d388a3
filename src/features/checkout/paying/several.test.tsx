import { act, screen, waitFor } from '@testing-library/react-native';
import { createOrderRequest } from '~/base/purchase/requests';
import { openNew } from '~/navigation/navigation';
import { createOrder, setOrder } from '~/state/checkout/paymentCreators';
import { arrivesAt, dispatch, goTo, withScreen } from '~/testing/app';
import { breakCalls, calls, choose, cut, lost, orderOne, payBy, waiting } from '~/testing/payments';
import { outcomeOf, prepare, productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';

const page = withScreen('ShippingSummary');
const { sandbox, sent, store } = page;
const { confirm, read } = calls;

/** Buys another product, as far as the ways to pay. A notification has led the buyer to it. */
async function orderNext() {
  const product = (await productsOf(sandbox, 'seller', 2))[1]!;
  await act(() => prepare(store, [product]));
  const { auth, checkout } = store.getState();
  await dispatch(createOrder(createOrderRequest(auth.user!, checkout)));
  const { id } = store.getState().checkout.order!;
  await act(async () => openNew('CheckoutPaymentMethod'));
  await waitFor(() => expect(store.getState().order.currentOrderGroup.id).toBe(id));
  return () => outcomeOf(id, product.id);
}

test.each([
  ['accepted', [], 'Datos para el pago', 'Ir a pagar'],
  ['still being paid', [{ ...confirm, delay: HELD, times: 1 }], '¿Cómo querés pagar?', 'Ir a pagar'],
  [
    'accepted, but the app doesn’t know',
    [lost(confirm), cut(read)],
    /^No recibimos la respuesta/,
    /^Tu compra ya está hecha/,
  ],
])(
  'when the payment of one purchase is accepted late, the next purchase (%s) isn’t deleted',
  async (next, broken, before, after) => {
    const { id } = await orderOne(page);
    await breakCalls(sandbox, { ...confirm, delay: HELD, after: true, times: 1 });
    await payBy.transfer();
    const outcome = await orderNext();
    await breakCalls(sandbox, ...broken);
    await choose('Transferencia bancaria');
    await waitFor(async () => expect(await sent('/confirms')).toHaveLength(2));
    await screen.findByText(before);
    await sandbox.sendOldest();
    await waitFor(() => expect(store.getState().checkout.orderConfirmation?.id).toBe(id));
    await arrivesAt('CheckoutPaymentMethodTransfer');
    await goTo('ShippingSummary');
    await screen.findByText(after);
    if (next === 'still being paid') await sandbox.sendLate();
    await waitFor(async () => expect(await outcome()).toMatchObject(waiting));
  },
);

test('while a payment is slow, the buyer can pay an earlier purchase', async () => {
  await orderOne(page);
  await payBy.transfer();
  await arrivesAt('CheckoutPaymentMethodTransfer');
  const { orderConfirmation: earlier } = store.getState().checkout;
  await orderNext();
  await breakCalls(sandbox, { ...confirm, delay: HELD, times: 1 });
  await choose('Transferencia bancaria');
  await dispatch(setOrder(earlier!));
  await act(async () => openNew('CheckoutPaymentMethod'));
  await choose('Transferencia bancaria');
  await arrivesAt('CheckoutPaymentMethodTransfer');
  expect(store.getState().checkout.orderConfirmation?.id).toBe(earlier!.id);
});
