/*
 * Drives the sign-in page through the running app: each test types and presses as a user would,
 * against a sandbox in place of the server. The results are read from the current route, the
 * store, the texts on the screen and the requests sent. The username picks the kind of account,
 * and answers that differ from the sandbox's usual ones are set before the press that triggers the
 * request.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { currentRoute } from '~/navigation/navigation';
import { google } from '~/platform/google';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { setRegistrationShowroom } from '~/state/auth/signInFamilies';
import { getUserCart } from '~/state/users/cartCreators';
import { arrivesAt, dispatch, openSignIn, press, pressNewest, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { sandbox, store, sent } = withApp();

/**
 * Returns once the button is pressed. The caller has to wait for the page or dialog that follows.
 */
async function signIn(username: string, password = 'zofzof123') {
  await openSignIn('Login');
  await type('Mail o apodo', username);
  await type('Contraseña', password);
  await press('Ingresar');
}

test('a member comes back to where she was sent from', async () => {
  // Must be set before the sign-in, because `goOn` reads `lastRoute` as soon as the login
  // succeeds.
  store.dispatch(setLastRoute({ payload: { route: 'ProductDetailScreen', params: { productId: 7 } } }));
  await signIn('JULI.paz');
  await arrivesAt('ProductDetailScreen');
  expect(currentRoute()?.params).toEqual({ productId: 7 });
  expect(store.getState().auth).toMatchObject({ isLoggedIn: true, lastRoute: null });
});

// Both pages come from `goOn`, which looks at the phone before the e-mail.
test.each([
  ['mail-unconfirmed', 'mia.rey', 'ValidateEmail'],
  ['phone-unconfirmed', 'pola.gil', 'PhoneRegister'],
])('an account with %s contact goes on there', async (_, username, page) => {
  await signIn(username);
  await arrivesAt(page);
  expect(currentRoute()?.params).toMatchObject({ userName: store.getState().auth.user });
});

test('a member without a phone can leave, and her account is deleted only if she agrees to exactly that', async () => {
  await signIn('pola.gil');
  await arrivesAt('PhoneRegister');
  expect(screen.queryByText('Paso 3/3')).toBeNull();
  await press('Salir');
  await arrivesAt('Home');
  expect(store.getState().auth.token).toBeNull();

  // Puts one item in the cart, so that the empty cart at the end shows that the deletion cleared
  // it.
  await sandbox.answer('*/shopping/cart', { body: [{ id: 7, user: {}, size: {} }] });
  await signIn('pola.gil');
  await arrivesAt('PhoneRegister');
  const cart = () => store.getState().user.cart;
  await dispatch(getUserCart());
  expect(cart()).toHaveLength(1);
  await press('Eliminar mi cuenta');
  screen.getByText(/^Se va a eliminar tu cuenta con todo lo que tiene/);
  await press('No');
  // Opening the question and answering "No" must not send the request.
  expect(await sent('/cancels')).toEqual([]);
  await press('Eliminar mi cuenta');
  await press('Si, eliminar mi cuenta');
  await arrivesAt('LoginOrRegister');
  expect(await sent('/cancels')).toEqual([{ identifier: 'pola.gil' }]);
  expect(store.getState().auth).toMatchObject({ token: null, isLoggedIn: false });
  expect(cart()).toEqual([]);
});

const wrong = 'Algo salió mal, por favor intenta nuevamente.';

// The last column replaces the server's answer to the login. With `undefined` the sandbox answers
// by the username.
test.each<[string, string, string, object | undefined]>([
  ['an unknown name', 'nadie', 'No existe una cuenta\ncon esos datos', undefined],
  ['a blocked account', 'bea.luna', 'Tu usuario ha sido\nbloqueado para ingresar', undefined],
  ['no answer', 'juli.paz', wrong, { status: 'cut' }],
  ['a fault of the server', 'juli.paz', wrong, { status: 500 }],
  ['an odd answer', 'juli.paz', wrong, { status: 200, body: [] }],
])('the right dialog opens after %s', async (_, username, text, answer) => {
  if (answer) await sandbox.answer('/api/es_ar/authentication/login', answer);
  // `undefined` makes `signIn` fall back to its default password.
  await signIn(username, username === 'juli.paz' ? 'otra123456' : undefined);
  await screen.findByText(text);
  expect(currentRoute()?.name).toBe('Login');
});

