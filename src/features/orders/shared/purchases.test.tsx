/*
 * Drives the pages of single orders and whole purchases against the sandbox, from the buttons of
 * an unpaid purchase to cancelling, refunds and buying again. Each test enters with an account,
 * picks a record that fits its case and then acts through the buttons on the screen. Where a case
 * needs a certain state, delay or failure, the test replaces an answer of the sandbox before the
 * page asks for it.
 */
import { screen, waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import { paymentState } from '~/base/purchase/paymentState';
import type { OrderGroupRecord } from '~/base/records/order';
import { currentRoute } from '~/navigation/navigation';
import { checkoutService } from '~/state/checkout/service';
import { orderService } from '~/state/order/service';
import { addProductCart } from '~/state/users/families';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, goTo, press, withScreen } from '~/testing/app';
import { payElsewhere } from '~/testing/card';
import { bought, orderToCancel, unpaidPurchase } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, enter, open } = withScreen('PurchaseDetail');

const openGroup = (orderId: number) => goTo('PurchaseGroupDetail', { orderId });
/**
 * The names come back in the order of this list, not of the screen, so the expected lists must
 * follow it. Disabled buttons count too, and a name that is on the screen twice makes the query
 * throw.
 */
const buttons = () => {
  const names = ['Ver datos', 'Cargar comprobante', 'Cancelar', 'Cambiar método'];
  return names.filter((name) => screen.queryByRole('button', { name }));
};

test('the buttons of an unpaid purchase depend on the way to pay', async () => {
  await enter('unpaid');
  const unpaid = 'status[]=STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  const groups = await bodyOf(orderService.getBuyerOrderGroups(unpaid, 0, 20, 'ASC'));
  // Each row holds the payment fields that pick a purchase, a text that proves that its page has
  // loaded, and the buttons expected there. An empty list means that the buyer can only wait.
  const faces: [Partial<OrderGroupRecord['financial_record_in'] & object>, string, string[]][] = [
    [{ status: 'STATUS_PROCESSING' }, 'COMPROBANTE EN REVISIÓN', []],
    [{ method: 'PASARELA' }, 'Dinero en Mercado Pago', ['Cancelar', 'Cambiar método']],
    [{ method: 'andina' }, 'Tarjeta ANDINA', []],
    [{ method: 'rapipago' }, 'Rapipago · ', ['Ver datos', 'Cancelar', 'Cambiar método']],
    [
      { status: 'STATUS_REJECTED' },
      'Hubo un error en la transferencia previa. Motivo: El importe no coincide',
      ['Ver datos', 'Cargar comprobante', 'Cancelar', 'Cambiar método'],
    ],
  ];
  await open({ orderId: groups[0]!.purchase_orders[0]!.id });
  // The payment is for the whole purchase, so the page of a single order has only one button.
  await screen.findByText('PENDIENTE DE PAGO');
  expect(buttons()).toEqual(['Ver datos']);
  for (const [payment, text, offered] of faces) {
    // A purchase fits if its payment has the same value in each field of the row. One without a
    // payment fits no row, and if none fits, reading `id` throws and the test fails.
    const { id } = groups.find((group) =>
      Object.entries(payment).every(
        ([field, value]) => group.financial_record_in?.[field as 'method'] === value,
      ),
    )!;
    await openGroup(id);
    await screen.findByText(text);
    expect(buttons()).toEqual(offered);
    // While a payment is being checked, the single orders must not ask the buyer to pay.
    const isToPay = offered.includes('Cambiar método');
    // The text must match in full and in its case, so the card's own title, "PENDIENTE DE PAGO",
    // isn't counted.
    expect(screen.queryAllByText('Pendiente de Pago').length > 0).toBe(isToPay);
  }

  // The status of the purchase itself may say it too.
  const atGateway = groups.filter(({ financial_record_in: payment }) => payment?.method === 'PASARELA');
  for (const [i, text] of ['COMPROBANTE EN REVISIÓN', 'PROCESANDO PAGO'].entries()) {
    // The index pairs text and status: 0 gives the ending BANK with the receipt text, 1 gives
    // PENDING with the gateway text. The payment's method is still PASARELA, which had two buttons
    // above, so the status has to win over it.
    const status = `STATUS_WAITING_ON_FINANCIAL_RECORD_IN_${['BANK', 'PENDING'][i]}`;
    const body = { ...atGateway[i]!, status };
    await sandbox.answer(`/orders/${body.id}/group`, { body });
    await openGroup(body.id);
    await screen.findByText(text);
    expect(buttons()).toEqual([]);
  }

  const { id, financial_record_in: cash } = groups.find(
    ({ financial_record_in: payment }) => payment?.method === 'rapipago',
  )!;
  await openGroup(id);
  await screen.findByText('Rapipago · ');
  // The app's own page opens only if the payment has no `ref_url`. With one, the link would open
  // that address instead.
  await press('Ver datos');
  await screen.findByText('Estos son los datos para realizar tu pago con Rapipago:');
  screen.getByText(cash!.ref_id!);

  // The last minute to pay, and the first one after it.
  for (const [i, text] of [/^Tenés hasta/, /^Tiempo vencido/].entries()) {
    // For i = 0 this adds 1 minute, so the time is still running and the button is enabled. For i
    // = 1 it adds -1, so the time is over and the button is disabled.
    const checkpoint = dayjs().add(1 - 2 * i, 'minute');
    const body = { ...groups[i]!, checkpoint: checkpoint.format() };
    await sandbox.answer(`/orders/${body.id}/group`, { body });
    await openGroup(body.id);
    await screen.findByText(text);
    const button = expect(screen.getByRole('button', { name: 'Cambiar método' }));
    if (i) button.toBeDisabled();
    else button.toBeEnabled();
  }
});

