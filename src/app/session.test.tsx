/*
 * Checks what happens when the server has ended a session that the app still believes in.
 * `endSession` acts on the server alone, so the app finds out with its next refused request and
 * puts the sign-in over the open pages. From there the tests follow the ways on: the same member
 * returns to her page and her draft, while somebody else, or a member who gives up, finds nothing
 * of them. The log of the sandbox shows which requests were repeated after the sign-in and which
 * were not.
 */
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { currentRoute, isPageOpen } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { links } from '~/platform/links';
import { callStatsPrivate, userDetails } from '~/state/auth/accountCreators';
import { authService } from '~/state/auth/service';
import { register } from '~/state/auth/signInCreators';
import { ask } from '~/state/core/ask';
import { ApiClient } from '~/state/core/client';
import { setPrices } from '~/state/sell/creators';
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
import { fillDraft } from '~/testing/draft';
import { productsOf } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';
import { accountOf } from '~/testing/signIn';
import { AppRoot } from './AppRoot';

const { enter, lastPin, sandbox, store } = withApp();

const auth = () => store.getState().auth;
/**
 * Gives the statuses of the POSTs to a path in the order of the log. `[401, 200]` means that one
 * was refused and a second one accepted.
 */
const posted = async (path: string) =>
  (await sandbox.requests(path)).filter(({ method }) => method === 'POST').map(({ status }) => status);

/**
 * The app is not told. Until its next request it goes on as if she were signed in.
 */
async function endSession(key: string) {
  const { username } = await accountOf(sandbox, key);
  await sandbox.control('POST', '/sessions/end', { username });
}
/** Any request notices that the session has ended. */
const notice = async () => {
  // The dispatch is not awaited; the arrival at the sign-in shows that the refusal was noticed.
  act(() => void store.dispatch(callStatsPrivate()));
  await arrivesAt('LoginOrRegister');
};
/**
 * Expects the sign-in to be open or about to open. It does not wait for the outcome, because that
 * differs: callers wait for the page they expect.
 */
async function signIn(key: string) {
  await arrivesAt('LoginOrRegister');
  const { username, password } = await accountOf(sandbox, key);
  await pressNewest('Ingresá');
  await type('Mail o apodo', username);
  await type('Contraseña', password);
  await press('Ingresar');
}
/** Describes a new product as far as its price. */
async function sell() {
  // Signs in by itself, so a test may call it again for a new product with a new session.
  await enter('seller');
  await goTo('Sell');
  await act(() => fillDraft(store));
  await goTo('ImageEdition');
  await goTo('SetPrice');
}

