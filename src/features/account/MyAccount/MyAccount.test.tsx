import { screen, waitFor } from '@testing-library/react-native';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { authService } from '~/state/auth/service';
import { myAccountService } from '~/state/myAccount/service';
import { arrivesAt, dispatch, press, pressNewest, type, withScreen } from '~/testing/app';

const { sandbox, store, sent, lastPin, enter, open } = withScreen('MyAccount');

const button = (name: string) => screen.getByRole('button', { name });

test('money is withdrawn once the PIN is entered, and leaves the balance', async () => {
  await enter('seller-300');
  await open();
  await screen.findByText('para retirar');
  await press('Retirar crédito');
  for (const text of ['', '299', '301', '300,0', '300.00', ' 300', '-300', '3e2']) {
    await type('Monto', text);
    expect(button('RETIRAR')).toBeDisabled();
  }
  await type('Monto', '301');
  await screen.findByText('Podés retirar hasta $300');
  await type('Monto', '300');
  await press('RETIRAR');
  await arrivesAt('Validate');
  expect(await sent('/withdrawals')).toEqual([{ value: '300' }]);

  await type('Código', await lastPin());
  await press('Validar mail');
  await screen.findByText(/^Retiraste 300\s/);
  await press('OK');
  await arrivesAt('MyAccount');
  await waitFor(() => expect(screen.queryByText('$300')).toBeNull());
  await pressNewest('Retiro en proceso');
  await screen.findByText('Ya tenés un retiro solicitado.');
});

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
  await dispatch(callStatsPrivate());
  await open();
  await screen.findByText('Agregá un medio de cobro');
  expect(button('Retirar crédito')).toBeDisabled();
});

test('if another device has already requested a withdrawal, a dialog says so', async () => {
  await enter('seller-300');
  await open();
  await screen.findByText('para retirar');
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

test('a payout account by cheque is deleted, so that nothing can be withdrawn without another one', async () => {
  await enter('seller-check-payout');
  await open();
  await screen.findByText('Cambiá tu método de pago');
  await press('Cerrar');
  await waitFor(() => expect(button('Retirar crédito')).toBeDisabled());
  expect(button('Agregar')).toBeVisible();
  expect(await sent('/api/es_ar/users/')).toContainEqual({ clearPaymentAccounts: [1] });
});