test('an unpaid purchase is shown as cancelled only when the server has cancelled it', async () => {
  await enter('unpaid');
  const { id, purchase_orders: orders } = await unpaidPurchase();
  await open({ orderId: orders[0]!.id });
  await openGroup(id);
  await screen.findByRole('button', { name: 'Cancelar' });
  await press('Cancelar');
  screen.getByText(/^Tu pago puede tardar en llegar\. Si ya lo hiciste, no canceles/);
  await press('NO, CANCELAR');
  screen.getByText(`Nro ${id}\nEsta orden tiene 1 pedido y 1 producto.\nEstás segura?`);
  // Only the first attempt fails. The second press below reaches the sandbox's usual answer and
  // cancels the purchase.
  await sandbox.answerOnce(`*/${id}/groups`, { status: 500 });
  await press('SI, CONTINUAR');
  await waitFor(async () => expect(await sent(`/${id}/groups`)).toHaveLength(1));
  // The success text is also absent while the request is running, so its absence means something
  // only once the button is idle again.
  await waitFor(() => expect(screen.getByRole('button', { name: 'SI, CONTINUAR' })).not.toBeBusy());
  expect(screen.queryByText('Cancelaste tu compra')).toBeNull();
  await press('SI, CONTINUAR');
  await screen.findByText('Cancelaste tu compra');
  await press('OK, ACEPTAR');
  await arrivesAt('MyPurchases');
});

