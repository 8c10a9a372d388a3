/*
 * Runs the reseller application form inside the app against a sandbox server. It covers users who
 * can't apply, the minimum number of garments, and the role in the store after a successful
 * application.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, press, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('ResellerReceiverRequestFormScreen');

const SEND = 'APLICAR PARA REVENDEDOR';
const load = () => dispatch(userDetails());

test.each([
  ['newcomer', 'UPS! No cumplís con los requisitos'],
  ['reseller-review', 'Tu solicitud fue enviada!'],
])('%s reads why she cannot fill in the form', async (who, title) => {
  await enter(who);
  await load();
  await open();
  await screen.findByText(title);
  // Exactly one "OK" means that the dialogs for missing requirements and for a sent application
  // aren't shown together.
  expect(screen.queryAllByRole('button', { name: 'OK' })).toHaveLength(1);
  await press('OK');
  await arrivesAt('Home');
});

test('a reseller has to offer room for at least 50 garments; loading her account again does not reset the form', async () => {
  // The eligibility check fails on purpose: the form has to stay usable without its answer.
  await sandbox.answerOnce('*/eligibility', { status: 500 });
  await enter('reseller-eligible');
  await open();
  await load();
  await screen.findByRole('button', { name: /^Localidad: / });
  await press('Agregar localidad +');
  // Account data is loaded again while the form has an extra locality row. Two rows afterwards
  // show that the input survived.
  await dispatch(callStatsPrivate());
  expect(screen.getAllByRole('button', { name: /^Localidad/ })).toHaveLength(2);
  await press('Quitar localidad');

  // 49 is just below the limit, so sending ends in a dialog that "OK" closes. The same steps with
  // 50 go through, which fixes the limit as inclusive.
  await type('Cantidad de prendas', '49 a');
  await press(SEND);
  await press('Continuar');
  await press('OK');
  await type('Cantidad de prendas', '50');
  await press(SEND);
  await press('Continuar');
  await arrivesAt('ResellerFinishScreen');
  screen.getByText(/en proceso de revisión/);
  expect(await sent('/resellers/creates')).toMatchObject([{ resellerStock: 50 }]);
  await waitFor(() => expect(store.getState().auth.userDetails.roles).toEqual(['ROLE_RESELLER_PENDING']));
});
