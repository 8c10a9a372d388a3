/*
 * Takes a supplier through the resign screen as rendered and checks the requests, the pages and
 * the store. The tests enter with an account, open the screen with chosen parameters and share the
 * steps of `giveReason`. The table covers agreements that bind her and others that don't; the
 * remaining tests cover leaving without an agreement and recovering from failures.
 */
import { screen, waitFor } from '@testing-library/react-native';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { agreementOf } from '~/testing/agreements';
import { arrivesAt, pick, press, type, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('SupplierResignScreen');

/**
 * The opinion field must be absent until a reason is picked, and "Aceptar" must stay disabled
 * until something is typed. After the last press the screen asks its second question or, for a
 * dropout, sends at once.
 */
async function giveReason() {
  await screen.findByRole('button', { name: 'Motivos' });
  expect(screen.queryByLabelText('Tu opinión')).toBeNull();
  await pick('Motivos', 'Otro');
  expect(screen.getByRole('button', { name: 'Aceptar' })).toBeDisabled();
  // A single space is enough to enable the button, and it is sent untrimmed, as `farewell`
  // expects.
  await type('Tu opinión', ' ');
  await press('Aceptar');
}
const reason = 'MOTIVE_SUPPLIER_OTHER';
const farewell = { reason, partnerFeedback: ' ' };

const away = 'Quiero darme de baja';
const another = 'Quiero otro revendedor';
const end = 'Terminar acuerdo con el revendedor';
type Case = [PartnerRelationRecord['status'], boolean, string, string, string];
test.each<Case>([
  ['STATUS_SIGNED', false, away, '/agreement/disputes', end],
  ['STATUS_SIGNED', false, another, '/agreement/disputes', end],
  // These agreements don't bind her, but one with another reseller does.
  ['STATUS_SIGNED', true, away, '/partners/disputes', end],
  ['STATUS_PENDING_CONTRACT', false, away, '/partners/disputes', end],
  ['STATUS_SIGNED', true, another, '/agreement/resellers', another],
  ['STATUS_PENDING_CONTRACT', false, another, '/agreement/resellers', another],
])('%s, expired %s: "%s" sends %s', async (status, expired, answer, path, title) => {
  await enter('supplier');
  const relation = await agreementOf(store, status, expired);
  await open({ relation, expired });
  await giveReason();
  await press(answer);
  await screen.findByRole('button', { name: 'Aceptar' });
  screen.getByText(title);
  // The table writes `agreement` where the relation's id belongs, because the id is known only at
  // run time: with id 7, the first row expects `/7/disputes`. The list of one element also proves
  // that the request went out only once.
  expect(await sent(path.replace('agreement', String(relation.id)))).toEqual([farewell]);
});

test('reasons that could not be loaded can be loaded again; a supplier without an agreement leaves at once', async () => {
  await enter('supplier-waiting');
  await agreementOf(store, 'STATUS_PENDING');
  // Only one answer is replaced, so "Reintentar" can load the reasons.
  await sandbox.answerOnce('*/settings', { status: 200, body: [] });
  await open({ isDropout: true });
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await giveReason();
  await screen.findByText('Baja exitosa');
  await waitFor(() => expect(store.getState().auth.userDetails?.partner).toBeUndefined());
  await press('Aceptar');
  await arrivesAt('Home');
});

test.each([[500], ['cut']])('a request that ends with %s can be sent again', async (status) => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED');
  await open({ relation, expired: false });
  await giveReason();
  await sandbox.answerOnce('*/disputes', { status });
  await press(away);
  await screen.findByText('Ups!');
  await press('Cerrar');
  // Closing the error leaves the question open with the reason and opinion kept, so the same
  // answer can be pressed again at once.
  await press(away);
  await screen.findByText(/^Tenés acuerdos vigentes/);
});
