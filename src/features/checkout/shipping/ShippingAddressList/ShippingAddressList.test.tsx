/*
 * Tests the list of saved destinations: choosing and deleting one, the different kinds with their
 * editors, and an empty list. The tests with saved destinations load them into the store first,
 * because the list only reads them from there.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { getShippingMethods } from '~/state/checkout/shippingCreators';
import { arrivesAt, dispatch, goBack, press, withScreen } from '~/testing/app';

const { sandbox, enter, open } = withScreen('ShippingAddressList');

const names = () => screen.queryAllByRole('radio').map(({ props }) => props.accessibilityLabel as string);
/**
 * Matches the beginning only, since a row's label goes on after the name.
 */
const choose = (name: string) => press(RegExp(`^${name}`), 'radio');
const goOn = () => screen.getByRole('button', { name: 'Continuar' });

/** `ShippingSelection` does this before it opens the list. */
const load = () => dispatch(getShippingMethods());

test('the chosen address is used for the shipping, and a deleted one can’t be chosen', async () => {
  await enter('buyer');
  await load();
  await open({ addressType: 'address' });
  screen.getByText('Mis domicilios');
  expect(names()).toHaveLength(3);
  expect(goOn()).toBeDisabled();

  await choose('Casa');
  // Makes only the first deletion fail. The address must then stay both in the list and chosen.
  await sandbox.answerOnce('*', { method: 'DELETE', status: 400 });
  await press('Eliminar Casa');
  await press('SI, CONTINUAR');
  await screen.findByText('Error!');
  await press('OK');
  expect(goOn()).toBeEnabled();
  await press('Eliminar Casa');
  await press('SI, CONTINUAR');
  await waitFor(() => expect(names()).toHaveLength(2));
  // The chosen address is gone, so there is nothing left to continue with.
  expect(goOn()).toBeDisabled();

  await choose('Lo de mamá');
  await press('Continuar');
  await arrivesAt('ShippingSelection');
  expect(currentRoute()?.params).toMatchObject({ changedShipping: { alias: 'Lo de mamá' } });
});

// Each row gives the kind or carrier, how many destinations it has, and the page that adds one. It
// shows that the destinations of one carrier don't appear under another.
test.each([
  ['Oca', 1, 'CartShippingMethodCarrier'],
  ['Correo Argentino', 1, 'CartShippingMethodCarrier'],
  ['office', 1, 'PickupOptions'],
] as const)('"%s" lists its own branches and leads to new ones', async (addressType, count, editor) => {
  await enter('buyer');
  await load();
  await open({ addressType });
  screen.getByText('Mis sucursales');
  expect(names()).toHaveLength(count);
  expect(names()[0]).not.toContain('<');
  await press('Agregar sucursal');
  await arrivesAt(editor);
});

test('an empty list opens the form for a new address, but only once', async () => {
  await enter('newcomer');
  await open({ addressType: 'address', emptyList: true });
  await arrivesAt('CartShippingMethodAddAddress');
  // Going back must end at the list. If it opened the form again, the buyer could never leave it
  // this way.
  await goBack();
  await arrivesAt('ShippingAddressList');
  await screen.findByLabelText('Por acá no hay nada todavía');
});
