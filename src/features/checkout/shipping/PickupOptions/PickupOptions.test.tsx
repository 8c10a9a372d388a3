/*
 * Tests the way from the list of offices through the form to the saved person, starting with a
 * list that fails to load.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { arrivesAt, goBack, press, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('PickupOptions');

test('the person who collects at an office is saved, and going back skips the form', async () => {
  await enter('newcomer');
  // Only the first request fails, so 'Reintentar' brings the offices.
  await sandbox.answerOnce('/shipping/pickup', { status: 400 });
  await open();
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('OK');
  await press('Reintentar');
  await screen.findByText('Oficina Palermo');
  screen.getByText('Honduras 4762');
  // Buyers can't collect parcels at this one.
  expect(screen.queryByText('Depósito Barracas')).toBeNull();

  await press(/Oficina Palermo/);
  await screen.findByText('Retiro en Oficina Palermo');
  await type('Nombre', 'Ana');
  await type('Apellido', 'Paz');
  expect(screen.getByRole('button', { name: 'GUARDAR' })).toBeDisabled();
  // One digit is enough here. The least length of a DNI is a rule of the carrier's form, not of
  // this one.
  await type('DNI', '1');
  await press('GUARDAR');
  await arrivesAt('ShippingAddressList');
  expect(currentRoute()?.params).toMatchObject({ addressType: 'office' });
  await screen.findByRole('radio', { name: /Ana Paz/ });
  expect(await sent('/shippings/stores')).toMatchObject([
    { firstName: 'Ana', lastName: 'Paz', personId: '1' },
  ]);
  await waitFor(() => expect(store.getState().checkout.shippingMethods).toHaveLength(1));
  // The form was taken off the stack after saving, so one step back from the list already leads to
  // `ShippingSelection`.
  await goBack();
  expect(currentRoute()?.name).toBe('ShippingSelection');
});
