/*
 * Checks the page where the buyer changes her home address: both a new choice and a deletion pass
 * through a dialog, and going back leads to the shipping page. Each test first saves a purchase in
 * the store, because the page needs its `choiceId`.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { purchaseOf } from '~/base/purchase/sellers';
import { currentRoute } from '~/navigation/navigation';
import { saveCheckoutInfo } from '~/state/checkout/purchaseCreators';
import { getShippingMethods, selectShippingMethod } from '~/state/checkout/shippingCreators';
import { noDestinations } from '~/state/checkout/state';
import { arrivesAt, dispatch, press, pressOn, withScreen } from '~/testing/app';

const { store, enter, open } = withScreen('CartShippingMethodChange');
/**
 * A purchase without sellers is enough here. The dispatch gives the id under which it was saved.
 */
const begin = () => act(() => store.dispatch(saveCheckoutInfo(purchaseOf([]))));

const home = (name: RegExp) => screen.getByRole('radio', { name });

test('choosing another address and deleting one both need a confirmation', async () => {
  await enter('buyer');
  await dispatch(getShippingMethods());
  // Only saved destinations with an `address` can be homes, so the others are left out.
  const [first] = store.getState().checkout.shippingMethods.filter(({ address }) => address);
  const choiceId = await begin();
  await dispatch(selectShippingMethod(choiceId, { ...noDestinations, address: first! }));
  await open({ choiceId, isEditing: true });
  expect(screen.getAllByRole('radio')).toHaveLength(3);
  expect(home(/^Casa/)).toBeChecked();

  await press('Eliminar Casa');
  await press('SI, CONTINUAR');
  await waitFor(() => expect(screen.getAllByRole('radio')).toHaveLength(2));
  // The deleted address was the chosen one, and no other takes its place by itself.
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);

  await pressOn(home(/^Lo de mamá/));
  screen.getByText('Cambiar tu dirección de envío a:');
  await press('OK, CONTINUAR');
  await arrivesAt('ShippingSelection');
  // The new address travels in the params of the route, where the shipping page can pick it up.
  expect(currentRoute()?.params).toMatchObject({ changedShipping: { alias: 'Lo de mamá' } });
});

test('with `isEditing`, going back leads to the choice of the shipping', async () => {
  await enter('buyer');
  await open({ choiceId: await begin(), isEditing: true });
  await press('Volver');
  await arrivesAt('ShippingSelection');
});
