/*
 * Drives the whole registration page through its labels and buttons, against a sandbox that stands
 * in for the server. Helpers fill in the form the way a user does, by typing and then leaving each
 * field, and `answer` replaces the sandbox's response for one path. The tests then look at what
 * the user sees, which requests were sent, and which route or store state results.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { backHandlers } from '~/platform/back.web';
import { retriveItem } from '~/platform/storage';
import { setRegistrationShowroom } from '~/state/auth/signInFamilies';
import { arrivesAt, dispatch, goBack, press, type, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent, open } = withScreen('CreateAccount');

/**
 * Leaving a field is what starts its check. The async `act` also lets the promises that the blur
 * starts go on before the test does.
 */
const leave = (label: string) => act(async () => void fireEvent(screen.getByLabelText(label), 'blur'));
async function fill(label: string, text: string) {
  await type(label, text);
  await leave(label);
}
const button = () => screen.getByRole('button', { name: 'Crear cuenta' });
/**
 * Waits, because the button may become enabled only after the checks of the fields have ended.
 */
const canCreate = () => waitFor(() => expect(button()).toBeEnabled());
const answer = (path: string, rule: object) => sandbox.answer(`/api/es_ar/authentication/${path}`, rule);
const brand = (value: boolean) => dispatch(setRegistrationShowroom({ value }));

async function fillDateAndGender() {
  await fill('Día', '15');
  await fill('Mes', '03');
  await fill('Año', '1990');
  await press('Género');
  await press('Femenino', 'radio');
}
/**
 * The nickname's label is a parameter because a brand sees another one. The last field is typed
 * but not left: with no result stored for it, `isReady` applies its rule to the text, so the
 * button is enabled without a blur.
 */
async function fillAccount(nickname = 'Apodo de tu vestidor') {
  await fill('Nombre', 'Ana María');
  await fill('Apellido', 'Ríos');
  await fill('Email', 'ana@zof.com.ar');
  await fill(nickname, 'Ana.Rios');
  await fill('Contraseña', 'ropa2027');
  await type('Verificar contraseña', 'ropa2027');
}
async function fillPerson() {
  await open();
  await fillDateAndGender();
  await fillAccount();
  await canCreate();
}

test('a person registers and goes on to confirm her e-mail', async () => {
  await fillPerson();
  await press('Crear cuenta');
  await waitFor(() => expect(currentRoute()?.name).toBe('Validate'));
  // Typed as "Ana.Rios", the nickname goes on in lower case.
  expect(currentRoute()?.params).toMatchObject({
    email: 'ana@zof.com.ar',
    userName: 'ana.rios',
    phone: null,
    validatingMail: true,
  });
  // Months count from 0 in `Date`, so the typed "03" is 2 here. The expected birth date is
  // midnight in the local time zone, written in UTC.
  expect(await sent('/registers')).toEqual([
    {
      username: 'ana.rios',
      password: 'ropa2027',
      email: 'ana@zof.com.ar',
      firstName: 'Ana María',
      lastName: 'Ríos',
      birthDate: new Date(1990, 2, 15).toISOString(),
      gender: 'female',
      facebookToken: '',
      showroomRequest: false,
      network: '',
      showroomWeb: '',
    },
  ]);
  expect(await retriveItem('firstName')).toBe('Ana María');
  // Creating the account doesn't log her in.
  expect(store.getState().auth.isLoggedIn).toBe(false);
});

test('a brand says where to find it, instead of age and gender', async () => {
  await brand(true);
  await open();
  await fillAccount('Apodo (tu marca)');
  await canCreate();
  await press('Crear cuenta');
  // With both places empty, the first press opens this dialog instead of registering.
  await screen.findByText('Redes!');
  await press('OK');
  await fill('Sitio web', 'mi marca');
  await press('Crear cuenta');
  await screen.findByText('· Debe ser una url');
  // Covers both presses so far: neither the empty places nor "mi marca", which isn't a web
  // address, let a request out.
  expect(await sent('/registers')).toEqual([]);

  await fill('Sitio web', 'MiMarca.com.ar');
  await press('Crear cuenta');
  await waitFor(async () => expect(await sent('/registers')).toHaveLength(1));
  const [body] = await sent('/registers');
  expect(body).toMatchObject({ gender: '', showroomRequest: true, showroomWeb: 'mimarca.com.ar' });
  // Needs its own check, because `toMatchObject` says nothing about properties that it doesn't
  // list.
  expect(body).not.toHaveProperty('birthDate');
});

test('a registration with Apple asks only for what Apple has not sent', async () => {
  // With both names and the e-mail present, `prefill` hides these fields and the passwords, which
  // leaves the date, the gender and the nickname to fill in.
  const user = { first_name: 'Ana', last_name: 'Ríos', email: 'ana@zof.com.ar' };
  await open({ user, appleToken: 'token' });
  expect(screen.queryByLabelText('Email')).toBeNull();
  expect(screen.queryByLabelText('Contraseña')).toBeNull();
  await fillDateAndGender();
  await fill('Apodo de tu vestidor', 'ana.rios');
  await canCreate();
  await press('Crear cuenta');
  await waitFor(async () => expect(await sent('/registers')).toHaveLength(1));
  expect((await sent('/registers'))[0]).not.toHaveProperty('facebookToken');
});

const nickname = 'Apodo de tu vestidor';
const wrong = 'Algo salió mal, por favor intenta nuevamente.';

