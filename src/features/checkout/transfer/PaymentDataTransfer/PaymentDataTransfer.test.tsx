/*
 * Sends a receipt for an unpaid transfer from two pages and follows it until the purchase shows
 * that it is in review. `begin` opens a fitting purchase and returns a function that reads it
 * again, and `choosePdf` plays the part of the file picker. The first sending fails on purpose, to
 * prove that the form keeps its content.
 */
import { screen } from '@testing-library/react-native';
import * as alert from '~/platform/alert';
import * as file from '~/platform/file';
import { papers } from '~/platform/papers';
import { orderService } from '~/state/order/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, press, pressNewest, pressOn, type, withScreen } from '~/testing/app';
import { unpaidPurchase } from '~/testing/orders';

const { enter, open, sandbox, sent } = withScreen('PurchaseGroupDetail');
jest.spyOn(file, 'addFile').mockImplementation((form, part, { type, name }) => {
  form.append(part, new Blob(['%PDF-1.4'], { type }), name);
  return Promise.resolve();
});
const told = jest.spyOn(alert, 'showAlert').mockImplementation();
afterAll(() => jest.restoreAllMocks());

/** Opens an unpaid purchase that waits for the receipt of its transfer. */
async function begin() {
  await enter('unpaid');
  const { id } = await unpaidPurchase(
    ({ financial_record_in: way }) => way?.type === 'Bank' && way.status === 'STATUS_CREATED',
  );
  await open({ orderId: id });
  await screen.findByText('PENDIENTE DE PAGO');
  // Asks the service at each call, so the test can compare the status before and after the
  // sending.
  return () => bodyOf(orderService.getOrderGroup(id));
}
async function choosePdf(name: string, megabytes: number) {
  const paper = { uri: `file:///${name}`, name, type: 'application/pdf', size: megabytes * 1024 * 1024 };
  // Both answers serve for one choice only, so each file needs its own call of `choosePdf`.
  jest.spyOn(alert, 'choose').mockResolvedValueOnce('PDF');
  jest.spyOn(papers, 'pickPdf').mockResolvedValueOnce(paper);
  // The pattern also fits a button that shows the name of a chosen PDF. Several buttons can match,
  // and the last one is pressed.
  const buttons = screen.getAllByRole('button', { name: /Cargar comprobante|\.pdf/ });
  await pressOn(buttons.at(-1)!);
}

test.each([
  ['on the page of the purchase', 'PurchaseGroupDetail'],
  ['below the bank account', 'PaymentDataTransfer'],
])('a receipt can be sent when the form is complete, and stays if that fails, %s', async (_, page) => {
  const purchase = await begin();
  if (page === 'PaymentDataTransfer') await press('Ver datos');
  await arrivesAt(page);
  await pressNewest('Cargar comprobante');
  // 1.51 megabytes are refused and 1.504 are accepted, so the two files enclose the limit.
  await choosePdf('grande.pdf', 1.51);
  expect(told).toHaveBeenCalledWith('Ups!', expect.stringContaining('demasiado grande'));
  expect(screen.queryByText('grande.pdf')).toBeNull();
  await choosePdf('pago.pdf', 1.504);
  screen.getByText('pago.pdf');
  await type('Primeros dos dígitos', '2x7');
  await type('Ocho dígitos del medio', '30.123.456');
  // The last digit is still missing, so the form can't be sent yet.
  expect(screen.getByRole('button', { name: 'ENVIAR' })).toBeDisabled();
  await type('Último dígito', '4');

  // Even an answer with status 200 counts as a failure here, and the purchase must keep its old
  // status.
  await sandbox.answerOnce('*/receipts', { status: 200 });
  await press('ENVIAR');
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  expect((await purchase()).financial_record_in?.status).toBe('STATUS_CREATED');
  await press('OK');
  await pressNewest('Cargar comprobante');
  // Nothing is chosen or typed again before this press.
  await press('ENVIAR');
  await screen.findByText('WOHOO!');
  expect((await purchase()).financial_record_in?.status).toBe('STATUS_PROCESSING');
  const [, form] = await sent('/receipts');
  // The inputs drop what isn't a digit: `2x7` becomes 27 and `30.123.456` becomes 30123456. The
  // three parts are then joined with hyphens.
  expect(form).toMatchObject({ pdf: { name: 'pago.pdf' }, identifier: '27-30123456-4' });
  await press('OK, CONTINUAR');
  await screen.findByText('COMPROBANTE EN REVISIÓN');
  await arrivesAt('PurchaseGroupDetail');
});
