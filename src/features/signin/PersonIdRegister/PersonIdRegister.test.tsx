/*
 * Drives the tax number page through the whole app, with a sandbox answering in place of the
 * server. Each test signs in first, sets the sandbox's answer where it needs a special one, opens
 * the page, and types a number through `enter`. It then checks what the user sees, what stays in
 * the boxes, and `allowTagCreation`, through which a waiting sale learns how the matter ended.
 * `edit` matters throughout: true means that she comes from her account, false or absent that she
 * comes from a sale.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { arrivesAt, goTo, openSignIn, press, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';

const { sandbox, store, sent } = withApp();
beforeEach(() => signIn(store, sandbox));

/**
 * The labels stand in the order of the boxes, because `enter` matches them to the parts of the
 * number by index.
 */
const names = ['Primeros dos dígitos', 'Ocho dígitos del medio', 'Último dígito'];
const digits = () => names.map((name) => screen.getByLabelText(name).props.value as string);
/**
 * Splits at the hyphens, one part for each box: '20-30111222-4' becomes '20', '30111222' and '4'.
 * It waits for the first box, since the page may not have been drawn yet.
 */
async function enter(taxId: string) {
  await screen.findByLabelText(names[0]!);
  for (const [i, text] of taxId.split('-').entries()) await type(names[i]!, text);
  await press('GUARDAR');
}

test('a number is looked up whole, and saved once its holder has confirmed it', async () => {
  await goTo('profileInfo');
  await openSignIn('PersonIdRegister', { edit: true });
  // The middle part has seven digits instead of eight, so the number isn't whole and pressing the
  // button must send nothing.
  await enter('20-3011122-4');
  // The full stop must not get into the box, nor fill the place of the missing digit.
  await type(names[1]!, '3011122.');
  expect(digits()).toEqual(['20', '3011122', '4']);
  expect(await sent('/billing/info')).toEqual([]);

  await enter('20-30111222-4');
  await screen.findByText('Confirmá tus datos!');
  screen.getByText(/PAZ JULIA/);
  await press('Cancelar');
  // Cancelling throws the number away, so it has to be entered again below.
  expect(digits()).toEqual(['', '', '']);

  await enter('20-30111222-4');
  await screen.findByText('Confirmá tus datos!');
  await press('Confirmar');
  await screen.findByText('Cambiaste tu CUIT/CUIL!');
  // The number is saved with its hyphens, although the look-up sends the digits alone.
  expect(await sent('/person/identifier')).toEqual([{ identifier: '20-30111222-4' }]);
  expect(store.getState().user.allowTagCreation).toBe('allow-success');
  await press('OK');
  await arrivesAt('profileInfo');
});

const unknown = 'No encontramos información con este número de documento';
const wrong = 'Algo salió mal, por favor intenta nuevamente.';
const noAnswer = /^No pudimos encontrar tu información en la AFIP en este momento/;

// Columns: name, status of the look-up, `edit`, message, page after "OK", and what the store holds
// for the sale. Only a silent agency (408) during a sale lets the user go on without the number:
// 'allow-error' is stored and the page closes. In the other two cases she stays and the store
// keeps ''.
test.each([
  ['a number that the agency does not know', 404, false, unknown, 'PersonIdRegister', ''],
  ['a silent agency, from her data', 408, true, noAnswer, 'PersonIdRegister', ''],
  ['a silent agency, from a sale', 408, false, noAnswer, 'Home', 'allow-error'],
])('%s', async (_, status, edit, message, next, goAhead) => {
  await sandbox.answer('/api/es_ar/user/billing/info', { status });
  await openSignIn('PersonIdRegister', { edit });
  await enter('20-30111222-4');
  await screen.findByText(message);
  expect(digits()).toEqual(['', '', '']);
  await press('OK');
  await arrivesAt(next);
  expect(store.getState().user.allowTagCreation).toBe(goAhead);
});

// The last column tells whether the number stays. With 409 or 400 the server has refused it, so
// the boxes are emptied. After a 500 or a cut connection nobody has judged the number, so it stays
// for another try. In none of the cases does the sale get a go-ahead.
test.each<[number | 'cut', string | RegExp, boolean]>([
  [409, /^Al parecer, tu número de CUIT\/CUIL está registrado por otro usuario/, false],
  [400, 'No pudimos registrar tu CUIT/CUIL', false],
  [500, wrong, true],
  ['cut', wrong, true],
])('a %s at the saving is no success', async (status, message, stays) => {
  await sandbox.answer('/api/es_ar/users/*/person/identifier', { status });
  await openSignIn('PersonIdRegister', { edit: false });
  await enter('20-30111222-4');
  await screen.findByText('Confirmá tus datos!');
  await press('Confirmar');
  await screen.findByText(message);
  await press('OK');
  expect(digits()).toEqual(stays ? ['20', '30111222', '4'] : ['', '', '']);
  expect(store.getState().user.allowTagCreation).toBe('');
});

test.each([['cut'], [500]])('a number stays in its boxes if the look-up fails (%s)', async (status) => {
  await sandbox.answer('/api/es_ar/user/billing/info', { status });
  await openSignIn('PersonIdRegister');
  await enter('20-30111222-4');
  await screen.findByText(wrong);
  await press('OK');
  expect(digits()).toEqual(['20', '30111222', '4']);
});

// The answer is held back until `sendLate`, when the user is already on another page. It is a 408
// without `edit`, which would store 'allow-error' and open a dialog if she were still there.
test('a late response of the tax agency changes nothing after the user has left the page', async () => {
  await sandbox.answer('/api/es_ar/user/billing/info', { status: 408, delay: HELD });
  await openSignIn('PersonIdRegister');
  await enter('20-30111222-4');
  await press('Volver');
  await arrivesAt('Sales');
  await sandbox.sendLate();
  // Waits until the store has dealt with the late answer. Without this, the checks below could
  // pass merely because nothing had arrived yet.
  await waitFor(() => expect(store.getState().user.loading).toBe(false));
  expect(store.getState().user.allowTagCreation).toBe('');
  expect(screen.queryByText(noAnswer)).toBeNull();
});