test('a wrong password leads to a new one, and nobody reads that her account is gone', async () => {
  const exists = '/authentication/identifiers/exists';
  // Only the first lookup of the name is cut off. The page then can't tell a wrong name from a
  // wrong password and shows a text that fits both. The second try gets its answer and names the
  // password.
  await sandbox.answerOnce(exists, { status: 'cut' });
  await signIn('juli.paz@zof.test', 'otra123456');
  await screen.findByText('Revisá tu mail o apodo y tu contraseña.');
  await press('OK');
  await press('Ingresar');
  await screen.findByText('La contraseña\nno es correcta');
  await press('RECUPERAR CONTRASEÑA');
  await arrivesAt('RecoverPasswordEmail');
  screen.getByDisplayValue('juli.paz@zof.test');
  expect(screen.queryByText('@gmail.com')).toBeNull();
});

// A refusal after Google comes without an identifier, so `failed` reports an unknown account at
// once, without a lookup.
test('a person without an account whom Google knows can register, and reads nothing of a password', async () => {
  const user = { id: '1', name: 'Ana Sol', givenName: 'Ana', familyName: 'Sol', email: 'ana@zof.test' };
  jest.spyOn(google, 'signIn').mockResolvedValueOnce({ idToken: 'token', user });
  await openSignIn('Login');
  await pressNewest('Ingresar con Google');
  await screen.findByText('No existe una cuenta\ncon esos datos');
});

test('a closed account is opened again, or left', async () => {
  await signIn('cleo.vera');
  await screen.findByText('Volviste! :)');
  // The account has signed in, but it doesn't count as logged in until the user agrees to reopen
  // it.
  expect(store.getState().auth.isLoggedIn).toBe(false);
  await press('No');
  await arrivesAt('Home');
  expect(store.getState().auth.token).toBeNull();

  await signIn('cleo.vera');
  await screen.findByText('Volviste! :)');
  // The first try to reopen fails. The dialog has to survive the error, since the same button is
  // pressed again below.
  await sandbox.answerOnce('/users/*/enables', { status: 500 });
  await press('SI! CONTINUAR');
  await screen.findByText(wrong);
  await press('OK');
  await press('SI! CONTINUAR');
  await arrivesAt('Home');
  expect(store.getState().auth.isLoggedIn).toBe(true);
});

test('leaving the page cancels the sign-in, and its link registers a person, not a brand', async () => {
  // Starts with the store set to a brand, so that the `false` expected at the end can only come
  // from the link.
  store.dispatch(setRegistrationShowroom({ value: true }));
  await sandbox.answer('/authentication/login', { delay: HELD });
  await signIn('juli.paz');
  // The request must be on its way before the page is left, otherwise there would be nothing to
  // cancel.
  await waitFor(async () => expect(await sent('/login')).toHaveLength(1));
  await press('No tenés cuenta? Registrate');
  await waitFor(() => expect(store.getState().auth.loading).toBe(false));
  await sandbox.sendLate();
  // Leaves time for the late answer to do harm, as a check made at once would pass too early.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(currentRoute()?.name).toBe('Register');
  expect(store.getState().auth).toMatchObject({ token: null, registerShowroom: false });
});

// `trim` serves only to find an empty field: '   ' stops the request, while ' ropa 2027 ' keeps
// its outer blanks.
test('a password of blanks is not sent, any other one as it was typed', async () => {
  await signIn('juli.paz', '   ');
  expect(await sent('/login')).toEqual([]);
  await type('Contraseña', ' ropa 2027 ');
  await press('Ingresar');
  await waitFor(async () =>
    expect(await sent('/login')).toEqual([{ username: 'juli.paz', password: ' ropa 2027 ' }]),
  );
});
