/*
 * Runs the account screen against a sandbox whose answers can be replaced and whose received
 * requests can be read. Most tests enter as a prepared user, open the screen and wait for a text
 * of the loaded balance before they press anything. Two tables call amountError and withdrawalDay
 * directly, because their limits are easier to pin down with exact numbers.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { ungroup } from '~/base/money';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { authService } from '~/state/auth/service';
import { myAccountService } from '~/state/myAccount/service';
import { arrivesAt, dispatch, press, pressNewest, type, withScreen } from '~/testing/app';
import { amountError } from './useWithdrawal';
import { withdrawalDay } from './useWhenToWithdraw';

const { sandbox, store, sent, lastPin, enter, open } = withScreen('MyAccount');

/**
 * getByRole throws if there is no such button, so each use also checks that it exists.
 */
const button = (name: string) => screen.getByRole('button', { name });

test('money is withdrawn once the PIN is entered, and leaves the balance', async () => {
  await enter('seller-300');
  await open();
  await screen.findByText('para retirar');
  await press('Retirar crédito');
  // 299 is below the minimum and 301 is above the balance of 300. The others aren't plain digits:
  // Number would read '3e2' and ' 300' as 300, but the pattern in amountError refuses them.
  for (const text of ['', '299', '301', '300,0', '300.00', ' 300', '-300', '3e2']) {
    await type('Monto', text);
    expect(button('RETIRAR')).toBeDisabled();
  }
  // The button is disabled at once, but the message appears only after a pause in typing, so it
  // has to be awaited.
  await type('Monto', '301');
  await screen.findByText('Podés retirar hasta $300');
  await type('Monto', '300');
  await press('RETIRAR');
  await arrivesAt('Validate');
  // The withdrawal is requested before the PIN is entered. The PIN only confirms it.
  expect(await sent('/withdrawals')).toEqual([{ value: '300' }]);

  await type('Código', await lastPin());
  await press('Validar mail');
  await screen.findByText(/^Retiraste \$300\s/);
  await press('OK');
  await arrivesAt('MyAccount');
  await waitFor(() => expect(screen.queryByText('$300')).toBeNull());
  await pressNewest('Retiro en proceso');
  await screen.findByText('Ya tenés un retiro solicitado.');
});

// A dot before three digits groups them: 79.725 becomes 79725, exactly the limit, and passes,
// while 79.726 is one too much. In 79.72 the dot stays, so the check for digits fails.
test.each([
  ['79.725', undefined],
  ['79.726', 'Podés retirar hasta $79.725'],
  ['79.72', 'Ingresá solo números, sin decimales ni signos'],
])('the amount %s, typed with a dot', (text, error) => expect(amountError(ungroup(text), 79725)).toBe(error));

// Only the first request gets the bad answer. The amount isn't typed again for the second one,
// which shows that the text survives a failure.
test.each([
  ['no answer', { status: 'cut' }],
  ['a fault of the server', { status: 500 }],
  ['a refusal', { status: 400 }],
])('a withdrawal that meets %s shows an error, and can be requested again', async (_, rule) => {
  await enter('seller-300');
  await open();
  await screen.findByText('para retirar');
  await sandbox.answerOnce('*/withdrawals', rule);
  await press('Retirar crédito');
  await type('Monto', '300');
  await press('RETIRAR');
  await screen.findByText('Ups!');
  await press('OK');
  await press('Retirar crédito');
  await press('RETIRAR');
  await arrivesAt('Validate');
});

test('without a payout account nothing can be withdrawn, and the page says what is missing', async () => {
  await enter('seller-300');
  await dispatch(callStatsPrivate());
  const body = { ...store.getState().auth.statsPrivate, payment_options: {} };
  await sandbox.answer('*/stats/private', { body });
  // The screen asks for the stats only if the store has none. So the changed answer must be loaded
  // into the store here, or the screen would use the record from the first call.
  await dispatch(callStatsPrivate());
  await open();
  await screen.findByText('Agregá un medio de cobro');
  expect(button('Retirar crédito')).toBeDisabled();
});

test('a seller whose money is released soon reads from which day she can withdraw it', async () => {
  await enter('sales');
  const { data } = await myAccountService.getFinancialTotals();
  // Only `ready` is replaced. The money from sales that is still cooling down stays, and makes the
  // screen look for a release day.
  await sandbox.answer('*/financial/totals', { body: { ...data, ready: 0 } });
  await open();
  await screen.findByText(/^Podés retirar\sdesde el \d+ de [a-z]+$/);
  expect(button('Retirar crédito')).toBeDisabled();
});

// The sales bring 200 on the 10th and 500 - 50 = 450 on the 12th, and 300 are needed. With 100
// ready, the first sale is enough: 100 + 200 = 300. If 50 have been spent, it gives only 250, so
// the second is needed. If 400 have been spent, both give 650 - 400 = 250, which is never enough.
test.each([
  ['only both sales together bring enough', 0, 0, '2027-01-12'],
  ['the first sale brings the rest', 100, 0, '2027-01-10'],
  ['a part of its money has been spent', 100, 50, '2027-01-12'],
  ['too much of it has been spent', 0, 400, 'never'],
])('the day of the next withdrawal if %s', (_, ready, spent, day) => {
  const sale = (date_finalized: string, ...values: number[]) => ({
    date_finalized,
    financial_records: values.map((value) => ({ type: 'Sale' as const, state: 'COOLDOWN' as const, value })),
  });
  // The later sale comes first, so the expected days also depend on the sorting in withdrawalDay.
  const sales = [sale('2027-01-05T12:00', 500, -50), sale('2027-01-03T12:00', 200)];
  const cooldownFromSales = 650 - spent;
  const totals = { total: 0, ready, cooldown: 0, cooldownFromSales, cooldownFromChanges: 0, pending: 0 };
  expect(withdrawalDay(totals, sales)?.format('YYYY-MM-DD') ?? 'never').toBe(day);
});

test('if another device has already requested a withdrawal, a dialog says so', async () => {
  await enter('seller-300');
  await open();
  await screen.findByText('para retirar');
  // Calling the services directly leaves the store unaware of this withdrawal, as if it came from
  // another device. The screen still offers the button, and learns the truth from the stats that
  // are reloaded after its own request fails.
  await myAccountService.createWithdrawal('300');
  await authService.verifyPin(await lastPin());
  await press('Retirar crédito');
  await type('Monto', '300');
  await press('RETIRAR');
  await screen.findByText('Ya tenés un retiro solicitado.');
  expect(button('Retiro en proceso')).toBeVisible();
});

test('a balance that failed to load can be loaded again', async () => {
  await enter('seller-299');
  await sandbox.answerOnce('*/financial/totals', { body: [] });
  await open();
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('Reintentar');
  await screen.findByText('para retirar');
  expect(button('Retirar crédito')).toBeDisabled();
});

// A cheque alone would count as a payout account for the button. That the button becomes disabled
// shows that the cheque has also left the stats in the store.
test('a payout account by cheque is deleted, so that nothing can be withdrawn without another one', async () => {
  await enter('seller-check-payout');
  await open();
  await screen.findByText('Cambiá tu método de pago');
  await press('Cerrar');
  await waitFor(() => expect(button('Retirar crédito')).toBeDisabled());
  expect(button('Agregar')).toBeVisible();
  expect(await sent('/api/es_ar/users/')).toContainEqual({ clearPaymentAccounts: [1] });
});
