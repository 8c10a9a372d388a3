/*
 * Signs an agreement once as each side, from the contract page to the panel of that side, with a
 * refused number in between.
 */
import { screen } from '@testing-library/react-native';
import { agreementOf } from '~/testing/agreements';
import { arrivesAt, press, type, withScreen } from '~/testing/app';

const { store, enter, open, sent } = withScreen('PartnerContractScreen');

test.each([
  ['supplier', 'SupplierPanelScreen'],
  ['reseller', 'ResellerPanelScreen'],
] as const)('the %s signs with her document; a wrong one can be corrected', async (userType, panel) => {
  await enter(userType);
  const found = await agreementOf(store, 'STATUS_PENDING_CONTRACT');
  // Only the signature of the signed-in member is missing.
  const relation = { ...found, [`signed_by_${userType}`]: false };
  await open({ relation, userType });
  const other = relation[userType === 'supplier' ? 'reseller' : 'supplier'];
  // The other side has signed, so its number is already on the page.
  screen.getByText(String(other.person_id));
  await press('Acepto el acuerdo');
  await type('DNI', '1x2');
  expect(screen.getByLabelText('DNI').props.value).toBe('12');
  await press('Aceptar');
  await screen.findByText('Uups!');
  await press('Cerrar');
  const [, personId = ''] = store.getState().auth.statsPrivate!.person_id!.split('-');
  // The field must drop the extra digit, since the request checked below has the number without
  // it.
  await type('DNI', `${personId}9`);
  await press('Aceptar');
  await arrivesAt(panel);
  // Both attempts were sent, first the refused '12' and then the corrected number.
  expect(await sent('/contracts')).toEqual([{ personId: '12' }, { personId }]);
});
