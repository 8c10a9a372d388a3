/*
 * Tests how a user adds, changes and switches payout accounts, from the switches and forms to the
 * requests that are sent. The screen tests enter as users with different saved accounts, and a
 * sandbox answers, or fails on demand, for the server. The tables at the end run the checks of
 * both forms through renderHook, without a screen.
 */
import { renderHook, screen, waitFor } from '@testing-library/react-native';
import { arrivesAt, goBack, pick, press, pressOn, type, withScreen } from '~/testing/app';
import { useBankCheck, useGatewayCheck, type BankForm, type GatewayForm } from './forms';

const { sandbox, sent, lastPin, enter, open } = withScreen('PaymentMethods');

/**
 * The checked states in the order of the screen: the bank transfer first, Mercado Pago second.
 */
const switches = () =>
  screen
    .getAllByRole('switch')
    .map(({ props }) => (props.accessibilityState as { checked: boolean }).checked);
const turn = async (name: string) => {
  const found = await screen.findByRole('switch', { name });
  await pressOn(found);
};
/** The form of a bank account appears when the list of banks is loaded. */
const typeAlias = async (alias: string) => {
  await screen.findByLabelText('CBU');
  await type('CBU', alias);
};
/**
 * Reads the text that the field holds now. It throws if the label isn't on the screen, so the form
 * must be open.
 */
const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;

test('a saved account is changed once a PIN confirms it', async () => {
  await enter('payout-alias');
  await open();
  await screen.findByText(/^Alias: /);
  await press('Editar datos');
  await typeAlias('otro.alias');
  await press('CONFIRMAR');
  await arrivesAt('Validate');
  // Takes the form out of the first request that was sent.
  const [{ form }] = (await sent('/payments/methods')) as [{ form: object }];
  // toEqual allows no further fields, so this also proves that cbuSelect, which only steers the
  // form, isn't sent. The three groups of the tax id arrive joined by hyphens.
  expect(form).toEqual({
    personId: expect.stringMatching(/^\d{2}-\d{7,8}-\d$/),
    name: expect.any(String),
    bank: expect.any(String),
    accountNumber: 'otro.alias',
  });
  await type('Código', await lastPin());
  await press('Validar mail');
  await screen.findByText('Cambiaste tu medio de cobro');
  await press('OK');
  await arrivesAt('PaymentMethods');
  await screen.findByText('Alias: otro.alias');
});

test('the saved payout account stays on until a PIN has confirmed another one', async () => {
  await enter('payout-gateway');
  await open();
  await screen.findByText('Editar datos');
  // This switch is already on, so pressing it tries to turn off the active account, which is
  // refused.
  await turn('Mercado Pago');
  await screen.findByText('Debes tener un medio de cobro activo');
  await press('OK');
  await turn('Transferencia Bancaria');
  // The dialog is still open, so nothing has moved yet. The switches change only after the
  // confirmation below.
  expect(switches()).toEqual([false, true]);
  await press('SI, CONTINUAR');
  expect(switches()).toEqual([true, false]);

  await screen.findByLabelText('CBU');
  await type('Nombre y apellido del titular', 'Ana Paz');
  await type('Primeros dos dígitos', '27');
  await type('Ocho dígitos del medio', '30123456');
  await type('Último dígito', '4');
  // Has 22 digits, but the last two are swapped, so it passes the check of the length and fails
  // isCbu. The number typed further down ends in 09 and is accepted.
  await type('CBU', '0000003100030555111490');
  await pick('Banco', /Cuyano/);
  await screen.findByText('Revisá el CBU');
  await type('CBU', '0000003100030555111409');
  await press('CONFIRMAR');
  await arrivesAt('Validate');
  // Leaves without entering the PIN, so Mercado Pago, the saved account, must be shown as on
  // again.
  await goBack();
  await waitFor(() => expect(switches()).toEqual([false, true]));
});

test('while a product is being published, a payout account is checked and saved without a PIN', async () => {
  await enter('seller-no-payout');
  await open({ fromSellingFlow: true });
  await screen.findByText('Completar más tarde');
  await turn('Mercado Pago');
  await type('Mail de usuario', 'sin-cuenta@zof.test');
  await type('Nombre y apellido como figura en el DNI', 'Ana Paz');
  // Six digits are one too few.
  await type('DNI', '301234');
  await screen.findByText('El DNI debe tener al menos 7 dígitos');
  await type('DNI', '30123456');
  await press('CONFIRMAR');
  await screen.findByText('Validá tus datos y volvelo a intentar.');
  await press('OK');
  // The refused check must not clear the form, since only the mail is typed again below.
  expect(valueOf('DNI')).toBe('30123456');

  await type('Mail de usuario', 'ana@zof.test');
  await press('CONFIRMAR');
  await screen.findByText('CONTINUAR');
  screen.getByText('ana@zof.test');
  // Both attempts were checked, but the account is saved with the second mail.
  expect(await sent('/checks/mercadopagos')).toEqual([
    { email: 'sin-cuenta@zof.test' },
    { email: 'ana@zof.test' },
  ]);
  expect(await sent('/api/es_ar/users/')).toContainEqual({
    paymentAccountMercadopago: { personId: '30123456', name: 'Ana Paz', email: 'ana@zof.test' },
  });
});

