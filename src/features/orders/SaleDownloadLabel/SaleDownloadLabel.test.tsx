/*
 * Drives the label page through failed downloads, a share sheet that is closed, and a successful
 * share, and checks which button the seller is left with.
 */
import { screen } from '@testing-library/react-native';
import { papers } from '~/platform/papers';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, withScreen } from '~/testing/app';
import { sold } from '~/testing/orders';

const { sandbox, enter, open } = withScreen('SaleDownloadLabel');

test('the label is shared as the server sent it, and can be downloaded again until it was shared', async () => {
  await enter('sales');
  const { id: orderId } = await sold('STATUS_ACCREDITED', ({ shippings }) => shippings[0]?.ref_id);
  // Resolving to false stands for a share sheet that was closed without sharing.
  const share = jest.spyOn(papers, 'sharePdf').mockResolvedValue(false);
  const path = `*/${orderId}/shipping/label`;
  await open({ orderId, CA: true, carrierId: 1 });

  // A lost connection, an error status, an unexpected success status and a body that isn't a label
  // must all end in the same message, and none may reach the share sheet.
  for (const rule of [{ status: 'cut' }, { status: 400 }, { status: 201 }, { body: '<html>Error</html>' }]) {
    await sandbox.answerOnce(path, rule);
    await press('DESCARGAR ETIQUETA');
    await screen.findByText(/^Parece que hubo un error al comunicarnos con el sistema de correo/);
    await press('OK');
  }
  expect(share).not.toHaveBeenCalled();

  // The seller closes the share sheet without sharing the label.
  await press('DESCARGAR ETIQUETA');
  // Fetched directly from the service, to compare what was shared with the server's own answer.
  const label = await bodyOf(orderService.getShippingLabel(orderId));
  expect(share).toHaveBeenCalledWith(label, `etiqueta-${orderId}.pdf`);
  share.mockResolvedValue(true);
  await press('DESCARGAR ETIQUETA');
  await screen.findByRole('button', { name: 'IR A MIS VENTAS' });
  await press('IR A MIS VENTAS');
  await arrivesAt('Sales');
});
