/*
 * Runs the PIN page inside the whole app against a sandbox server. A test usually brings the
 * account into the state it needs through the store or `authService`, opens `Validate` with a
 * request from `pinRequest`, and then acts through the visible labels. The results are read from
 * the open route, the store, the requests sent and the sandbox's outbox. Several tests lose, delay
 * or refuse a response, to show that the app and the server find together again.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, navigationRef } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { phoneRegister, register } from '~/state/auth/signInCreators';
import { setPhoneVerified } from '~/state/auth/signInFamilies';
import { setLastRoute } from '~/state/auth/accountFamilies';
import { authService } from '~/state/auth/service';
import {
  arrivesAt,
  dispatch,
  goBack,
  goTo,
  openSignIn,
  press,
  pressNewest,
  type,
  withApp,
} from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { signIn } from '~/testing/signIn';

jest.mock('~/platform/alert', () => ({ showAlert: jest.fn() }));

const { sandbox, store, sent, lastPin } = withApp();

const email = 'ana.roca@zof.test';
const person = { username: 'ana.roca', password: 'clave1234', email, firstName: 'Ana', lastName: 'Roca' };
const form = { ...person, gender: 'female', showroomRequest: false, network: '', showroomWeb: '' };
/**
 * Creates the account through the store, so that a test can start at the PIN page without filling
 * in the form.
 */
const registers = () => act(() => store.dispatch(register(form)));

/** Types into the newest field of that name: pages under the open one may have the same. */
async function typeNewest(label: string, text: string) {
  const field = (await screen.findAllByLabelText(label)).at(-1)!;
  await act(async () => void fireEvent.changeText(field, text));
}
/**
 * Without `pin` it reads the newest one at the moment of the call, so whatever sends that PIN has
 * to be finished before. A blank text counts as given and is typed as it is.
 */
async function confirm(button: string, pin?: string) {
  await type('Código', pin ?? (await lastPin()));
  await press(button);
}
const auth = () => store.getState().auth;

test('a registration is confirmed by mail, then by phone, and ends where it began', async () => {
  // The route to return to after the registration. The tests that don't set one end at `Home`.
  store.dispatch(setLastRoute({ payload: { route: 'ProductDetailScreen', params: { productId: 7 } } }));
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  await confirm('Validar mail');
  await arrivesAt('PhoneRegister');
  expect(currentRoute()?.params).toMatchObject({ userName: 'ana.roca' });
  // The e-mail alone doesn't log the user in; that happens after the phone's PIN below.
  expect(auth()).toMatchObject({ email, emailVerified: true, isLoggedIn: false, tempEmail: null });

  const phone = '+5491144445555';
  await dispatch(phoneRegister(phone));
  await openSignIn('Validate', pinRequest.registrationPhone(phone, 'ana.roca', 'por SMS'));
  // Puts the clock a minute ahead, so the next tick of the countdown reaches 0 and shows the links
  // without a real wait. Pressing the link starts a new pause at this later time. Once the clock
  // is restored, that start lies in the future, and the countdown begins again from the real time.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await pressNewest('Reenviar código por SMS');
  clock.mockRestore();
  await screen.findByText('Revisá tu celular ;)');
  expect(await sent('/resends')).toEqual([{ identifier: 'ana.roca', forceSms: 1 }]);
  await press('Cerrar');
  await confirm('Validar celular');
  await arrivesAt('ProductDetailScreen');
  expect(currentRoute()?.params).toEqual({ productId: 7 });
  expect(auth()).toMatchObject({ isLoggedIn: true, registerSuccess: true, phone, lastRoute: null });
});

/**
 * The outbox lists the newest message first.
 */
const lastAddress = async () => ((await sandbox.control('GET', '/outbox')) as [{ to: string }])[0].to;