describe('a member whose session has ended', () => {
  test('signs in and is where she was, as often as it happens', async () => {
    await sell();
    // Empties the prices of the filled draft, so the 7777 found later can only be what is typed
    // into the field next.
    await dispatch(setPrices('', ''));
    await type('Precio original', '7777');
    // The second round types nothing again, so the price has to outlast two sign-ins in a row.
    for (const times of [1, 2]) {
      await endSession('seller');
      await notice();
      await screen.findByText(/Tu sesión venció/);
      // A second refusal changes nothing.
      act(() => void store.dispatch(userDetails()));
      await waitFor(async () => expect((await sandbox.requests('/stats')).at(-1)?.status).toBe(401));
      // She still counts as logged in while the sign-in is open, which is what keeps her pages and
      // her draft. `times` only shows the round if this fails.
      expect([auth().isLoggedIn, times]).toEqual([true, times]);
      await signIn('seller');
      await arrivesAt('SetPrice');
      // Matches both 7777 and 7.777, as the field may show the thousands separator.
      screen.getByDisplayValue(/7.?777/);
      expect(isPageOpen('Auth')).toBe(false);
    }
    expect(store.getState().sell.images).toHaveLength(2);
  });

  test.each([
    ['closes the sign-in', () => goBack()],
    ['lets somebody else sign in', () => signIn('premium')],
  ])('%s, and nothing of hers is left', async (_, leave) => {
    await sell();
    const { user: her } = auth();
    // Puts a second page over the draft, so the test can check that both are closed and not just
    // the upper one.
    await openSignIn('Validate', pinRequest.action('retiro', 'a@zof.test', { withdrawalAmount: '1500' }));
    await endSession('seller');
    await notice();
    await leave();
    await arrivesAt('Home');
    // The arrival at Home does not yet prove that the sign-in has closed, so that is awaited
    // before the rest is compared.
    await waitFor(() => expect(isPageOpen('Auth')).toBe(false));
    expect([isPageOpen('SetPrice'), isPageOpen('Validate')]).toEqual([false, false]);
    expect(store.getState().sell).toMatchObject({ images: [], originalPrice: null, uploads: [] });
    expect(auth()).toMatchObject({ signInAgain: null });
    expect(auth().user).not.toBe(her);
  });

  test('registers anew, and is signed out when the server has taken that', async () => {
    await sell();
    await endSession('seller');
    await notice();
    const email = 'ana.roca@zof.test';
    const person = { username: 'ana.roca', email, password: 'clave1234', firstName: 'Ana', lastName: 'Roca' };
    // Only the first attempt is refused. She must keep her login and her draft until a
    // registration has been accepted, so the same form is sent twice.
    await sandbox.answerOnce('/authentication/registers', { status: 400 });
    const form = { ...person, gender: 'female', network: '', showroomWeb: '', showroomRequest: false };
    await dispatch(register(form));
    expect([auth().isLoggedIn, isPageOpen('SetPrice')]).toEqual([true, true]);
    await dispatch(register(form));
    expect([auth().isLoggedIn, isPageOpen('SetPrice')]).toEqual([false, false]);
    // The new name is already in the state although nobody is logged in, and the note that asked
    // the former member to sign in again is gone.
    expect(auth()).toMatchObject({ username: 'ana.roca', signInAgain: null, statsPrivate: null });
    expect(store.getState().sell.images).toEqual([]);
    expect(currentRoute()?.name).toBe('LoginOrRegister');
  });

  test('has forgotten her password, gets a new one, and is where she was', async () => {
    await sell();
    // The page that she has to come back to in the end. It lies over SetPrice when the session
    // ends.
    await openSignIn('Validate', pinRequest.action('retiro', 'a@zof.test', { withdrawalAmount: '1500' }));
    await endSession('seller');
    await notice();
    const { username } = await accountOf(sandbox, 'seller');
    await openSignIn('PinRecover', { channel: 'EMAIL', identifier: username });
    // Asks for the code directly through the service; `lastPin` then reads it from the sandbox.
    await act(async () => void (await authService.requestPin(username, 'EMAIL', true)));
    await type('Código', await lastPin());
    await press('CAMBIAR CONTRASEÑA');
    await screen.findByLabelText('Nueva contraseña');
    // The code has been accepted, but the sign-in is not complete before the new password is
    // saved. `signInPending` marks that time and is false again at the end.
    expect(auth()).toMatchObject({ isLoggedIn: true, signInPending: true });
    await type('Nueva contraseña', 'nueva2027');
    await type('Repetir contraseña', 'nueva2027');
    await press('GUARDAR');
    await screen.findByText('Cambiaste tu contraseña!');
    await press('Cerrar');
    await arrivesAt('Validate');
    expect(auth()).toMatchObject({ isLoggedIn: true, signInPending: false, signInAgain: null });
  });

  test('was giving her phone number, and goes on with it', async () => {
    await enter('phone-unconfirmed');
    await openSignIn('PhoneRegister', { userName: 'pola.gil' });
    // Typed but not sent, so after the sign-in the number has to come from what the app has kept.
    await type('Número', '44556677');
    await endSession('phone-unconfirmed');
    await notice();
    await signIn('phone-unconfirmed');
    await arrivesAt('PhoneRegister');
    screen.getByDisplayValue('44556677');
  });
});