// Rows without a rule get the sandbox's usual answer. "an" and the 26 letters lie just outside the
// limits of 3 and 25, while "Juli.Paz" is well formed but taken. The rows that expect `wrong` are
// checks that brought no usable answer, which must not be told as a taken name.
test.each<[string, string, string, object | undefined]>([
  ['Email', 'ana', 'Ingresá un mail válido.', undefined],
  ['Email', 'ana@zof.com.ar', 'Ups! Ya existe un usuario con ese email', { status: 409 }],
  ['Email', 'ana@zof.com.ar', wrong, { status: 'cut' }],
  ['Email', '', 'Ingresá un mail válido.', undefined],
  [nickname, 'an', 'El apodo debe contener al menos 3 caracteres.', undefined],
  [nickname, 'a'.repeat(26), 'El apodo debe contener como máximo 25 caracteres.', undefined],
  [nickname, 'Juli.Paz', 'Ups! Ya existe un usuario con ese apodo', undefined],
  ['Email', 'ana@zof.com.ar', wrong, { page: '<html>Ingresá al wifi del hotel</html>' }],
  [nickname, 'ana.rios', wrong, { status: 500 }],
])('%s "%s": %s', async (label, text, message, rule) => {
  // Has to come before `fill`, because leaving the field already sends the request.
  if (rule) await answer('identifiers/exists', rule);
  await open();
  await fill(label, text);
  await screen.findByText(message);
});

test('a late response opens no dialog about the text that was typed since', async () => {
  // Only the first check is held back. The second, about "ana.rios", is answered at once and so
  // overtakes it.
  await answer('identifiers/exists', { delay: HELD, times: 1 });
  await open();
  await fill(nickname, 'juli.paz');
  await fill(nickname, 'ana.rios');
  await waitFor(async () => expect(await sent('/exists')).toHaveLength(2));
  // Releases the answer about "juli.paz" when the field already holds "ana.rios".
  await sandbox.sendLate();
  await waitFor(() => expect(store.getState().auth.loading).toBe(false));
  // A dialog that must not appear can't be waited for, so this gives it 100 ms to open before the
  // test looks.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(screen.queryByText(/Ya existe/)).toBeNull();
});

test('what was changed since it was checked is checked again before it is sent', async () => {
  await fillPerson();
  // `type` doesn't leave the field, so the earlier result for the e-mail is out of date and
  // pressing the button has to check the new text.
  await type('Email', 'juli.paz');
  await press('Crear cuenta');
  await screen.findByText('Ingresá un mail válido.');
  await press('OK');

  await fill('Email', 'ana@zof.com.ar');
  await canCreate();
  await type(nickname, 'juli.paz');
  await press('Crear cuenta');
  await screen.findByText('Ups! Ya existe un usuario con ese apodo');
  expect(await sent('/registers')).toEqual([]);
});

test.each([
  [409, 'Nombre de usuario invalido!'],
  [422, wrong],
  ['cut', wrong],
])('a registration that ends with %s is told, and can be tried again', async (status, message) => {
  await fillPerson();
  // With `times: 1` only the first attempt fails, and the second press gets the usual answer.
  await answer('registers', { status, times: 1 });
  await press('Crear cuenta');
  await screen.findByText(message);
  await press('OK');
  await press('Crear cuenta');
  await waitFor(() => expect(currentRoute()?.name).toBe('Validate'));
});

test('registering again with the same data goes on with the account that already exists', async () => {
  await fillPerson();
  await press('Crear cuenta');
  await arrivesAt('Validate');
  await goBack();
  await press('Crear cuenta');
  await arrivesAt('Validate');
  // Two requests show that the second press really registered again, and didn't just reopen the
  // next page.
  expect(await sent('/registers')).toHaveLength(2);
  expect(store.getState().auth).toMatchObject({ username: 'ana.rios', emailVerified: false });
});

test('a check that fails keeps the button enabled, and is repeated when the form is sent', async () => {
  // The single failure hits the e-mail, the first identifier to be filled in. Its result is
  // "unanswered", not true, and `isReady` lets that pass.
  await answer('identifiers/exists', { status: 500, times: 1 });
  await open();
  await fillDateAndGender();
  await fillAccount();
  await screen.findByText(wrong);
  await canCreate();
  await press('OK');
  await answer('registers', { delay: HELD });
  await press('Crear cuenta');
  // The user can't go back while the account is being created.
  await waitFor(async () => expect(await sent('/registers')).toHaveLength(1));
  await press('Volver');
  // Calls the back handler that was added last, so that this way back is tried as well as the
  // header's button.
  await act(async () => backHandlers.at(-1)?.());
  expect(currentRoute()?.name).toBe('CreateAccount');
  await sandbox.sendLate();
  await arrivesAt('Validate');
});

test('a pause in typing explains what a password needs, without leaving the field', async () => {
  await open();
  // Fake time starts only once the page is open. From here on `pause` moves the clock by 1500 ms
  // without really waiting.
  jest.useFakeTimers();
  const pause = () => act(async () => jest.advanceTimersByTime(1500));
  await type('Contraseña', 'abcde');
  await pause();
  expect(screen.getByText(/al menos 8 caracteres/)).toBeOnTheScreen();
  await press('OK');
  expect(screen.getByText('· Dato obligatorio!')).toBeOnTheScreen();
  // Eight characters with a digit meet the rule, so the same pause must now stay silent.
  await type('Contraseña', 'abcdefg1');
  await pause();
  expect(screen.queryByText(/al menos 8 caracteres/)).toBeNull();
  jest.useRealTimers();
});
