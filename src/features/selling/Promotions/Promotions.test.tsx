/*
 * Checks the seller's promotions from switch to server and back: setting one up, being refused a
 * second, cancelling, and recovering when responses fail or get lost. The page draws its switches
 * from the private stats in the store, so most tests load those before opening it. What counts in
 * each case is that the switch ends up showing what the server holds, not what was last pressed.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { arrivesAt, dispatch, goBack, pressNewest, withScreen } from '~/testing/app';

const { sandbox, store, sent, enter, open } = withScreen('Promotions');

const held = () => store.getState().auth.statsPrivate?.promotion;
/**
 * Loads the stats before the page opens, so that the switches are there at once and a test can
 * press them without waiting.
 */
const start = async (key: string) => {
  await enter(key);
  await dispatch(callStatsPrivate());
  await open();
};
const theSwitch = (name: string) => screen.getByRole('switch', { name });
/**
 * Waits for a message and closes it, since the dialog has to be gone before the next step.
 */
const read = async (text: string | RegExp) => {
  await screen.findByText(text);
  await pressNewest('OK');
};

test('a promotion is set up, stays the only one, and is cancelled before it starts', async () => {
  await start('seller');
  await pressNewest('30% off', 'switch');
  await arrivesAt('SchedulePromotion');
  await pressNewest('ACTIVAR');
  await read(/^Woho!/);
  await arrivesAt('Promotions');
  screen.getByText('Wohoo! Tenés una promo programada!');
  expect(theSwitch('30% off')).toBeChecked();
  // The dates must be written with the offset -03:00, as in 2030-05-01T10:00:00-03:00, and not in
  // UTC with a Z.
  const written = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d-03:00$/);
  expect(await sent('/promotions')).toEqual([
    { dateStart: written, dateEnd: written, type: 'THIRTY_PERCENT', user: store.getState().auth.user },
  ]);

  // A second promotion is refused with a message, and its switch goes back to off.
  await pressNewest('2x1', 'switch');
  await read(/^Solo puede haber una promoción/);
  expect(theSwitch('2x1')).not.toBeChecked();

  await pressNewest('30% off', 'switch');
  // Declining the question must leave the promotion on; only "SI!" cancels it.
  await pressNewest('Cancelar');
  expect(theSwitch('30% off')).toBeChecked();
  await pressNewest('30% off', 'switch');
  await pressNewest('SI!');
  await screen.findByText(/^Activá una promo/);
  expect(theSwitch('30% off')).not.toBeChecked();
});

test('a promotion whose response was lost is shown once the network works again, and can be cancelled', async () => {
  // The server carries out the change but its response is cut off, and so is each GET after it.
  // The page can thus learn the outcome neither from the change nor from loading again, until
  // `answerAsUsual`.
  const loseLine = async (method: string) => {
    await sandbox.answer('/promotions*', { method, status: 'cut', after: true });
    await sandbox.answer('*', { method: 'GET', status: 'cut' });
  };
  await start('seller');
  await pressNewest('40% off', 'switch');
  await loseLine('POST');
  await pressNewest('ACTIVAR');
  await read(/^No recibimos la respuesta/);
  // Going back to the list loads the stats anew, which still fails. The old data stays visible
  // under a notice, and its retry finds the promotion that was set up after all.
  await goBack();
  await screen.findByText(/^No pudimos actualizar esta lista/);
  await sandbox.answerAsUsual();
  await pressNewest('Reintentar');
  await screen.findByText('Wohoo! Tenés una promo programada!');

  await pressNewest('40% off', 'switch');
  await loseLine('DELETE');
  await pressNewest('SI!');
  await read(/^No recibimos la respuesta/);
  // After the lost cancellation the notice appears without leaving the page, and the retry shows
  // that the promotion is gone.
  await screen.findByText(/^No pudimos actualizar esta lista/);
  await sandbox.answerAsUsual();
  await pressNewest('Reintentar');
  await screen.findByText(/^Activá una promo/);
});

test('a promotion that has started cannot be switched off', async () => {
  // Doesn't use `start`, because the stats must not be in the store yet: the page then has nothing
  // to show but the retry button.
  await enter('promo-2x1');
  await sandbox.answer('/users/*/stats/private', { status: 500 });
  await open();
  await screen.findByText('Reintentar');
  await sandbox.answerAsUsual();
  await pressNewest('Reintentar');
  await pressNewest('2x1', 'switch');
  await read(/^No se pueden desactivar/);
  expect(theSwitch('2x1')).toBeChecked();
});

test('a reseller cannot use 2x1 and 3x2, which give a garment away', async () => {
  await start('reseller');
  const names = screen.getAllByRole('switch').map(({ props }) => props.accessibilityLabel as string);
  // For a reseller the two forbidden promotions come last, and they are disabled rather than
  // hidden.
  expect(names).toEqual(['20% off', '30% off', '40% off', 'Envio gratis', '2x1', '3x2']);
  expect(theSwitch('2x1')).toBeDisabled();
});

test.each([
  ['was cut off', { status: 'cut' }],
  ['was refused', { status: 400 }],
  ['got a 500', { status: 500 }],
  ['got HTML instead of JSON', { status: 202, body: '<html></html>' }],
])('a change that %s shows an error, and can be tried again', async (_, answer) => {
  // The rule holds for one request, so the second press meets the normal server. The HTML case has
  // a success status, which shows that an unreadable body must count as a failure too.
  const rule = (path: string) => sandbox.answerOnce(path, answer);
  await start('seller');
  await pressNewest('Envio gratis', 'switch');
  await rule('/promotions');
  await pressNewest('ACTIVAR');
  await read(/^Algo salió mal/);
  // Nothing may be stored after a failed activation. The failed cancellation below is the reverse:
  // the switch must still be on.
  expect(held()).toBeFalsy();
  await pressNewest('ACTIVAR');
  await read(/^Woho!/);
  await arrivesAt('Promotions');

  await rule('/promotions/*');
  await pressNewest('Envio gratis', 'switch');
  await pressNewest('SI!');
  await read(/^Hubo un error/);
  expect(theSwitch('Envio gratis')).toBeChecked();
  await pressNewest('Envio gratis', 'switch');
  await pressNewest('SI!');
  await waitFor(() => expect(held()).toBeFalsy());
});
