/*
 * Tests how the app remembers the page of a link while a guest signs in or registers. Each test
 * follows a link through a router on the app's own store, goes through the screens or dispatches
 * single steps, and then checks the open page or `auth.lastRoute`. The link has to come before the
 * sign-in, because it is what sets the page to return to.
 */
import { act, screen } from '@testing-library/react-native';
import { AppConfig } from '~/base/config';
import { currentRoute } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { logout } from '~/state/auth/logout';
import { phoneRegister, register } from '~/state/auth/signInCreators';
import { arrivesAt, dispatch, goBack, openSignIn, press, type, withApp } from '~/testing/app';
import { bought } from '~/testing/orders';
import { accountOf } from '~/testing/signIn';
import { createLinkRouter } from './router';

const { enter, lastPin, sandbox, store } = withApp();

/**
 * `act` waits until the updates caused by the link are done, so the next line sees the new page.
 */
const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));

const email = 'ana.roca@zof.test';
/** Takes the first step of a registration. Then the new member still has to confirm her e-mail and her phone. */
const begin = () => {
  const person = { username: 'ana.roca', email, password: 'clave1234', firstName: 'Ana', lastName: 'Roca' };
  const form = { ...person, gender: 'female', network: '', showroomWeb: '', showroomRequest: false };
  return dispatch(register(form));
};

/**
 * Waits for the sign-in page first, so it can be called right after a link that leads there.
 */
async function signIn(key: string) {
  await arrivesAt('LoginOrRegister');
  const { username, password } = await accountOf(sandbox, key);
  await press('Ingresá');
  await type('Mail o apodo', username);
  await type('Contraseña', password);
  await press('Ingresar');
}

// The first sign-in only serves to create an order that the link can point to. The `next` in the
// link's query names another page, but the order's page must open.
test('a link to a page for members opens it after the sign-in, once', async () => {
  await enter('purchases');
  const { id } = await bought('STATUS_SENDING');
  await dispatch(logout());
  await follow(`${AppConfig.baseURL}mis-compras/ordenes/${id}?next=/mi-cuenta`);
  await signIn('purchases');
  await arrivesAt('PurchaseDetail');
  expect(currentRoute()?.params).toMatchObject({ orderId: id });

  // The second sign-in has no link before it. It must end at `Home`, which shows that the
  // remembered page was used up by the first.
  await dispatch(logout());
  await openSignIn('LoginOrRegister');
  await signIn('buyer');
  await arrivesAt('Home');
});

test('a new member comes to the page of her link when she has confirmed her phone', async () => {
  await follow('/mis-compras/procesando');
  await begin();
  await openSignIn('Validate', pinRequest.registrationEmail(email, 'ana.roca'));
  await type('Código', await lastPin());
  await press('Validar mail');
  await arrivesAt('PhoneRegister');
  await dispatch(phoneRegister('+5491144445555'));
  await openSignIn('Validate', pinRequest.registrationPhone('+5491144445555', 'ana.roca', 'por SMS'));
  await type('Código', await lastPin());
  await press('Validar celular');
  await arrivesAt('MyPurchases');
  // The last part of the link, "procesando", selects this filter. So the choice made by the link
  // survives both confirmations, and not just the name of the page.
  screen.getByRole('radio', { name: /^En proceso/, checked: true });
});

test('the page of a link is forgotten when the guest leaves the sign-in, also with an unfinished registration', async () => {
  // Reads the state anew at each call, because the value changes between the checks.
  const remembered = () => store.getState().auth.lastRoute;
  await follow('/mis-ventas');
  expect(remembered()).toBe('Sales');
  await goBack();
  expect(remembered()).toBeNull();

  // This time the guest leaves by another link and not by going back, with her phone still
  // unconfirmed. `/live` opens without a sign-in, and the earlier page must be forgotten.
  await follow('/mis-ventas');
  await begin();
  await openSignIn('PhoneRegister', { userName: 'ana.roca' });
  await follow('/live');
  await arrivesAt('OnLiveScreen');
  expect(remembered()).toBeNull();
});
