/*
 * Tests the buttons on the detail pages of orders against a sandbox server. A table checks where
 * the plain links lead, and the other tests follow cancelling, the label of an exchange and the
 * choice of a branch. Each test enters with a key that selects the account, looks for an order in
 * a suitable state, opens its page and presses buttons by their visible text. Outcomes are read
 * from the current route, from the service or from the requests that were sent.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { exchangeSteps } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import type { OrderRecord } from '~/base/records/order';
import { currentRoute } from '~/navigation/navigation';
import { papers } from '~/platform/papers';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, goTo, press, pressOn, withScreen } from '~/testing/app';
import { bought, orderToCancel, orderToExchange, saleToShip, sold, unpaidPurchase } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { sandbox, sent, enter, open } = withScreen('PurchaseDetail');

// Each row holds the key to enter with, a way to find an order, and the expected page for each
// button. Parameters are listed only where a page gets more than the order's id.
test.each<[string, () => Promise<OrderRecord>, Record<string, [page: string, params?: object]>]>([
  [
    'purchases',
    () => orderToExchange(({ review }) => !review),
    {
      Calificar: ['PurchaseReview'],
      'Solicitar cambio': ['RequestChange'],
      'Ir al chat': ['OrderChat', { isSeller: false }],
    },
  ],
  ['purchases', () => bought('STATUS_SENDING'), { 'Ver seguimiento': ['OrderTracking'] }],
  ['sales', () => sold('STATUS_SENDING'), { 'Ver seguimiento': ['OrderTracking'] }],
  [
    'sales',
    () => saleToShip('Oca', true),
    {
      'No voy a poder enviar mi pedido': ['SalesCancelOrder'],
      'Abrir etiqueta': ['SaleDownloadLabel', { CA: false, carrierName: expect.any(String) as string }],
      'Ir al chat': ['OrderChat', { isSeller: true }],
    },
  ],
])('each button opens its page for the right order: %s', async (key, find, buttons) => {
  // Sales open through the same buyer's route as purchases, so these rows also depend on the
  // seller being led to her own page.
  await enter(key);
  const { id: orderId } = await find();
  await open({ orderId });
  // All buttons of a row are tried on one opened page. Going back after each is needed, because
  // the next button is looked up on that page again.
  for (const [name, [page, params]] of Object.entries(buttons)) {
    const button = await screen.findByRole('button', { name: RegExp(name) });
    await pressOn(button);
    await arrivesAt(page);
    // The id is compared on every page, so a button that opens the right page for another order
    // fails too. Further parameters of the route are ignored.
    expect(currentRoute()?.params).toMatchObject({ orderId, ...params });
    await goBack();
  }
});

// The first confirmation is refused and the second accepted, so one run shows both that a failure
// changes nothing and that trying again works.
test('a paid order is shown as cancelled only when the server has cancelled it', async () => {
  await enter('purchases');
  const { id: orderId } = await orderToCancel();
  await open({ orderId });
  await screen.findByRole('button', { name: 'Cancelar orden' });
  await press('Cancelar orden');
  // Has to be set before the confirmation. It covers a single DELETE, so the second try gets the
  // sandbox's usual answer.
  await sandbox.answerOnce(`/orders/${orderId}`, { method: 'DELETE', status: 400 });
  await press('OK, ACEPTAR');
  await screen.findByText(/^Algo salió mal/);
  // After the refusal the buyer must still be on the order's page, with the confirmation within
  // reach.
  expect(currentRoute()?.name).toBe('PurchaseDetail');
  await press('OK');
  // Pressed again without reopening anything: closing the error has to leave the confirmation
  // open.
  await press('OK, ACEPTAR');
  await arrivesAt('MyPurchases');
  await screen.findByText(`Pedido ${orderId}`);
  screen.getAllByText('Cancelado - Por compradora');
  // Asks the service as well, since the text in the list alone wouldn't prove that the server has
  // the new status.
  expect((await bodyOf(orderService.getOrderById(orderId))).status).toBe('STATUS_CANCELLED_BY_BUYER');
});

test('a cancellation that ends after a notification has taken the buyer away is only told in a toast', async () => {
  // Presses the given buttons, confirms while the answer is held back, moves to another page and
  // only then lets the answer through. The last argument in the list of buttons is the one that
  // brings up the confirmation.
  const cancelLate = async (confirm: string, ...buttons: string[]) => {
    await screen.findByRole('button', { name: buttons[0] });
    for (const name of buttons) await press(name);
    // Must come before the confirming press, or the request would be answered at once and the
    // buyer would still be on the page.
    await sandbox.answerOnce('/orders/*', { method: 'DELETE', after: true, delay: HELD });
    await press(confirm);
    await goTo('NewRequest');
    await sandbox.sendLate();
  };
  await enter('purchases');
  const { id: orderId } = await orderToCancel();
  await open({ orderId });
  await cancelLate('OK, ACEPTAR', 'Cancelar orden');
  await screen.findByText(`Cancelaste el pedido ${orderId}`);
  await press('Cerrar');
  // The toast of the first cancellation has to be gone, so that it can't be mixed up with the one
  // for the purchase below.
  expect(screen.queryByText(/^Cancelaste/)).toBeNull();

  // The same again for a whole unpaid purchase, which has its own page, its own buttons and its
  // own wording in the toast.
  await enter('unpaid');
  const { id } = await unpaidPurchase();
  await goTo('PurchaseGroupDetail', { orderId: id });
  await cancelLate('SI, CONTINUAR', 'Cancelar', 'NO, CANCELAR');
  await screen.findByText(`Cancelaste tu compra ${id}`);
  // The late answer may tell its result but must not take the buyer away from the page she has
  // reached.
  expect(currentRoute()?.name).toBe('NewRequest');
});

test('an exchange has its own label, and can be cancelled until the parcel is handed in', async () => {
  await enter('exchanges');
  // The order needs a label to show and a request that can still be withdrawn, since the test uses
  // both. Pickups at the office are left out.
  const { id: orderId } = await bought('STATUS_CHANGE_REQUESTED', (order) => {
    const { hasLabel, canWithdraw } = exchangeSteps(order);
    return hasLabel && canWithdraw && !isOfficePickup(order);
  });
  // Replaces the sharing of the file, so no system dialog opens and the arguments can be
  // inspected.
  const share = jest.spyOn(papers, 'sharePdf').mockResolvedValue(true);
  await open({ orderId });
  await screen.findByRole('button', { name: 'Ver Etiqueta' });
  await press('Ver Etiqueta');
  // Fetches the label of the exchange separately, to compare it with what the button has shared.
  const label = await bodyOf(orderService.getChangeLabel(orderId));
  await waitFor(() => expect(share).toHaveBeenCalledWith(label, `etiqueta-${orderId}.pdf`));
  // The ordinary shipping label has a path of its own. An empty list proves that the button didn't
  // ask for that one.
  expect(await sent(`/${orderId}/shipping/label`)).toEqual([]);

  await press('Cancelar Solicitud de Cambio');
  await press('SI, CONTINUAR');
  // Once the request is withdrawn the order is back at the received status, from which an exchange
  // can be requested anew.
  await screen.findByRole('button', { name: 'Solicitar cambio' });
  expect((await bodyOf(orderService.getOrderById(orderId))).status).toBe('STATUS_RECEIVED');
});

test.each(['STATUS_CHANGE_REQUESTED', 'STATUS_CHANGE_REQUESTED_VERIFIED'])(
  'when the staff have checked an exchange (%s), the buyer chooses a branch for its label',
  async (status) => {
    await enter('exchanges');
    // Both runs start from the same kind of order, one whose exchange still lacks a label.
    const order = await bought('STATUS_CHANGE_REQUESTED', (one) => exchangeSteps(one).lacksLabel);
    // Only the status in the answer is replaced, so the page is tested with both statuses while
    // the rest of the order stays real. It has to be in place before the page loads the order.
    await sandbox.answer(`/orders/${order.id}`, { method: 'GET', body: { ...order, status } });
    await open({ orderId: order.id });
    await screen.findByRole('button', { name: 'Generar etiqueta' });
    await press('Generar etiqueta');
    await arrivesAt('SalesCarriers');
    // The expected carrier is that of the last shipment in the list; with two shipments, that is
    // the second.
    const carrierId = order.shippings.at(-1)!.carrier.id;
    // The flag tells the page for choosing a branch that the label is for an exchange and not for
    // the sale itself.
    expect(currentRoute()?.params).toMatchObject({
      orderId: order.id,
      carrierId,
      usedForRequestedChanges: true,
    });
  },
);
