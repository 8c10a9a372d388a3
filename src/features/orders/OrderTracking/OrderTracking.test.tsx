/*
 * Opens the tracking page from a sale that is being sent and checks its dates, its empty and
 * failed answers, and a failure that arrives after the user has moved on.
 */
import { screen } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { getTracking } from '~/state/order/creators';
import { arrivesAt, goBack, goTo, press, withScreen } from '~/testing/app';
import { sold } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { sandbox, comes, enter, open } = withScreen('SaleDetail');

const path = '*/shipping/tracking';

beforeEach(async () => {
  await enter('sales');
  const { id: orderId } = await sold('STATUS_SENDING');
  await open({ orderId });
  await screen.findByRole('button', { name: 'Ver seguimiento' });
});

test('each tracking event has its date and its time, on the 24-hour clock', async () => {
  // Months count from zero, so 2 is March. An hour after noon tells the 24-hour clock from the
  // 12-hour one, which would show 2:05.
  const date = new Date(2024, 2, 3, 14, 5).toISOString();
  await sandbox.answer(path, { body: [{ string: 'Recibido en sucursal', date }] });
  await press('Ver seguimiento');
  await screen.findByText('Recibido en sucursal');
  screen.getByText('3 mar 2024 14:05 hs.');
});

test('a failed request shows an error, but a parcel without events doesn’t', async () => {
  // The first request fails and the following ones get an empty list, so one test covers both
  // cases. Closing the error leads back to the sale, from where the page is opened again.
  await sandbox.answerOnce(path, { status: 400 });
  await sandbox.answer(path, { body: [] });
  await press('Ver seguimiento');
  await screen.findByText(/^Hubo un error a la hora de consultar el seguimiento/);
  await press('OK');
  await arrivesAt('SaleDetail');
  await press('Ver seguimiento');
  await screen.findByLabelText('Por acá no hay nada todavía');
});

test.each([
  ['closed', goBack],
  ['covered', async () => undefined],
])(
  'a failure that comes late doesn’t close the page that the user has opened since (%s)',
  async (_, leave) => {
    // The response is held back until sendLate, which leaves time to close the tracking page or to
    // cover it with another.
    await sandbox.answer(path, { status: 500, delay: HELD });
    await press('Ver seguimiento');
    await arrivesAt('OrderTracking');
    await leave();
    await goTo('NewRequest');
    await sandbox.sendLate();
    // The failure must have reached the store before the route is checked, or the test could pass
    // too early.
    await comes(getTracking.errored);
    expect(currentRoute()?.name).toBe('NewRequest');
  },
);
