import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { getShippingMethods, selectShippingMethod } from '~/state/checkout/shippingCreators';
import { noDestinations } from '~/state/checkout/state';
import { arrivesAt, dispatch, press, pressOn, withScreen } from '~/testing/app';

const { store, enter, open } = withScreen('CartShippingMethodChange');

const home = (name: RegExp) => screen.getByRole('radio', { name });

test('choosing another address and deleting one both need a confirmation', async () => {
  await enter('buyer');
  await dispatch(getShippingMethods());
  const [first] = store.getState().checkout.shippingMethods.filter(({ address }) => address);
  await dispatch(selectShippingMethod({ ...noDestinations, address: first! }));
  await open({ isEditing: true });
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(home(/^Casa/)).toBeChecked();

  await press('Eliminar Casa');
  await press('SI, CONTINUAR');
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(2));
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);

  await pressOn(home(/^Lo de mamá/));
  screen.getByText('Cambiar tu dirección de envío a:');
  await press('OK, CONTINUAR');
  await arrivesAt('ShippingSelection');
  expect(currentRoute()?.params).toMatchObject({ changedShipping: { alias: 'Lo de mamá' } });
});

test('with `isEditing`, going back leads to the choice of the shipping', async () => {
  await enter('buyer');
  await open({ isEditing: true });
  await press('Volver');
  await arrivesAt('ShippingSelection');
});