// In both rows the cancelling is refused, but the list opens on the tab of the status that the
// purchase has by then, not of the one that the page first showed.
test.each([
  ['is paying by card', payElsewhere, 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN', /^Pendientes/],
  [
    'has paid',
    (_: unknown, id: number) => sandbox.control('POST', `/orders/${id}/payments`, { accept: true }),
    'STATUS_ACCREDITED',
    /^En proceso/,
  ],
])('a purchase that the buyer %s on another phone isn’t cancelled', async (_, pay, status, tab) => {
  await enter('unpaid');
  // The purchase must still be payable, with its checkpoint ahead and its payment awaited, so that
  // the other phone can pay it.
  const { id, purchase_orders: orders } = await unpaidPurchase(
    (group) => dayjs().isBefore(group.checkpoint) && paymentState(group) === 'awaited',
  );
  await open({ orderId: orders[0]!.id });
  await openGroup(id);
  await screen.findByRole('button', { name: 'Cancelar' });
  // The payment comes after the page has loaded, so the page still offers "Cancelar" from its
  // older record.
  await pay(sandbox, id);
  await press('Cancelar');
  await press('NO, CANCELAR');
  await press('SI, CONTINUAR');
  await screen.findByText(/^No cancelamos tu compra/);
  await press('OK');
  await arrivesAt('MyPurchases');
  expect(await screen.findByRole('radio', { name: tab })).toBeChecked();
  expect((await bodyOf(orderService.getOrderGroup(id))).status).toBe(status);
});

test('an old single order whose receipt was sent from another phone isn’t cancelled', async () => {
  await enter('unpaid');
  // An order without a group stands alone, so its own page offers "Cancelar". Its bank payment
  // must still be in its first status, with no receipt under review.
  const { id: orderId } = await bought(
    'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
    ({ purchase_order_group: group, financial_record_in: payment }) =>
      !group && payment?.status === 'STATUS_CREATED' && payment.type === 'Bank',
  );
  await open({ orderId });
  await screen.findByRole('button', { name: 'Cancelar' });
  const file = { name: 'pago.pdf', type: 'application/pdf', uri: 'data:application/pdf,%25PDF-1.4' };
  // Calling the service directly bypasses the store, so the open page doesn't learn of the
  // receipt.
  await checkoutService.uploadReceipt(orderId, 'pdf', file, '20-12345678-9');
  await press('Cancelar');
  await press('NO, CANCELAR');
  await press('SI, CONTINUAR');
  await screen.findByText(/^No cancelamos tu compra/);
  await press('OK');
  await arrivesAt('MyPurchases');
  // The order had this status before the upload too. The check shows that it wasn't cancelled, not
  // that the receipt changed it.
  expect((await bodyOf(orderService.getOrderById(orderId))).status).toBe(
    'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  );
});

test('an order with a shipping label can’t be cancelled', async () => {
  await enter('purchases');
  // A `ref_id` on the first shipping is what marks an order with a label here.
  const order = await bought('STATUS_ACCREDITED', ({ shippings }) => shippings[0]?.ref_id);
  const { id: orderId, sellers } = order;
  // The time to cancel ends today, but isn't over yet.
  const checkpoint = dayjs().add(1, 'minute').format();
  await sandbox.answer(`/orders/${orderId}`, { body: { ...order, checkpoint } });
  await open({ orderId });
  // The button is still offered. The refusal comes only in the dialog, which then lacks the button
  // that confirms.
  await screen.findByRole('button', { name: 'Cancelar orden' });
  await press('Cancelar orden');
  screen.getByText(`Ups! ${sellers[0]!.username} ya preparó el paquete para enviar tu pedido.`);
  expect(screen.queryByRole('button', { name: 'OK, ACEPTAR' })).toBeNull();
});

test('a cancelled purchase tells how the money came back, if it was paid', async () => {
  const told = 'Mirá cómo te devolvimos el dinero';
  await enter('purchases');
  const { id: orderId } = await orderToCancel();
  await open({ orderId });
  await screen.findByRole('button', { name: 'Cancelar orden' });
  await press('Cancelar orden');
  await press('OK, ACEPTAR');
  await arrivesAt('MyPurchases');
  await goTo('PurchaseDetail', { orderId });
  await screen.findByText(told);
  await press(told);
  screen.getByText(/^- Si pagaste con Tarjeta/);

  // The counterpart: this order was cancelled for lack of payment, so there is no money to give
  // back.
  const unpaid = await bought('STATUS_CANCELLED_BY_PAYMENT');
  await open({ orderId: unpaid.id });
  // Wait for the status first, because on a page that hasn't loaded the next check would pass for
  // nothing.
  await screen.findByText('Cancelado - Falta de pago');
  expect(screen.queryByText(told)).toBeNull();
});

test('"Comprar otra vez" adds the products to the cart, and opens it unless the user has left the page', async () => {
  await enter('purchases');
  const { id: orderId } = await bought(
    'STATUS_CANCELLED_BY_PAYMENT',
    ({ products: [item] }) => item?.product.status === 'STATUS_LIVE',
  );
  await open({ orderId });
  await screen.findByRole('button', { name: 'Comprar otra vez' });
  // Holds back the cart's answer until `sendLate`, which leaves time to go to another page in
  // between.
  await sandbox.answerOnce('*/carts', { delay: HELD });
  await press('Comprar otra vez');
  await goTo('OrderTracking', { orderId });
  await sandbox.sendLate();
  // The products must have been added before the route is checked. Earlier, the user would still
  // be on this page in any case.
  await waitFor(() => expect(store.getState().user.status).toBe(addProductCart.done.type));
  expect(currentRoute()?.name).toBe('OrderTracking');

  await goBack();
  await screen.findByRole('button', { name: 'Comprar otra vez' });
  // The delay applied to one answer only, so this time the user is still on the page when the
  // products are added, and the cart opens.
  await press('Comprar otra vez');
  await arrivesAt('CheckoutDetail');
});
