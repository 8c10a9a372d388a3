/*
 * Follows a user from a forgotten password to a new one, through the whole app against a sandbox
 * server. The path goes from her name or e-mail to the ways of getting a PIN, then to the PIN and
 * the new password, and ends signed in. Some tests start in the middle of it and then have to set
 * up by hand what earlier pages would have done, such as requesting a PIN. Others cut, refuse or
 * hold back an answer to check that she can go on. The last one covers a member who changes her
 * password while signed in.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { unsureText } from '~/base/errorTexts';
import { currentRoute } from '~/navigation/navigation';
import { authService } from '~/state/auth/service';
import { signInFirst } from '~/state/auth/signInFirst';
import { loginPin, setPhoneVerified, userExist } from '~/state/auth/signInFamilies';
import { arrivesAt, dispatch, openSignIn, press, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';

const { sandbox, store, comes, sent, lastPin } = withApp();

/**
 * Throws if there is no such button, so a bare call already works as a check.
 */
const button = (name: string) => screen.getByRole('button', { name });

const typeTwice = async (password: string, repeated = password) => {
  await type('Nueva contraseña', password);
  await type('Repetir contraseña', repeated);
};

test('a forgotten password is replaced by a new one, and the user is on the page that she wanted', async () => {
  // Stores the page that she wanted before signing in. The flow has to end there and not on the
  // home page.
  await dispatch(signInFirst({ route: 'MyAccount' }));
  await openSignIn('RecoverPasswordEmail', { username: 'juli' });
  // The capitals are on purpose: the request for the options has to carry `juli.paz`.
  await type('Mail o apodo', 'JULI.paz');
  await press('RECUPERAR CONTRASEÑA');
  await screen.findByDisplayValue('+549 *** 0000');
  await press('ENVIAR EMAIL');

  await screen.findByText('Completá acá el código que recibiste\nen tu mail:');
  await press('Reenviar mail');
  await screen.findByText('Codigo Enviado');
  await press('Cerrar');
  await type('Código', 'wrong');
  await press('CAMBIAR CONTRASEÑA');
  await screen.findByText('El pin ingresado es incorrecto.');
  await press('OK');
  screen.getByDisplayValue('wrong');
  // Read only now, because the mail was sent again above and the newest PIN is the one to type.
  await type('Código', await lastPin());
  await press('CAMBIAR CONTRASEÑA');

  await screen.findByLabelText('Nueva contraseña');
  await typeTwice(' nueva2027 ');
  // Only the first save is refused. The second press of GUARDAR sends the same fields again, which
  // shows that they kept their texts.
  await sandbox.answerOnce('/users/*/password', { status: 400 });
  await press('GUARDAR');
  await screen.findByText('Error al cambiar la contraseña');
  await press('OK');
  await press('GUARDAR');
  await screen.findByText('Cambiaste tu contraseña!');
  // The password is already changed, but she counts as signed in only after closing this dialog.
  expect(store.getState().auth.isLoggedIn).toBe(false);
  await press('Cerrar');
  await arrivesAt('MyAccount');

  expect(store.getState().auth).toMatchObject({ isLoggedIn: true, emailVerified: true, phoneVerified: true });
  expect(await sent('/pins/options')).toEqual([{ identifier: 'juli.paz' }]);
  // The blanks around the password belong to it and are sent. `validate` is false here, while a
  // member's change sends true and needs another PIN.
  expect((await sent('/password')).at(-1)).toEqual({ password: ' nueva2027 ', validate: false });
});

