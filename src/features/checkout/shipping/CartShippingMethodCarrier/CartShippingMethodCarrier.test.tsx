/*
 * Tests the page where the buyer adds a carrier's branch, with a carrier record taken from a real
 * seller of the sandbox. The first test goes all the way from the province to the saved branch,
 * with a look at the map, a DNI that is too short and a failed request in between. The second
 * checks that a new province undoes everything chosen after it.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { CarrierRecord } from '~/base/records/shipping';
import { currentRoute } from '~/navigation/navigation';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, goBack, pick, press, type, withScreen } from '~/testing/app';
import { accountOf } from '~/testing/signIn';

const { sandbox, store, sent, enter, open } = withScreen('CartShippingMethodCarrier');

const confirm = () => screen.getByRole('button', { name: 'Elegir sucursal' });

/** The record of the carrier Oca, from a seller who uses it. */
async function theCarrier(): Promise<CarrierRecord> {
  const { username } = await accountOf(sandbox, 'carriers-all');
  const { id } = await bodyOf(userService.getUserId(username));
  // The answer maps each seller's id to her carriers, hence the lookup by `id` before the search
  // by name.
  return (await bodyOf(userService.getMultiCarriers([id])))[id]!.find(({ name }) => name === 'Oca')!;
}

test('a locker can be chosen, is on the map, and is saved with the person who collects the parcel', async () => {
  await enter('newcomer');
  const carrier = await theCarrier();
  await open({ carrier });
  await screen.findByText('Seleccionar sucursal de OCA');
  await pick('Provincia', /^Ciudad/, 'ciudad');
  await pick('Localidad', /^Balvanera$/, 'bal');
  // The branches load after the locality is chosen, and their dropdown is disabled while it has no
  // options.
  await waitFor(() => expect(screen.getByRole('button', { name: /^Sucursal/ })).toBeEnabled());
  await pick('Sucursal', /^Locker/);
  screen.getByText(/Tenés 2 días hábiles/);

  // The page hands the map only the carrier's id. That the locker of Balvanera shows up there
  // proves that the chosen locality reaches the map by another way.
  await press('Ver sucursales en el mapa');
  await arrivesAt('CartShippingMethodMap');
  await screen.findByRole('button', { name: /^Locker Balvanera/ });
  await goBack();

  await type(/^Nombre/, 'Ana');
  await type(/^Apellido/, 'Paz');
  // Five digits without the dot, so two too few.
  await type('DNI', '30.123');
  expect(confirm()).toBeDisabled();
  await screen.findByText('El DNI debe tener al menos 7 dígitos');
  await type('DNI', '30.123.456');
  await sandbox.answerOnce('*/shippings/stores', { status: 400 });
  await press('Elegir sucursal');
  await screen.findByText('Error!');
  await press('OK');
  // Pressed again without typing anything: the failure must have left the branch and the person in
  // the form.
  await press('Elegir sucursal');
  await arrivesAt('ShippingAddressList');
  expect(currentRoute()?.params).toMatchObject({ addressType: 'Oca', selectedCarrier: carrier });
  const [saved] = store.getState().checkout.shippingMethods;
  // The failed request was sent too, so the last one counts. The DNI goes out without its dots.
  expect((await sent('/shippings/stores')).at(-1)).toEqual({
    store: saved!.store!.id,
    firstName: 'Ana',
    lastName: 'Paz',
    personId: '30123456',
    isChange: false,
    isSelling: false,
  });

  // To correct the DNI she saves the same branch again. That one with the old DNI exists doesn't mean that it worked.
  await goBack();
  await type('DNI', '30.123.457');
  await sandbox.answerOnce('*/shippings/stores', { status: 400 });
  await press('Elegir sucursal');
  await screen.findByText('Error!');
});

test('choosing another province clears the locality and the branch', async () => {
  await enter('newcomer');
  await open({ carrier: await theCarrier() });
  await pick('Provincia', /^Ciudad/, 'ciudad');
  await pick('Localidad', /^Balvanera$/, 'bal');
  await waitFor(() => expect(screen.getByRole('button', { name: /^Sucursal/ })).toBeEnabled());
  await pick('Sucursal', /^Locker/);
  await pick('Provincia', /^Buenos Aires/, 'buenos');
  // With a chosen locality the label would go on after the word 'Localidad', so the exact label
  // means that none is chosen.
  expect(screen.getByRole('button', { name: /^Localidad/ }).props.accessibilityLabel).toBe('Localidad');
  expect(screen.getByRole('button', { name: 'Sucursal' })).toBeDisabled();
  // The map needs a locality, and that has just been cleared.
  expect(screen.getByRole('button', { name: 'Ver sucursales en el mapa' })).toBeDisabled();
  expect(screen.queryByText(/Tenés 2 días hábiles/)).toBeNull();
});