test('a typo in the e-mail or the phone of a registration is corrected, as often as it takes', async () => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  // Waits for the dialog before it reads the outbox, because only then has the server answered.
  // The dialog is closed so that the next step can go on.
  const resend = async (to: string) => {
    await pressNewest('Reenviar código');
    await screen.findByText('Revisá tu mail ;)');
    await press('Cerrar');
    expect(await lastAddress()).toBe(to);
  };
  // Two rounds, because the second starts from a page that was itself opened by a correction.
  for (const address of ['ana.rocca@zof.test', 'ana.roca@zof.studio']) {
    await pressNewest('Cambiar mail');
    await type('Mail', address);
    await press('VALIDAR MAIL');
    await screen.findByText(address);
    await resend(address);
    // If the app is closed now, it asks for the PIN of this address when it starts again.
    expect(auth()).toMatchObject({ tempEmail: address, emailVerified: false });
  }

  // The server has sent a PIN to another address, but the user doesn't know that, and goes back.
  await pressNewest('Cambiar mail');
  await type('Mail', 'otra@zof.test');
  await sandbox.answerOnce('/users/*/email', { status: 'cut', after: true });
  await press('VALIDAR MAIL');
  await screen.findByLabelText('Mail');
  await press('OK');
  await press('Volver');
  // Asking for the PIN again has to set the shown address on the server once more, so a failure of
  // that request must be reported. The next attempt gets through, and its PIN goes to the shown
  // address instead of the other one.
  await sandbox.answerOnce('/users/*/email', { status: 500 });
  await pressNewest('Reenviar código');
  await screen.findByText('Hubo un error reenviando el pin.');
  await press('OK');
  await resend('ana.roca@zof.studio');
  await typeNewest('Código', await lastPin());
  await pressNewest('Validar mail');
  await arrivesAt('PhoneRegister');

  // Area code and number are joined into one international number: 11 and 44445555 become
  // +5491144445555. The first attempt ends in 6, so it is a typo to correct.
  await type('Cód área', '11');
  await type('Número', '44445556');
  await press('Validar por SMS');
  await pressNewest('Cambiar celular');
  await type('Cód área', '11');
  await type('Número', '44445555');
  await press('VALIDAR CON SMS');
  await screen.findByText('+5491144445555');
  await typeNewest('Código', await lastPin());
  await pressNewest('Validar celular');
  await arrivesAt('Home');
  const contact = { email: 'ana.roca@zof.studio', phone: '+5491144445555' };
  // Reaching `Home` doesn't prove that the store already has the contact data, so this waits for
  // it.
  await waitFor(() => expect(auth()).toMatchObject({ isLoggedIn: true, ...contact }));
});

test.each([
  ['llamada', 'CALL'],
  ['Whatsapp', 'WHATSAPP'],
])('a user who has looked at the page for another phone still gets her PIN por %s', async (way, channel) => {
  await registers();
  await dispatch(phoneRegister('+5491144445555'));
  await openSignIn('Validate', pinRequest.registrationPhone('+5491144445555', 'ana.roca', 'por SMS'));
  // Opens the form for another phone and leaves it without sending anything. The PIN must still go
  // to the first phone, by the chosen channel.
  await press('Cambiar celular');
  await press('Volver');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await pressNewest(`Reenviar código por ${way}`);
  clock.mockRestore();
  await waitFor(async () => {
    const [last] = (await sandbox.control('GET', '/outbox')) as object[];
    expect(last).toMatchObject({ channel, to: '+5491144445555' });
  });
});

test('the e-mail can be corrected while a PIN is still being sent to the wrong one', async () => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail('ana.rocca@zof.test', 'ana.roca'));
  // The answer is held back and nothing in this test releases it, so the resend is still under way
  // during the correction. It must not block the pencil or the form.
  await sandbox.answer('*/pins/resends', { delay: HELD });
  await press('Reenviar código');
  await press('Cambiar mail');
  await type('Mail', email);
  await press('VALIDAR MAIL');
  await screen.findByText(email);
});

