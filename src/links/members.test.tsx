import { act, screen, waitFor } from '@testing-library/react-native';
import { AppConfig } from '~/base/config';
import { currentRoute } from '~/navigation/navigation';
import { pinRequest } from '~/navigation/pinValidation';
import { callStatsPrivate } from '~/state/auth/accountCreators';
import { logout } from '~/state/auth/logout';
import { phoneRegister, register } from '~/state/auth/signInCreators';
import { setPrices, setStock } from '~/state/sell/creators';
import { profileService } from '~/state/profile/service';
import { lookAgain, publish } from '~/state/sell/uploads';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, goTo, openSignIn, press, type, withApp } from '~/testing/app';
import { fillDraft } from '~/testing/draft';
import { bought, saleToShip } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';
import { accountOf } from '~/testing/signIn';
import { createLinkRouter } from './router';

const { enter, lastPin, sandbox, store } = withApp();

const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));

const email = 'ana.roca@zof.test';
/** Takes the first step of a registration. Then the new member still has to confirm her e-mail and her phone. */
const begin = () => {
  const person = { username: 'ana.roca', email, password: 'clave1234', firstName: 'Ana', lastName: 'Roca' };
  const form = { ...person, gender: 'female', network: '', showroomWeb: '', showroomRequest: false };
  return dispatch(register(form));
};

async function signIn(key: string) {
  await arrivesAt('LoginOrRegister');
  const { username, password } = await accountOf(sandbox, key);
  await press('Ingresá');
  await type('Mail o apodo', username);
  await type('Contraseña', password);
  await press('Ingresar');
}

test('a link to a page for members opens it after the sign-in, once', async () => {
  await enter('purchases');
  const { id } = await bought('STATUS_SENDING');
  await dispatch(logout());
  await follow(`${AppConfig.baseURL}mis-compras/ordenes/${id}?next=/mi-cuenta`);
  await signIn('purchases');
  await arrivesAt('PurchaseDetail');
  expect(currentRoute()?.params).toMatchObject({ orderId: id });

  await dispatch(logout());
  await openSignIn('LoginOrRegister');
  await signIn('buyer');
  await arrivesAt('Home');
});

test.each([
  ['sales', 'SaleDetail'],
  ['buyer', 'Home'],
])('after a session has ended on the page of a link, the sign-in of "%s" leads to %s', async (key, page) => {
  await enter('sales');
  const { id } = await saleToShip();
  const { username } = await accountOf(sandbox, 'sales');
  await sandbox.control('POST', '/sessions/end', { username });
  await follow(`/mis-ventas/ordenes/${id}`);
  await screen.findByText(/^Tu sesión venció/);
  await signIn(key);
  await arrivesAt(page);
  if (page === 'SaleDetail') expect(currentRoute()?.params).toMatchObject({ orderId: id });
});

test.each<[string, () => Promise<void>, string]>([
  ['a tab', () => goTo('Perfil'), 'Perfil'],
  ['a page that no link opens', () => goTo('Vendiendo'), 'Vendiendo'],
  [
    'a step that needs the page below it',
    async () => {
      const [product] = await bodyOf(profileService.getMyProducts(1, 1, '&status[]=STATUS_LIVE'));
      await goTo('EditProduct', { productId: product!.id });
      await screen.findByRole('button', { name: 'Editar el SKU' });
      await goTo('EditProductSku');
    },
    'EditProduct',
  ],
])('after a session has ended on %s, the member signs in and goes on there', async (_, go, page) => {
  await enter('seller');
  const { username } = await accountOf(sandbox, 'seller');
  await go();
  await sandbox.control('POST', '/sessions/end', { username });
  await dispatch(callStatsPrivate());
  await signIn('seller');
  await arrivesAt(page);
});

test.each([
  ['seller', 'SetPrice', '7777'],
  ['premium', 'ImageSelection', undefined],
])(
  'a product whose seller’s session ends waits for her alone: "%s" comes to %s',
  async (key, page, price) => {
    await enter('seller');
    const { username } = await accountOf(sandbox, 'seller');
    await goTo('Sell');
    await act(() => fillDraft(store));
    await dispatch(setPrices('', ''));
    await goTo('ImageEdition');
    await goTo('SetPrice');
    await type('Precio original', '7777');
    await sandbox.control('POST', '/sessions/end', { username });
    await dispatch(callStatsPrivate());
    expect(store.getState().sell.images).toEqual([]);
    await signIn(key);
    if (key !== 'seller') await goTo('Sell');
    await arrivesAt(page);
    if (price) await waitFor(() => expect(store.getState().sell.originalPrice).toBe(price));
    expect(store.getState().sell.uploads).toHaveLength(key === 'seller' ? 1 : 0);
  },
);

