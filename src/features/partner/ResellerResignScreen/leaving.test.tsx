/*
 * Plays through the three ways in which a reseller can part: ending an agreement, refusing a
 * supplier and leaving the programme. Each test logs in, gets a relation in the needed state,
 * opens the screen with the matching `type` and gives the same reason. The tests then check which
 * endpoint was called and with what body, since the same choice leads to different requests
 * depending on the state of the agreements.
 */
import { screen } from '@testing-library/react-native';
import { agreementOf } from '~/testing/agreements';
import { arrivesAt, pick, press, type, withScreen } from '~/testing/app';

const { sandbox, store, enter, open, sent } = withScreen('ResellerResignScreen');

async function giveReason() {
  await screen.findByRole('button', { name: 'Motivos' });
  await pick('Motivos', 'Otro');
  await type('Tu opinión', 'Me mudo');
  await press('Aceptar');
}
const partnerFeedback = 'Me mudo';

// An agreement still in force is only disputed, while one whose term is over is really ended.
test.each([
  [false, '/disputes', 'UPS! Tenés un acuerdo activo'],
  [true, '/ends/', 'Acuerdo finalizado'],
])('an agreement whose term is over (%s) is ended by %s', async (expired, path, title) => {
  await enter('reseller');
  const relation = await agreementOf(store, 'STATUS_SIGNED', expired);
  await open({ type: 'end', relation, expired });
  await giveReason();
  // The question shows the label of the reason. The request below carries its code instead.
  screen.getByText(/con motivo 'Otro'\?$/);
  // The first attempt fails, which shows that the user can confirm again without giving the reason
  // a second time.
  await sandbox.answerOnce(`*${path}*`, { status: 500 });
  await press('Aceptar');
  await screen.findByText('Ups!');
  await press(expired ? 'OK' : 'Cerrar');
  await press('Aceptar');
  await screen.findByText(title);
  // The last request is the one that succeeded after the failed attempt.
  expect((await sent(path)).at(-1)).toEqual({ reason: 'MOTIVE_RESELLER_OTHER', partnerFeedback });
  await press('Aceptar');
  await arrivesAt('ResellerPanelScreen');
});

test('a supplier is refused with a feedback', async () => {
  await enter('reseller');
  const relation = await agreementOf(store, 'STATUS_PENDING');
  await open({ type: 'reject', relation });
  await giveReason();
  await arrivesAt('ResellerPanelScreen');
  // Refusing asks for no confirmation, so `giveReason` alone sends it. The typed text goes out as
  // `feedback` here, not as `partnerFeedback`.
  expect(await sent('/rejects/')).toEqual([{ reason: 'REJECT_OTHER', feedback: 'Me mudo' }]);
});

test('whether a reseller can simply leave depends on the agreements that she has on the server', async () => {
  await enter('reseller');
  // This loads the membership, but no agreements into the store.
  await agreementOf(store, 'STATUS_PENDING');
  await open({ type: 'dropout' });
  await sandbox.answerOnce('*/relations*', { status: 500 });
  await giveReason();
  await screen.findByText('Ups!');
  // While the agreements are unknown, neither a dropout nor a dispute may be sent, because the
  // choice between them would be a guess.
  expect([await sent('/dropouts'), await sent('/disputes')]).toEqual([[], []]);
  await press('OK');
  await press('Aceptar');
  await screen.findByText('Solicitud pendiente');
  // The retry finds an agreement on the server, so leaving becomes a dispute.
  expect(await sent('/disputes')).toEqual([{ reason: 'MOTIVE_RESELLER_OTHER', partnerFeedback }]);
  // Removes the first user's screen before the second one logs in, so that the queries below can't
  // find its texts.
  screen.unmount();

  await enter('reseller-waiting');
  await agreementOf(store, 'STATUS_PENDING');
  await open({ type: 'dropout' });
  await giveReason();
  await screen.findByText('Baja exitosa');
  // A plain dropout carries only the reason. The typed text is left out.
  expect(await sent('/dropouts')).toEqual([{ reason: 'MOTIVE_RESELLER_OTHER' }]);
});