test('a lost answer to the right PIN or to the new password leaves nobody outside', async () => {
  const submit = () => press('CAMBIAR CONTRASEÑA');
  await openSignIn('PinRecover', { channel: 'EMAIL', identifier: 'juli.paz' });
  // The test skips the page that offers the ways, so nothing has requested a PIN yet.
  await act(async () => void (await authService.requestPin('juli.paz', 'EMAIL', true)));
  const pins = '/authentication/logins/pins';
  const lose = async () => {
    // The server handles the PIN and only its answer is lost. The PIN is then used up, although
    // the page can't know whether it was right.
    await sandbox.answerOnce(pins, { status: 'cut', after: true });
    await type('Código', await lastPin());
    await submit();
    await screen.findByText('Parece que hubo un problema al validar el pin.');
    await press('OK');
  };
  await lose();
  // Sends the same, used-up PIN again. As it may have been right, she gets a new one instead of
  // being told that it is wrong.
  await submit();
  await screen.findByText('Te enviamos un código nuevo!');
  await press('Cerrar');
  await lose();
  // Asking for a new PIN ends the doubt about the lost one, so the wrong code below is simply
  // called incorrect.
  await press('Reenviar mail');
  await screen.findByText('Codigo Enviado');
  await press('Cerrar');
  await type('Código', 'mal');
  await submit();
  await screen.findByText('El pin ingresado es incorrecto.');
  await press('OK');
  await type('Código', await lastPin());
  await submit();

  await screen.findByLabelText('Nueva contraseña');
  await typeTwice('nueva2027');
  await sandbox.answerOnce('/users/*/password', { status: 'cut', after: true });
  // The password is saved but its answer is lost, and the login is cut as well, so the page can
  // only say that it is unsure. The next GUARDAR succeeds without a second password request, as
  // the count at the end shows.
  await sandbox.answerOnce('/authentication/login', { status: 'cut' });
  await press('GUARDAR');
  await screen.findByText(unsureText);
  await press('OK');
  await press('GUARDAR');
  await screen.findByText('Cambiaste tu contraseña!');
  expect(await sent('/password')).toHaveLength(1);
});

test('a closed account gets its new password, and is opened again', async () => {
  await openSignIn('PinRecover', { channel: 'EMAIL', identifier: 'cleo.vera' });
  await act(async () => void (await authService.requestPin('cleo.vera', 'EMAIL', true)));
  await type('Código', await lastPin());
  await press('CAMBIAR CONTRASEÑA');
  await screen.findByLabelText('Nueva contraseña');
  await typeTwice('nueva2027');
  await press('GUARDAR');
  await screen.findByText('Cambiaste tu contraseña!');
  await press('Cerrar');
  await screen.findByText('Volviste! :)');
  // A closed account isn't signed in by its new password alone. ReopenDialog comes first, and
  // agreeing to it signs her in and leads to Home, as no other page was stored.
  expect(store.getState().auth.isLoggedIn).toBe(false);
  await press('SI! CONTINUAR');
  await arrivesAt('Home');
  expect(store.getState().auth).toMatchObject({ isLoggedIn: true, roles: [] });
});

test('a request of the sign-in page that still runs doesn’t hide the form for a forgotten password', async () => {
  await sandbox.answer('/authentication/identifiers/exists', { delay: HELD });
  await openSignIn('Login');
  await type('Mail o apodo', 'juli.paz');
  await type('Contraseña', 'olvidada1');
  await press('Ingresar');
  // Makes sure that the request is under way before she leaves the page. It is held, so it is
  // still unanswered when the recovery form has to appear.
  await comes(userExist.requested);
  await press('Olvidaste tu contraseña?');
  await screen.findByRole('button', { name: 'RECUPERAR CONTRASEÑA' });
  await press('RECUPERAR CONTRASEÑA');
  await arrivesAt('PinOptions');
});

test('the page also suggests domains for an e-mail that it gets as a param', async () => {
  await openSignIn('RecoverPasswordEmail', { username: 'ana@' });
  await press('@gmail.com');
  screen.getByDisplayValue('ana@gmail.com');
});

test.each(['ana@', 'ana@gm', 'ana'])('a suggested domain completes %s', async (text) => {
  await openSignIn('RecoverPasswordEmail');
  await type('Mail o apodo', 'ana@');
  await type('Mail o apodo', text);
  await press('@gmail.com');
  screen.getByDisplayValue('ana@gmail.com');
  expect(screen.queryByText('@gmail.com')).toBeNull();
});

