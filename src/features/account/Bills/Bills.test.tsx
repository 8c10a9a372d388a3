/*
 * Checks the request for a month's invoices from the press to the dialog, and apart from the page
 * the rules for dates and years in `available`. Asking takes two requests: a GET that finds the
 * invoices, then a POST that has them mailed, so most cases prepare an answer to one or both.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { dispatch, pick, press, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { billsFrom, yearsUntil } from './available';

const { sandbox, store, sent, enter, open } = withScreen('Bills');

const answer = (method: string, rule: object) => sandbox.answerOnce('*/bills*', { method, ...rule });
const start = async () => {
  await enter('movements');
  await dispatch(callStatsPrivate());
  await open();
  // A year that is over, so that March and April show their buttons instead of a date.
  await pick('Año', '2024');
};

test('the server’s reference to the invoices of a month is sent back to have them mailed', async () => {
  await start();
  // Held back until `sendLate`, so that the test can look at the page while the request is under
  // way.
  await answer('GET', { body: { file: 'a b' }, delay: HELD });
  await answer('POST', { status: 204 });
  await press('SOLICITAR Marzo');
  expect(screen.getByRole('button', { name: 'SOLICITAR Abril' })).toBeDisabled();
  await sandbox.sendLate();
  await screen.findByText('Facturas solicitadas');
  screen.getByText(RegExp(store.getState().auth.email!));
  // The month is padded to two digits, and `url` is the body of the GET exactly as it came, even
  // though it is an object here.
  expect((await sent('/financials/bills')).at(-1)).toEqual({ monthYear: '03/2024', url: { file: 'a b' } });
  await waitFor(() => expect(screen.getByRole('button', { name: 'SOLICITAR Abril' })).toBeEnabled());
});

const notSent = 'No pudimos enviar tus facturas, intentá nuevamente.';
// `found` answers the GET and `mailed` the POST. The first three cases end before a POST is
// needed. In the last one a reference is found, but a 200 doesn't count as accepted, while the 204
// of the test above does.
test.each([
  ['there are none', {}, undefined, 'No se pudo encontrar facturas del mes seleccionado.'],
  ['no reference came', { status: 204 }, undefined, notSent],
  ['no answer came', { status: 'cut' }, undefined, notSent],
  ['they were not accepted for mailing', { body: 'ref' }, { status: 200, body: {} }, notSent],
])('%s: a dialog says so', async (_, found, mailed, text) => {
  await start();
  await answer('GET', found);
  if (mailed) await answer('POST', mailed);
  await press('SOLICITAR Marzo');
  await screen.findByText(text);
  await press('OK');
  expect(screen.getByRole('button', { name: 'SOLICITAR Marzo' })).toBeEnabled();
});

// `month` counts from 1, but `new Date` from 0: `new Date(2026, 4, 10, 23)` is 10 May, late in the
// evening, one hour before April's invoices become available. For December the date rolls over
// into January of the next year.
test.each([
  ['the 10th of the next month', 2026, 4, new Date(2026, 4, 10, 23), '11/05'],
  ['the 11th', 2026, 4, new Date(2026, 4, 11), undefined],
  ['December, the year after', 2025, 12, new Date(2026, 0, 10), '11/01'],
  ['December, later', 2025, 12, new Date(2026, 0, 11), undefined],
  ['the present month', 2026, 5, new Date(2026, 4, 31), '11/06'],
])('invoices can be asked for: %s', (_, year, month, today, from) => {
  expect(billsFrom(year, month, today)).toBe(from);
});

test('the years begin with the first invoices', () => {
  // 2025 - 2023 + 1 makes three years, with the present one included from its first day.
  expect(yearsUntil(new Date(2025, 0, 1)).map(({ id }) => id)).toEqual([2023, 2024, 2025]);
});