test.each([
  ['seller', 'WriteDescription', setPrices(null as never, null as never), 'SetPrice'],
  ['showroom', 'SetPrice', setStock(null), 'SetStock'],
] as const)('a "%s" whose session ends on %s goes on there', async (key, page, without, next) => {
  await enter(key);
  const { username } = await accountOf(sandbox, key);
  await goTo('Sell');
  await act(() => fillDraft(store));
  await dispatch(without);
  await goTo('ImageEdition');
  await goTo(page);
  await sandbox.control('POST', '/sessions/end', { username });
  await dispatch(callStatsPrivate());
  await signIn(key);
  await arrivesAt(page);
  await press('CONTINUAR');
  await arrivesAt(next);
});

test('if her session has ended when she publishes, the seller signs in and publishes again', async () => {
  await enter('seller');
  const { username } = await accountOf(sandbox, 'seller');
  await goTo('Sell');
  await act(() => fillDraft(store));
  await goTo('ImageEdition');
  await goTo('ReviewAndPublish');
  await sandbox.control('POST', '/sessions/end', { username });
  await press('PUBLICAR');
  await screen.findByText(/^Tu sesión venció/);
  await signIn('seller');
  await arrivesAt('ReviewAndPublish');
  await goTo('ColorSelection');
  await screen.findByRole('checkbox', { name: 'Azul' });
  await goTo('ReviewAndPublish');
  await press('PUBLICAR');
  await arrivesAt('Finalize');

  // After signing out by herself nothing waits.
  await act(() => fillDraft(store));
  await dispatch(logout());
  await openSignIn('LoginOrRegister');
  await signIn('seller');
  await goTo('Sell');
  expect(currentRoute()?.name).toBe('ImageSelection');
});

test('if her session ends during the upload, the seller signs in, and her next try waits for that upload', async () => {
  await enter('seller');
  const { username } = await accountOf(sandbox, 'seller');
  await goTo('Sell');
  await act(() => fillDraft(store));
  await goTo('ImageEdition');
  await goTo('ReviewAndPublish');
  await sandbox.answerOnce('/products', { method: 'POST', after: true, delay: HELD });
  await press('PUBLICAR');
  await waitFor(async () =>
    expect(await sandbox.requests('/products')).toContainEqual(expect.objectContaining({ method: 'POST' })),
  );
  await sandbox.control('POST', '/sessions/end', { username });
  await dispatch(callStatsPrivate());
  await signIn('seller');
  await arrivesAt('ReviewAndPublish');
  await press('PUBLICAR');
  screen.getByText('Estamos subiendo tu producto!');
  await sandbox.sendLate();
  await arrivesAt('Finalize');
  expect((await sandbox.requests('/products')).filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('if her session ends before it is known whether her product got through, the seller reads it afterwards', async () => {
  await enter('seller');
  const { username } = await accountOf(sandbox, 'seller');
  await act(() => fillDraft(store));
  const { key } = store.getState().sell;
  await sandbox.answerOnce('/products', { method: 'POST', after: true, status: 'cut' });
  await sandbox.answer('/products/*/user?*pageSize=5', { status: 500 });
  await dispatch(publish());
  await sandbox.answerAsUsual();
  await sandbox.control('POST', '/sessions/end', { username });
  await goTo('Perfil');
  await screen.findByText('Tu sesión venció. Ingresá de nuevo.');
  await signIn('seller');
  await arrivesAt('Perfil');
  await dispatch(lookAgain(key));
  await screen.findByText('Recibimos tu producto!');
});

test('a session that ends on a page for everybody opens no sign-in', async () => {
  await enter('sales');
  const { username } = await accountOf(sandbox, 'sales');
  await goTo('HowItWorks');
  await sandbox.control('POST', '/sessions/end', { username });
  await dispatch(callStatsPrivate());
  await screen.findByText(/^Tu sesión venció/);
  expect(currentRoute()?.name).toBe('Home');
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
  screen.getByRole('radio', { name: /^En proceso/, checked: true });
});

test('the page of a link is forgotten when the guest leaves the sign-in, also with an unfinished registration', async () => {
  const remembered = () => store.getState().auth.lastRoute;
  await follow('/mis-ventas');
  expect(remembered()).toBe('Sales');
  await goBack();
  expect(remembered()).toBeNull();

  await follow('/mis-ventas');
  await begin();
  await openSignIn('PhoneRegister', { userName: 'ana.roca' });
  await follow('/live');
  await arrivesAt('OnLiveScreen');
  expect(remembered()).toBeNull();
});