test.each([
  ['an unknown name', {}, 'El mail/apodo que ingresaste no es correcto'],
  ['no answer', { status: 'cut' }, 'Algo salió mal, por favor intenta nuevamente.'],
  ['a fault of the server', { status: 500 }, 'Algo salió mal, por favor intenta nuevamente.'],
  ['an odd answer', { status: 200, body: 'ok' }, 'Algo salió mal, por favor intenta nuevamente.'],
])('the right dialog opens after %s', async (_, answer, text) => {
  // The unknown name has no prepared answer, so the sandbox replies by itself. The odd answer
  // shows that status 200 isn't enough if the body can't be used.
  if ('status' in answer) await sandbox.answer('/authentication/logins/pins/options', answer);
  await openSignIn('RecoverPasswordEmail', { username: 'nadie' });
  await press('RECUPERAR CONTRASEÑA');
  await screen.findByText(text);
  screen.getByDisplayValue('nadie');
});

test.each([
  ['olga.mar', ['ENVIAR EMAIL']],
  ['noe.saez', []],
])('%s is offered only the ways by which a PIN can reach her', async (username, offered) => {
  // Set to true beforehand, so that the false at the end proves that a value left from before was
  // replaced.
  store.dispatch(setPhoneVerified({ payload: { value: true } }));
  await openSignIn('RecoverPasswordEmail', { username });
  await press('RECUPERAR CONTRASEÑA');
  await screen.findByText('Por qué medio querés que te\nmandemos el código?');
  expect(screen.queryAllByRole('button', { name: /ENVIAR/ })).toHaveLength(offered.length);
  // The count above rules out extra buttons, and this finds the expected ones by name. Together
  // they fix the exact set, also when it is empty.
  offered.forEach(button);
  expect(store.getState().auth.phoneVerified).toBe(false);
});

test('only a good password, typed twice, is saved', async () => {
  store.dispatch(loginPin.done({ token: 'hers', user: 1, username: 'ropa2027', roles: [] }));
  await openSignIn('ResetPassword', { edit: false });
  // In order: seven characters, accented letters, no digit, the same as the username, and two that
  // differ. A missing second entry makes `typeTwice` repeat the first.
  const refused = [['corta12'], ['ñáéíóú12'], ['sinnumeros'], ['ropa2027'], ['buena1234', 'buena12345']];
  for (const [password, repeated] of refused) {
    await typeTwice(password!, repeated);
    expect(button('GUARDAR')).toBeDisabled();
    // The keyboard can submit without the button, so disabling GUARDAR isn't enough: this way must
    // send nothing either.
    await act(async () => void fireEvent(screen.getByLabelText('Repetir contraseña'), 'submitEditing'));
  }
  expect(await sent('/password')).toEqual([]);
  // Only the capital sets it apart from the username, and that is enough for it to be accepted.
  await typeTwice('Ropa2027');
  expect(button('GUARDAR')).toBeEnabled();

  // With `edit` false the way back leads to the start of the recovery. With true, as in the next
  // test, it leads to her personal data.
  await press('Volver');
  await arrivesAt('RecoverPasswordEmail');
});

test('a member confirms her new password by a PIN, also if she leaves the page before it was sent', async () => {
  await act(async () => void (await signIn(store, sandbox)));
  await openSignIn('ResetPassword', { edit: true });
  await press('Volver');
  await arrivesAt('editInfo');

  await openSignIn('ResetPassword', { edit: true });
  await typeTwice('nueva2027');
  // Holds the answer until she is back on editInfo. The news that a PIN is needed then has to
  // reach her there, with a button that opens the PIN page with the params it needs.
  await sandbox.answerOnce('*/password', { delay: HELD });
  await press('GUARDAR');
  await press('Volver');
  await arrivesAt('editInfo');
  await sandbox.sendLate();
  await screen.findByText('Falta confirmar tu contraseña');
  await press('INGRESAR EL PIN');
  await arrivesAt('Validate');
  expect(currentRoute()?.params).toMatchObject({ field: 'contraseña', validateAction: true, edit: true });
  expect(await sent('/password')).toEqual([{ password: 'nueva2027', validate: true }]);
});