test.each([
  ['entering it again', (pin: string) => confirm('Validar mail', pin)],
  ['asking for another PIN', () => press('Reenviar código')],
])('if the response to a right PIN was lost, %s leads to the next page', async (_, next) => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  const pin = await lastPin();
  // Goes past the store: the server accepts and uses up the PIN, but the app doesn't learn of it,
  // just as if the response had been lost.
  await authService.verifyPin(pin);
  await next(pin);
  await arrivesAt('PhoneRegister');
  expect(auth().emailVerified).toBe(true);
});

test('with a confirmed phone the PIN of the e-mail is the last one', async () => {
  await registers();
  // With the phone already confirmed, the page for registering one is skipped and the user is
  // logged in at once.
  store.dispatch(setPhoneVerified({ payload: { value: true } }));
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  await confirm('Validar mail');
  await arrivesAt('Home');
  expect(auth()).toMatchObject({ isLoggedIn: true, registerSuccess: true });
});

test.each([
  ['mail', 'ValidateEmail', { email: 'juli.paz@zof.test' }, { email: 'julia@zof.test' }],
  ['celular', 'ValidatePhone', { phone: '+5491155550101' }, { phone: '+5491144445555' }],
])('a new %s takes two PINs, and nothing on the way cancels the account', async (field, page, old, next) => {
  await signIn(store, sandbox);
  // Has the first PIN sent to the present contact; the second argument chooses the phone. The PIN
  // for the new contact is only requested further down.
  await authService.validateAccount('', field === 'celular');
  await openSignIn('Validate', pinRequest.presentContact(old, 'juli.paz'));
  await confirm(`Validar ${field}`);
  await arrivesAt(page);
  const opener = { userName: 'juli.paz', edit: true, config: true, isLoggedIn: true };
  // These flags have to travel from page to page, because they tell a change of contact from a
  // registration.
  expect(currentRoute()?.params).toEqual({ ...old, ...opener });

  await ('phone' in next ? authService.phoneRegister(next.phone) : authService.validateEmail(next.email));
  // Replaces the form instead of opening on top of it. The pencil then opens the form anew, and
  // going back from there returns to this PIN page.
  await act(async () =>
    navigationRef.dispatch(StackActions.replace('Validate', pinRequest.newContact(next, opener))),
  );
  expect(screen.queryByRole('button', { name: 'Cancelar registro' })).toBeNull();
  await press(`Cambiar ${field}`);
  expect(currentRoute()).toMatchObject({ name: page, params: { ...next, ...opener } });
  await goBack();
  await confirm(`Validar ${field}`);
  await screen.findByText(`Cambiaste tu ${field}`);
  await press('OK');
  await arrivesAt('editInfo');
});

test('if the response to the PIN for the present e-mail was lost, the user gets a new PIN', async () => {
  await signIn(store, sandbox);
  await authService.validateAccount('');
  await openSignIn('Validate', pinRequest.presentContact({ email: 'juli.paz@zof.test' }, 'juli.paz'));
  // The server uses up the PIN before the connection is cut. Entering the same PIN again therefore
  // can't succeed, and the user is sent a new one, which the last `confirm` reads from the
  // sandbox.
  await sandbox.answerOnce('/users/*/pins', { status: 'cut', after: true });
  const pin = await lastPin();
  await confirm('Validar mail', pin);
  await screen.findByText(/^Algo salió mal/);
  await press('OK');
  await confirm('Validar mail', pin);
  await screen.findByText('Te enviamos un código nuevo!');
  await press('Cerrar');
  await confirm('Validar mail');
  await arrivesAt('ValidateEmail');
});

test('the dialog about a withdrawal shows the amount', async () => {
  await signIn(store, sandbox);
  await authService.validateAccount('');
  await openSignIn(
    'Validate',
    pinRequest.action('retiro', 'juli.paz@zof.test', { withdrawalAmount: '1500' }),
  );
  // The PIN confirms an action here, so there is no new address to correct and no pencil.
  expect(screen.queryByRole('button', { name: 'Cambiar mail' })).toBeNull();
  await confirm('Validar mail');
  // The amount 1500 is shown with a point for the thousands. The `\s` requires more text after it,
  // unlike the short notice in the next test.
  await screen.findByText(/^Retiraste \$1\.500\s/);
  await press('OK');
  await arrivesAt('Home');
});

