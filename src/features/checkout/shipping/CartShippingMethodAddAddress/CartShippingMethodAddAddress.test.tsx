/*
 * Tests the form for a new home address against a sandbox server, from typing to the request and
 * the store. A setup before each test fills in everything except the locality, so the tests only
 * have to add what they are about. The first follows the checks, a failed save and a successful
 * one. The other two are about the localities that belong to a province: a late answer, and a
 * failed one that is requested again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { shippingGeoService } from '~/state/shipping/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, pick, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, enter, open } = withScreen('CartShippingMethodAddAddress');

const save = () => screen.getByRole('button', { name: 'GUARDAR' });
const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;

/**
 * The letters in 'Altura' and 'Código Postal' are typed on purpose: the fields drop them, so
 * '12a3' becomes '123' and 'C1425ABC' becomes '1425'.
 */
const texts = {
  Calle: 'San Martín',
  Altura: '12a3',
  'Código Postal': 'C1425ABC',
  'Guardar direccion como': 'Casa',
  Nombre: 'Ana María',
  Apellido: 'Paz',
};

// Leaves the form with one gap, the locality. That is why the first test finds the button disabled
// and the message about the locality.
beforeEach(async () => {
  await enter('newcomer');
  await open();
  await pick('Provincia', 'Córdoba');
  for (const [label, text] of Object.entries(texts)) await type(label, text);
});

test('an address is saved as it was typed, and after a failure the form keeps its texts', async () => {
  expect(save()).toBeDisabled();
  await screen.findByText('Elegí la localidad');
  // A single space counts as an empty name. Now two fields are missing, the name and the locality.
  await type('Guardar direccion como', ' ');
  // As long as several fields are empty, the buyer is still filling in the form.
  expect(screen.queryByText('Elegí la localidad')).toBeNull();
  await pick('Localidad', 'Córdoba', 'cór');
  expect(save()).toBeDisabled();
  await screen.findByText(/^Ponele un nombre a esta dirección/);
  await type('Guardar direccion como', 'Casa');
  expect(screen.queryByText(/^Ponele un nombre/)).toBeNull();

  // An answer without an address in its body counts as a failure, even with status 201.
  await sandbox.answerOnce('*/shippings/addresses', { status: 201, body: {} });
  await press('GUARDAR');
  await screen.findByText('Hubo un error guardando tu domicilio. Por favor revisá los datos cargados.');
  await press('OK');
  expect([valueOf('Calle'), valueOf('Altura'), valueOf('Código Postal')]).toEqual([
    'San Martín',
    '123',
    '1425',
  ]);

  // 's/' is neither a number nor the whole 'S/N', so it is reported as wrong rather than as
  // missing.
  await type('Altura', 's/');
  await screen.findByText('Escribí el número, o S/N si no tiene');
  expect(save()).toBeDisabled();
  await type('Altura', 's/n');
  await press('GUARDAR');
  await arrivesAt('ShippingAddressList');
  // Skips the first request, the one that failed. No floor was typed, so the body has no
  // `additional`.
  const [, body] = await sent('/shippings/addresses');
  expect(body).toEqual({
    address: { street: 'San Martín', number: 'S/N', postalCode: '1425', region: expect.any(Number) },
    user: { alias: 'Casa', firstName: 'Ana María', lastName: 'Paz' },
  });
  // The new address must be in the store too, because the list that opens next reads it from
  // there.
  expect(store.getState().checkout.shippingMethods).toMatchObject([{ alias: 'Casa' }]);
});

test('choosing another province clears the locality, and a late response for the earlier one is ignored', async () => {
  await pick('Localidad', 'Córdoba', 'cór');
  const provinces = await bodyOf(shippingGeoService.getStates());
  const { id } = provinces.find(({ name }) => name === 'Mendoza')!;
  // Holds back only the localities of Mendoza, so that those of Salta, requested later, arrive
  // first.
  await sandbox.answerOnce(`/shipping/states/${id}/regions`, { delay: HELD });
  await pick('Provincia', 'Mendoza', 'mend');
  expect(save()).toBeDisabled();
  await pick('Provincia', 'Salta', 'salt');
  await waitFor(() => expect(screen.queryByLabelText('Cargando')).toBeNull());
  await sandbox.sendLate();
  // This response is sent after that of the page's earlier request, so that one has arrived too.
  await act(async () => void (await shippingGeoService.getRegions(id)));
  // This locality can only be picked if the late list of Mendoza hasn't replaced the one of Salta.
  await pick('Localidad', 'Salta', 'salt');
  expect(save()).toBeEnabled();
});

test('localities that failed to load can be loaded again', async () => {
  // Only one request fails, so 'Reintentar' gets the real localities.
  await sandbox.answerOnce('*/regions', { status: 400 });
  await pick('Provincia', 'Salta', 'salt');
  await screen.findByRole('button', { name: 'Reintentar' });
  await press('OK');
  await press('Reintentar');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Reintentar' })).toBeNull());
  await pick('Localidad', 'Salta', 'salt');
  // Loading the localities again must not empty the fields that were already filled in.
  expect(valueOf('Nombre')).toBe('Ana María');
});