test('a member who has closed her account on another device is asked whether she wants it back', async () => {
  await sell();
  // Done through the service, so the app's state knows nothing of it until `notice` makes a
  // request.
  await act(async () => void (await authService.setDisabledUser()));
  await notice();
  await signIn('seller');
  await screen.findByText('Volviste! :)');
  // Her answer completes the sign-in. She returns to the draft that was open before, and nothing
  // is left pending.
  await press('SI! CONTINUAR');
  await arrivesAt('SetPrice');
  expect(auth()).toMatchObject({ isLoggedIn: true, signInPending: false, signInAgain: null, roles: [] });
});

describe('after the sign-in, by itself', () => {
  test('a question is sent', async () => {
    await enter('buyer');
    const [product] = await productsOf(sandbox, 'seller', 1);
    await goTo('ProductComments', { productId: product!.id });
    await screen.findByLabelText('Tu comentario');
    // The session ends before she sends, so the question itself is the request that gets refused.
    // `notice` is not needed here.
    await endSession('buyer');
    await type('Tu comentario', 'De qué tela es?');
    await press('Enviar');
    await signIn('buyer');
    await arrivesAt('ProductComments');
    await screen.findByText('De qué tela es?');
    // Two POSTs for one press: the refused one, and the repetition after the sign-in.
    expect(await posted(`/products/${product!.id}/comments`)).toEqual([401, 200]);
  });

  test('a product is published, and one that the server has taken already only once', async () => {
    await sell();
    await goTo('ReviewAndPublish');
    // The server takes the product but its answer is held back, so the app can't know yet that the
    // upload has succeeded.
    await sandbox.answerOnce('/products', { method: 'POST', after: true, delay: HELD });
    await press('PUBLICAR');
    // Waits until the server has logged the upload. If the session ended earlier, the product
    // might be refused instead of taken.
    await waitFor(async () => expect(await posted('/products')).toHaveLength(1));
    await endSession('seller');
    await notice();
    await sandbox.sendLate();
    await signIn('seller');
    await arrivesAt('Finalize');
    // Still one POST after the sign-in, so the product was not sent a second time.
    expect(await posted('/products')).toHaveLength(1);

    await sell();
    await goTo('ReviewAndPublish');
    await endSession('seller');
    await press('PUBLICAR');
    await signIn('seller');
    await arrivesAt('Finalize');
    // Counts over both halves of the test: one accepted upload from the first, and one from the
    // second, whose refused attempt is left out.
    expect((await posted('/products')).filter((status) => status !== 401)).toHaveLength(2);
  });

  test('a withdrawal is neither requested nor confirmed', async () => {
    await enter('seller-300');
    await goTo('MyAccount');
    await screen.findByText('para retirar');
    await endSession('seller-300');
    await press('Retirar crédito');
    await type('Monto', '300');
    await press('RETIRAR');
    await signIn('seller-300');
    // She is back on her account, but the request for the money was not repeated. She has to press
    // again; the amount is not typed a second time.
    await arrivesAt('MyAccount');
    await press('Retirar crédito');
    await press('RETIRAR');
    await arrivesAt('Validate');
    // Two entries for two presses. A repetition by the app would have added a third.
    expect(await posted('/withdrawals')).toEqual([401, 204]);

    // Read before the session ends, as the code is needed for the attempt that will be refused.
    const pin = await lastPin();
    await endSession('seller-300');
    await type('Código', pin);
    await press('Validar mail');
    await signIn('seller-300');
    await arrivesAt('Validate');
    // The refusal was about the session and not about the code, so the page may not call the code
    // wrong. The code is still in the field for the second press.
    expect(screen.queryByText(/El Código que/)).toBeNull();
    await press('Validar mail');
    await screen.findByText(/^Retiraste \$300/);
    expect(await posted('/pins')).toEqual([401, 204]);
  });
});