test('who has left the page reads that her PIN was right, or gets back to it', async () => {
  await signIn(store, sandbox);
  await authService.validateAccount('');
  await openSignIn(
    'Validate',
    pinRequest.action('retiro', 'juli.paz@zof.test', { withdrawalAmount: '1500' }),
  );
  // The failure is held until `sendLate`, when the user is already on another page. It has to
  // reach her there, with a button that leads back to the PIN.
  await sandbox.answerOnce('/users/*/pins', { delay: HELD, status: 500 });
  await confirm('Validar mail');
  await goTo('HowItWorks');
  await sandbox.sendLate();
  await screen.findByText('No pudimos confirmar tu retiro');
  await press('VOLVER A INTENTAR');
  await arrivesAt('Validate');
  // The same again with a held success: the message appears although the PIN page is no longer
  // open.
  await sandbox.answerOnce('/users/*/pins', { delay: HELD });
  await confirm('Validar mail');
  await goTo('HowItWorks');
  await sandbox.sendLate();
  await screen.findByText('Retiraste $1.500');
});

test.each<[string, object | undefined, RegExp]>([
  ['a wrong PIN', undefined, /El Código que/],
  ['no answer', { status: 'cut' }, /Algo salió mal/],
  ['a fault of the server', { status: 500 }, /Algo salió mal/],
])('the right dialog opens after %s, and the PIN stays in its field', async (_, answer, text) => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  // A PIN of spaces must not be sent. The list of requests below proves it, as it holds only the
  // "12".
  await confirm('Validar mail', '   ');
  if (answer) await sandbox.answer('/users/*/pins', answer);
  await confirm('Validar mail', '12');
  await screen.findByText(text);
  expect(await sent('/pins')).toEqual([{ pin: '12' }]);
  expect(screen.getByLabelText('Código').props.value).toBe('12');
  expect(auth().emailVerified).toBe(false);
});

test('the PIN of a link fills the field and waits there', async () => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  await type('Código', '99');
  // Opens the page that is already open, with nothing but a PIN. It replaces the "99", while the
  // request stays, as the visible e-mail shows. Nothing is sent until the user presses the button.
  await goTo('Validate', { params: { pin: '123456' } });
  expect(screen.getByLabelText('Código').props.value).toBe('123456');
  expect(screen.getByText(email)).toBeVisible();
  expect(await sent('/pins')).toEqual([]);
});

test.each([
  ['arrives', '*/pins/resends', 204, 'Revisá tu mail ;)'],
  ['is refused', '*/users/*', 400, 'Hubo un error reenviando el pin.'],
])('a PIN asked for once more %s', async (_, path, status, text) => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  await sandbox.answer(path, { status });
  await press('Reenviar código');
  await screen.findByText(text);
  // Exactly one request, even if it was refused. For an e-mail `forceSms` is 0, for an SMS to a
  // phone it is 1.
  expect(await sent('/resends')).toEqual([{ identifier: 'ana.roca', forceSms: 0 }]);
});

test('a PIN that another device has replaced and used can be sent anew', async () => {
  await registers();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  // Registering a phone replaces the PIN of the e-mail, and the next call uses up the new one. The
  // server then has a confirmed phone that this app knows nothing about, which is why the e-mail's
  // PIN leads straight to `Home`.
  await authService.phoneRegister('+5491144445555');
  await authService.verifyPin(await lastPin());
  await press('Reenviar código');
  await screen.findByText('Revisá tu mail ;)');
  await press('Cerrar');
  await confirm('Validar mail');
  await arrivesAt('Home');
});
