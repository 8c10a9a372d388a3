/*
 * Cancels sales against the test server and checks that the page reports success only after a real
 * cancellation, and that a refusal is explained once.
 */
import { screen } from '@testing-library/react-native';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { saleToShip, sold } from '~/testing/orders';

const { sandbox, enter, open } = withScreen('SalesCancelOrder');

test('a sale is shown as cancelled only when the server has cancelled it', async () => {
  await enter('sales');
  const { id: orderId } = await saleToShip();
  // Only the first attempt is refused, so the second press shows that the seller can retry from
  // the same page.
  await sandbox.answerOnce(`*/${orderId}/seller`, { status: 400 });
  await open({ orderId });
  await press('OK, CANCELAR PEDIDO');
  await screen.findByText(/^Algo salió mal/);
  expect(screen.queryByText('LISTO!')).toBeNull();
  await press('OK');
  await press('OK, CANCELAR PEDIDO');
  await screen.findByText('Pedido cancelado');
  await press('OK');
  await arrivesAt('Sales');
  // Asks the server itself, since the dialog alone wouldn't prove the cancellation.
  expect((await bodyOf(orderService.getOrderById(orderId))).status).toBe('STATUS_CANCELLED_BY_REFUND');
});

test('a sale that can’t be cancelled any more says so in one dialog', async () => {
  await enter('sales');
  const { id: orderId } = await sold('STATUS_SENDING');
  await open({ orderId });
  await press('OK, CANCELAR PEDIDO');
  await screen.findByText('Este pedido ya no se puede cancelar.');
  // A second "OK" would mean that a general error dialog is open as well.
  expect(screen.getAllByRole('button', { name: 'OK' })).toHaveLength(1);
});
