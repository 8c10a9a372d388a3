/*
 * Checks where the entrance to the programme sends a member. The first table calls `stageOf`
 * directly with lists of roles; the other tests open the screen and follow it through a fresh
 * answer, a failure, a retry and a late answer. Roles that are already known serve as a fallback
 * when the server fails, while a member without roles has to retry.
 */
import { arrivesAt, dispatch, goBack, press, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { act, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, isPageOpen, navigate } from '~/navigation/navigation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { stageOf } from './stage';

const { sandbox, enter, open } = withScreen('ZarEduExternalRouterScreen');

// The rows with two roles test precedence: `ROLE_SUPPLIER` comes first in the list, yet the
// reseller role decides the page. `ROLE_PREMIUM` alone counts as having no role in the programme.
test.each([
  [[], 'ResellerHowTo', undefined],
  [['ROLE_PREMIUM'], 'ResellerHowTo', undefined],
  [['ROLE_SUPPLIER', 'ROLE_RESELLER'], 'ResellerPanelScreen', { initActive: true }],
  [['ROLE_RESELLER_PENDING_MATCH'], 'ResellerPanelScreen', { backToHome: true }],
  [['ROLE_SUPPLIER', 'ROLE_RESELLER_PENDING'], 'ResellerTrainingScreen', { evaluation: false }],
  [['ROLE_RESELLER_PENDING_EVALUATION'], 'ResellerTrainingScreen', { evaluation: true }],
  [['ROLE_SUPPLIER_PENDING'], 'SupplierPanelScreen', { backToHome: true }],
])('a member with the roles %j gets to %s', (roles, page, params) => {
  const stage = stageOf(roles, true);
  expect(stage.page).toBe(page);
  // `toMatchObject` compares only the params a row names, so the others that `stageOf` returns may
  // differ.
  if (params) expect(stage.params).toMatchObject(params);
});

test.each([
  ['the new stage after a decision of the staff', 200, true],
  ['the last known stage if the server fails', 500, false],
])('a member gets to %s', async (_, status, evaluation) => {
  await enter('reseller-review');
  // Puts the roles from before the decision into the store. The row with status 500 falls back on
  // them and therefore expects `evaluation` to be false.
  await dispatch(callStatsPrivate());
  await sandbox.control('POST', '/accounts/reseller-review/requests', { accept: true });
  if (status === 500) await sandbox.answer('*/stats/private', { status });
  await open();
  await arrivesAt('ResellerTrainingScreen');
  expect(currentRoute()?.params).toMatchObject({ evaluation });
});

test('a member without roles gets to the start of the programme, also after a failure', async () => {
  await sandbox.answerOnce('*/stats/private', { status: 500 });
  await enter('buyer');
  await open();
  await screen.findByText(/^Algo salió mal/);
  await press('Reintentar');
  await arrivesAt('ResellerHowTo');
  await press('SOLICITAR UN REVENDEDOR');
  await arrivesAt('ResellerRequestScreen');
});

test('a page that was opened over it before the answer came stays', async () => {
  await sandbox.answerOnce('*/stats/private', { delay: HELD });
  await enter('buyer');
  await open();
  await act(async () => navigate('HowToBuy'));
  await sandbox.sendLate();
  // The replacement happens beneath the open page: `ResellerHowTo` takes the router's place in the
  // stack while `HowToBuy` stays current, so going back ends there.
  await waitFor(() => expect(isPageOpen('ResellerHowTo')).toBe(true));
  expect(currentRoute()?.name).toBe('HowToBuy');
  await goBack();
  await arrivesAt('ResellerHowTo');
});