test('a link waits while she signs in again; somebody else doesn’t get it', async () => {
  // The app that is already running has registered its listener. It is taken down so that the spy
  // is in place when the next one registers.
  screen.unmount();
  const onLink = jest.spyOn(links, 'onLink');
  render(<AppRoot />);
  await screen.findByRole('button', { name: /Comprar/ });
  // Calls the listener that the app passed to `onLink` last, just as the platform would when a
  // link is opened.
  const follow = (link: string) => act(async () => onLink.mock.lastCall?.[0](link));
  // The same link waits in both rounds. The seller who was signed out gets it and sees her sales;
  // another member ends at Home.
  for (const [key, page] of [
    ['seller', 'Sales'],
    ['premium', 'Home'],
  ] as const) {
    await enter('seller');
    await goTo('Perfil');
    await endSession('seller');
    await notice();
    await follow('/mis-ventas');
    expect(currentRoute()?.name).toBe('LoginOrRegister');
    await signIn(key);
    await arrivesAt(page);
  }
});

test('a session that has ended before the start leads to the sign-in, and a guest to her own page', async () => {
  screen.unmount();
  await enter('sales');
  await endSession('sales');
  // No app is rendered at this point; only the store learns of the refusal. The app started
  // afterwards has to find the sign-in from that state.
  act(() => void store.dispatch(callStatsPrivate()));
  await waitFor(() => expect(auth().signInAgain).toBe('expired'));
  render(<AppRoot />);
  await arrivesAt('LoginOrRegister');
  await signIn('sales');
  await arrivesAt('Home');
  expect(auth().isLoggedIn).toBe(true);
});

test('a new password leads to the sign-in, over what she was doing', async () => {
  await sell();
  await goTo('editInfo');
  await act(async () => void (await authService.resetPassword('nueva1234', true)));
  await openSignIn('Validate', pinRequest.action('contraseña', 'a@zof.test'));
  const late = `/users/${auth().user}`;
  // Holds back a refusal of a request that she made before the change. It arrives when the sign-in
  // is already open for another reason.
  await sandbox.answerOnce(late, { status: 401, delay: HELD });
  act(() => void store.dispatch(userDetails()));
  await type('Código', await lastPin());
  await press('Validar mail');
  await arrivesAt('LoginOrRegister');
  await act(() => sandbox.sendLate());
  // Waits until the late refusal is in the log. Only then does it mean something that the sign-in
  // still speaks of the changed password.
  await waitFor(async () =>
    expect(await sandbox.requests(late)).toContainEqual(expect.objectContaining({ status: 401 })),
  );
  screen.getByText(/Cambiaste tu contraseña\. /);
  // `signIn` can't be used, since it would type the account's former password.
  const { username } = await accountOf(sandbox, 'seller');
  await pressNewest('Ingresá');
  await type('Mail o apodo', username);
  await type('Contraseña', 'nueva1234');
  await press('Ingresar');
  await arrivesAt('editInfo');
  expect([isPageOpen('SetPrice'), store.getState().sell.images.length]).toEqual([true, 2]);
});

test('nothing but the way back leaves the sign-in', async () => {
  await sell();
  await endSession('seller');
  await notice();
  await press('Ayuda');
  await arrivesAt('Help');
  // As a toast does.
  await goTo('Favourites');
  expect([currentRoute()?.name, isPageOpen('SetPrice')]).toEqual(['LoginOrRegister', true]);
});

test('a dialog of the app waits below the sign-in', async () => {
  await sell();
  await sandbox.answerOnce('/sizes', { status: 503 });
  // Raises the dialog while she is still signed in, so it is open when the session ends.
  await dispatch(() => ask(() => ApiClient.get('/sizes')));
  const text = 'Ups! Parece que hay un problema en nuestros servidores';
  screen.getByText(text);
  await endSession('seller');
  await notice();
  // Hidden and not dropped: the same text has to be found again once she has signed in.
  expect(screen.queryByText(text)).toBeNull();
  await signIn('seller');
  await screen.findByText(text);
});