test.each([
  ['no answer', { status: 'cut' }, 'Hubo un error, por favor intenta de nuevo'],
  ['a fault of the server', { status: 500, body: {} }, 'Hubo un error, por favor intenta de nuevo'],
  [
    'an account that support must look at',
    { status: 400, body: { message: 'Error 501' } },
    'Error 501: Contactá a atención al cliente',
  ],
])('%s: a dialog says so, and the form keeps its texts', async (_, rule, text) => {
  await enter('payout-alias');
  await open();
  await screen.findByText('Editar datos');
  await press('Editar datos');
  await typeAlias('otro.alias');
  // Only the first attempt fails. The second CONFIRMAR gets the usual answer and goes on to the
  // PIN with the same texts.
  await sandbox.answerOnce('*/payments/methods', rule);
  await press('CONFIRMAR');
  await screen.findByText(text);
  await press('OK');
  expect(valueOf('CBU')).toBe('otro.alias');
  await press('CONFIRMAR');
  await arrivesAt('Validate');
});

test('accounts and banks that failed to load can be loaded again', async () => {
  await enter('seller-no-payout');
  // This path, with "payment", loads the saved accounts. The one with "payments" in the test above
  // takes a changed account.
  await sandbox.answerOnce('*/payment/methods', { status: 500 });
  await sandbox.answerOnce('/financials/banks', { status: 500 });
  await open();
  await screen.findByText('Reintentar');
  await press('Reintentar');
  await screen.findByRole('switch', { name: 'Mercado Pago' });
  await turn('Transferencia Bancaria');
  await screen.findByText(/^Hubo un error recuperando los datos bancarios/);
  // The failure of the banks opens a dialog as well, which is closed before the retry in the form
  // is pressed.
  await press('OK');
  await press('Reintentar');
  await screen.findByLabelText('CBU');
  await pick('Banco', /Cuyano/);
});

/**
 * A form that passes every check, so that each row below shows the effect of just the fields it
 * changes.
 */
const bank: BankForm = {
  name: 'Ana Paz',
  cuit1: '27',
  cuit2: '30123456',
  cuit3: '4',
  accountNumber: '0000003100030555111409',
  bank: 'Banco Cuyano',
  cbuSelect: 'cbu',
};
// Twenty-two digits are checked as a CBU even if cbuSelect is "alias", so the swapped digits fail
// in both modes. "ana.paz" has 7 characters and passes only as an alias, while "ana p" is too
// short and has a space.
test.each<[Partial<BankForm>, boolean]>([
  [{}, true],
  [{ cuit2: '3012345' }, true],
  [{ cuit2: '301234' }, false],
  [{ cuit1: '2' }, false],
  [{ accountNumber: '000000310003055511140' }, false],
  [{ accountNumber: '0000003100030555111490' }, false],
  [{ accountNumber: '0000003100030555111490', cbuSelect: 'alias' }, false],
  [{ accountNumber: 'ana.paz' }, false],
  [{ accountNumber: 'ana.paz', cbuSelect: 'alias' }, true],
  [{ accountNumber: 'ana p', cbuSelect: 'alias' }, false],
  [{ cbuSelect: 'alias' }, true],
  [{ bank: '' }, false],
])('bank account %j: %s', (fields, valid) => {
  const { result } = renderHook(() => useBankCheck({ ...bank, ...fields }));
  expect(result.current.isWhole).toBe(valid);
});

test.each<[Partial<GatewayForm>, boolean]>([
  [{}, true],
  [{ cuit1: '301234' }, false],
  [{ email: 'ana@zof' }, false],
])('gateway account %j: %s', (fields, valid) => {
  // The number has 7 digits, the fewest allowed, so the first row also tests the lower limit.
  const gateway = { email: 'ana@zof.test', name: 'Ana', cuit1: '3012345', ...fields };
  const { result } = renderHook(() => useGatewayCheck(gateway));
  expect(result.current.isWhole).toBe(valid);
});
