import { act, screen } from '@testing-library/react-native';
import { openClosets, openProducts } from '~/navigation/openPage';
import { createLinkRouter } from '~/links/router';
import { currentRoute, isPageOpen, navigate } from '~/navigation/navigation';
import { setEditableProduct } from '~/state/product/sellerCreators';
import { profileService } from '~/state/profile/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, goTo, press, type, withApp } from '~/testing/app';
import { fillDraft } from '~/testing/draft';
import { saleToShip } from '~/testing/orders';

const { enter, sandbox, store } = withApp();
const go = (...to: Parameters<typeof navigate>) => goTo(...to);
const here = () => currentRoute()?.name;
async function describe() {
  await enter('seller');
  await go('Comprar');
  await go('Sell');
  await act(() => fillDraft(store));
  await go('SetPrice');
}

test('an unpublished product is left for a tab only if the seller agrees; a list of closets opens over it', async () => {
  await describe();
  await act(async () => openProducts());
  await act(async () => openClosets());
  expect([here(), isPageOpen('SetPrice')]).toEqual(['BuyClosets', true]);
  await goBack();
  await go('ProductDetailScreen', { productId: 1 });
  expect(isPageOpen('SetPrice')).toBe(true);

  await go('Home');
  await press('SEGUIR PUBLICANDO');
  expect([here(), store.getState().sell.images.length]).toEqual(['ProductDetailScreen', 2]);
  await go('Notificaciones');
  await press('Salir');
  expect([here(), isPageOpen('SetPrice'), store.getState().sell.images.length]).toEqual([
    'Notificaciones',
    false,
    0,
  ]);
});

test('a seller with unsaved changes of a product on sale is asked before a tab opens', async () => {
  await enter('seller');
  const [product] = await bodyOf(profileService.getMyProducts(1, 1, '&status[]=STATUS_LIVE'));
  await go('EditProduct', { productId: product!.id });
  await screen.findByRole('button', { name: 'Editar el SKU' });
  await dispatch(setEditableProduct({ description: 'Sin uso' }));
  await go('Home');
  await press('SEGUIR EDITANDO');
  expect(here()).toBe('EditProduct');
  await go('Home');
  await press('Salir sin guardar');
  expect(here()).toBe('Home');
});

test('a link to a list opens it over the message that the user is writing', async () => {
  await enter('sales');
  const { id } = await saleToShip();
  await go('Sales');
  await go('OrderChat', { orderId: id, isSeller: true });
  await screen.findByLabelText('Tu mensaje');
  await type('Tu mensaje', 'Mañana lo despacho');
  for (const [link, page] of [
    ['/mis-ventas', 'Sales'],
    ['/productos?query=saco', 'BuyProducts'],
  ] as const) {
    await act(async () => createLinkRouter(store).navigate(link));
    expect(here()).toBe(page);
    await goBack();
    expect(here()).toBe('OrderChat');
  }
  expect(screen.getByLabelText('Tu mensaje').props.value).toBe('Mañana lo despacho');
});

test('a link closes an unfinished step of the registration only if the user agrees', async () => {
  await enter('sales');
  const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));
  await go('Auth', { screen: 'PersonIdRegister', params: { edit: true } });
  await follow('/mis-ventas');
  await press('SEGUIR ACÁ');
  expect(here()).toBe('PersonIdRegister');
  await follow('/mis-ventas');
  await press('Salir');
  expect(here()).toBe('Sales');
});

test('a guest is asked before a link takes her from her registration to its first page', async () => {
  const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));
  await follow('/signup');
  await press('Registrate');
  await press('con Mail');
  await type(/^Nombre/, 'Ana');
  for (const link of ['/mis-ventas', '/login']) {
    await follow(link);
    await press('SEGUIR ACÁ');
  }
  expect(screen.getByLabelText(/^Nombre/).props.value).toBe('Ana');
  await follow('/mis-ventas');
  await press('Salir');
  expect(here()).toBe('LoginOrRegister');
});

test('if an upload fails after the seller has left the page, a dialog leads back to the product', async () => {
  await describe();
  await go('ReviewAndPublish');
  await sandbox.answer('/products', { method: 'POST', status: 500, delay: 300 });
  await press('PUBLICAR');
  await go('Home');
  expect(here()).toBe('Home');
  await screen.findByText('Tu producto no se publicó');
  await press('VER MI PRODUCTO');
  await arrivesAt('ReviewAndPublish');
  screen.getByText('$9.000');
  await goBack();
  expect(screen.getByLabelText('Precio original').props.value).toBe('9.000');
});
