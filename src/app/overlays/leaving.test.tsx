/*
 * Walks through the app as a user with unsent work and checks when she is asked before a page
 * closes, what she finds when she returns, and how an upload that ends later reports to her. The
 * tests compare the current route with `isPageOpen`, which tells a page that is merely covered
 * from one that has been closed. Uploads are held by `publish` and let go by `sandbox.sendLate`,
 * so whatever stands between the two calls happens while the upload is under way.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { openClosets, openProducts } from '~/navigation/openPage';
import { createLinkRouter } from '~/links/router';
import { currentRoute, isPageOpen, navigate } from '~/navigation/navigation';
import { userDetails } from '~/state/auth/accountCreators';
import { setPrices } from '~/state/sell/creators';
import { publish as upload } from '~/state/sell/uploads';
import { profileService } from '~/state/profile/service';
import { bodyOf } from '~/testing/answers';
import { agreementOf } from '~/testing/agreements';
import {
  arrivesAt,
  dispatch,
  goBack,
  goTo,
  pick,
  press,
  pressNewest,
  pressOn,
  type,
  withApp,
} from '~/testing/app';
import { fillDraft } from '~/testing/draft';
import { saleToShip } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';

const { enter, sandbox, store } = withApp();
const go = (...to: Parameters<typeof navigate>) => goTo(...to);
const here = () => currentRoute()?.name;
/**
 * Leaves the seller on SetPrice with a filled draft of two images. The name hides Jest's global
 * `describe` in this module, so tests can't be grouped with it here. The draft is filled before
 * ImageEdition opens, because the later steps show what is in it.
 */
async function describe() {
  await enter('seller');
  await go('Comprar');
  await go('Sell');
  await act(() => fillDraft(store));
  await go('ImageEdition');
  await go('SetPrice');
}

test('an unpublished product is left for a tab only if the seller agrees; a list of closets opens over it', async () => {
  await describe();
  // Both lists open on top of the steps, so SetPrice is still open below when BuyClosets is shown.
  await act(async () => openProducts());
  await act(async () => openClosets());
  expect([here(), isPageOpen('SetPrice')]).toEqual(['BuyClosets', true]);
  await goBack();
  await go('ProductDetailScreen', { productId: 1 });
  expect(isPageOpen('SetPrice')).toBe(true);

  // A tab would close the steps, so the navigation is held until she answers. Staying keeps the
  // page and both images; the second time she agrees, and the page and the images are gone.
  await go('Home');
  await press('SEGUIR PUBLICANDO');
  expect([here(), store.getState().sell.images.length]).toEqual(['SetPrice', 2]);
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
  await press('Editar la descripción');
  await type('Descripción', 'Sin uso');
  // This confirms only the edit of the description. The product itself still counts as changed,
  // which is why Home leads to a question next.
  await press('GUARDAR');
  await go('Home');
  await press('SEGUIR EDITANDO');
  expect(here()).toBe('EditProduct');
  await go('Home');
  await press('Salir sin guardar');
  expect(here()).toBe('Home');
});

test('a list opens over the message that the user is writing, and a tab closes its page, where it waits', async () => {
  await enter('sales');
  const { id } = await saleToShip();
  await go('Sales');
  await go('OrderChat', { orderId: id, isSeller: true });
  await screen.findByLabelText('Tu mensaje');
  await type('Tu mensaje', 'Mañana lo despacho');
  // Each link puts a list over the chat, and a single step back has to return to it. If the chat
  // had been closed for the list, that step would end somewhere else.
  for (const [link, page] of [
    ['/mis-ventas', 'Sales'],
    ['/productos?query=saco', 'BuyProducts'],
  ] as const) {
    await act(async () => createLinkRouter(store).navigate(link));
    expect(here()).toBe(page);
    await goBack();
    expect(here()).toBe('OrderChat');
  }
  const written = () => screen.getByLabelText('Tu mensaje').props.value as string;
  expect(written()).toBe('Mañana lo despacho');

  // Home closes the chat without a question. The text found after the page is opened again can't
  // come from a field that stayed mounted, so it has to be kept outside the page.
  await go('Home');
  expect(isPageOpen('OrderChat')).toBe(false);
  await go('OrderChat', { orderId: id, isSeller: true });
  await screen.findByLabelText('Tu mensaje');
  expect(written()).toBe('Mañana lo despacho');
});

test('what a link opens over unsent work leads back to it; the guests’ page does not open for a member', async () => {
  const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));
  await enter('reseller');
  await go('NewRequest');
  await type('Asunto (Título Breve)', 'Pago');
  // For a member this link opens nothing, and the form with the unsent text stays in front.
  await follow('/login');
  expect(here()).toBe('NewRequest');
  // This link does open its page, but over the form, so going back once is enough to find the
  // typed subject.
  await follow('/zof-pro/mi-panel');
  await arrivesAt('ResellerPanelScreen');
  await pressNewest('Volver');
  expect(here()).toBe('NewRequest');
  expect(screen.getByLabelText('Asunto (Título Breve)').props.value).toBe('Pago');
});

test('what is typed of an address or a payout account stays below other pages, until she saves it or agrees', async () => {
  await enter('movements');
  const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;
  // The first step back closes HowItWorks, which lay over the form. The second would close the
  // form itself, and only that one raises the question.
  const leaveAndStay = async () => {
    await go('HowItWorks');
    await goBack();
    await goBack();
    await press('SEGUIR ACÁ');
  };
  await go('PaymentMethods');
  await pressOn(await screen.findByRole('switch', { name: 'Mercado Pago' }));
  await press('SI, CONTINUAR');
  await type('Mail de usuario', 'mora@zof.test');
  await leaveAndStay();
  expect(valueOf('Mail de usuario')).toBe('mora@zof.test');
  // Leaves the account form for good, so the address part starts without unsent work below it.
  await goBack();
  await press('Salir');

  await go('ShippingMethods', {});
  await screen.findByLabelText('Calle');
  await type('Calle', 'Mitre');
  await leaveAndStay();
  expect([here(), valueOf('Calle')]).toEqual(['ShippingMethods', 'Mitre']);
  // The button is not enabled at once, and a press on a disabled button does nothing. After the
  // save, Home is reached without a question.
  await waitFor(() => expect(screen.getByRole('button', { name: 'GUARDAR' })).toBeEnabled());
  await press('GUARDAR');
  await arrivesAt('Home');
});

test('nobody is asked about a request that waits, was sent, or was refused for good', async () => {
  await enter('supplier');
  const relation = await agreementOf(store, 'STATUS_SIGNED');
  // Fills in the form from the start on each call. The answer is registered just before the last
  // press, so it meets this request.
  const ask = async (answer: object) => {
    await go('SupplierResignScreen', { relation, expired: false });
    await screen.findByRole('button', { name: 'Motivos' });
    await pick('Motivos', 'Otro');
    await type('Tu opinión', 'Me mudo');
    await press('Aceptar');
    await sandbox.answerOnce('*/disputes', { method: 'POST', ...answer });
    await press('Quiero darme de baja');
  };
  // A refusal with 409 is shown as a request that is already pending. OK then leads home, and what
  // is typed in the form raises no question.
  await ask({ status: 409 });
  await screen.findByText('Solicitud pendiente');
  await press('OK');
  expect(here()).toBe('Home');

  // The request is sent but not answered while another page covers the form. Once the answer is
  // in, two steps back reach Home with no question on the way.
  await ask({ delay: HELD });
  await go('HowItWorks');
  await sandbox.sendLate();
  await screen.findByText('Recibimos tu solicitud');
  await goBack();
  await goBack();
  expect(here()).toBe('Home');
});

test('a request to join the programme waits on its page until it is sent', async () => {
  await enter('reseller-eligible');
  await dispatch(userDetails());
  await go('ResellerReceiverRequestFormScreen');
  await type('Cantidad de prendas', '60');
  // Going back asks nothing here, and the amount is not typed again on the second visit: the form
  // is sent with what waited on the page.
  await goBack();
  await go('ResellerReceiverRequestFormScreen');
  await sandbox.answerOnce('*/resellers/creates', { method: 'POST', delay: HELD });
  await press('APLICAR PARA REVENDEDOR');
  await press('Continuar');
  await go('HowItWorks');
  await sandbox.sendLate();
  // The answer came while the form was covered; the message is read after the return to it.
  await goBack();
  await screen.findByText('Tu solicitud fue enviada!');
  await press('OK');
  expect(here()).toBe('Home');
});

test('two pages with unsent work: each asks for itself, and the lower one shows itself first', async () => {
  await describe();
  await go('ShippingMethods', {});
  await screen.findByLabelText('Calle');
  await type('Calle', 'Mitre');
  // ShippingMethods lies above SetPrice, and both hold unsent work. Agreeing to leave the upper
  // one closes it and shows the lower one, which then asks its own question. Staying there cancels
  // the whole move.
  await go('Notificaciones');
  await press('Salir');
  expect(here()).toBe('SetPrice');
  await press('SEGUIR PUBLICANDO');
  expect(here()).toBe('SetPrice');
  // Only SetPrice is left by now, so one answer is enough to reach the tab.
  await go('Notificaciones');
  await press('Salir');
  expect(here()).toBe('Notificaciones');
});

test('a guest is asked before her registration closes, but only if she has typed something', async () => {
  const follow = (link: string) => act(async () => createLinkRouter(store).navigate(link));
  const begin = async () => {
    await follow('/signup');
    await press('Registrate');
    await press('con Mail');
  };
  // Nothing has been typed, so the link opens its page at once.
  await begin();
  await follow('/live');
  expect(here()).toBe('OnLiveScreen');

  await begin();
  await type(/^Nombre/, 'Ana');
  await goBack();
  await press('SEGUIR ACÁ');
  // Each of these links would close the form, so each asks anew, and the name must outlast all
  // three refusals.
  for (const link of ['/mis-ventas', '/login', '/live']) {
    await follow(link);
    await press('SEGUIR ACÁ');
  }
  expect(screen.getByLabelText(/^Nombre/).props.value).toBe('Ana');
  // When she agrees, the link is followed. As a guest she can't see the sales, so she ends at
  // LoginOrRegister.
  await follow('/mis-ventas');
  await press('Salir');
  expect(here()).toBe('LoginOrRegister');
});

/** Sends the product. `sandbox.sendLate` ends the upload, with this answer. */
async function publish(answer: object = { status: 500 }) {
  // `answer` is spread last and can replace the method or the delay as well. It must be registered
  // before PUBLICAR is pressed, or the upload would get the usual answer.
  await sandbox.answerOnce('/products', { method: 'POST', delay: HELD, ...answer });
  await go('ReviewAndPublish');
  await press('PUBLICAR');
}

test('if an upload fails after the seller has left the page, a dialog leads back to the product', async () => {
  await describe();
  await publish();
  await go('Home');
  expect(here()).toBe('Home');
  await sandbox.sendLate();
  await screen.findByText(/no se publicó$/);
  await press('VER MI PRODUCTO');
  await arrivesAt('ReviewAndPublish');
  // `getByText` throws when nothing matches, so this line is a check in itself.
  screen.getByText('$9.000');
  // The steps were closed on the way to Home, so the price page behind the review has to be built
  // again from the failed product.
  await goBack();
  expect(screen.getByLabelText('Precio original').props.value).toBe('9.000');
  await go('BrandSelection');
  await screen.findByRole('button', { name: '-Otra-' });
});

test('a product whose upload failed waits behind "Vender" with all changes, until the seller drops it', async () => {
  await describe();
  await publish();
  await go('Home');
  await sandbox.sendLate();
  await screen.findByText(/no se publicó$/);
  // Declining keeps the product. "Vender" therefore opens its review instead of the first step of
  // a new one.
  await press('Ahora no');
  await press('Vender');
  expect(here()).toBe('ReviewAndPublish');
  await goBack();
  // Changes the failed product after it has been reopened. No question is answered on the way to
  // Home, and the review shows $8.000 afterwards.
  await type('Precio original', '8000');
  await go('Home');
  await press('Vender');
  expect(here()).toBe('ReviewAndPublish');
  screen.getByText('$8.000');
  // Starts an empty product but does not drop the failed one, which is still behind "Vender" on
  // the next visit.
  await press('Publicar otro producto');
  expect(here()).toBe('ImageSelection');
  await go('Home');

  await press('Vender');
  // Dropping takes a confirmation. The first round declines it and the product stays; the second
  // confirms, and from then on "Vender" begins at ImageSelection.
  await press('Descartar este');
  await press('NO, LO QUIERO PUBLICAR');
  await press('Descartar este');
  await press('Descartar');
  await arrivesAt('ImageSelection');
  await go('Home');
  await press('Vender');
  expect(here()).toBe('ImageSelection');
});

test('an upload that fails while she publishes the next product is not lost, and comes after that one', async () => {
  await describe();
  await publish();
  await go('Home');
  await press('Vender');
  expect(here()).toBe('ImageSelection');
  // A second draft is begun while the first upload is still held. Its prices differ from the
  // $9.000 of the first, so the review shows which of the two is open.
  await act(() => fillDraft(store));
  await dispatch(setPrices('5000', '4000'));
  await go('ImageEdition');
  await go('ReviewAndPublish');
  await sandbox.sendLate();
  await screen.findByText(/^Cuando termines este producto/);
  // While she reads that, the next one fails too.
  await sandbox.answerOnce('/products', { method: 'POST', status: 500 });
  // Started through the store, because the first message is still open over the page. Each OK that
  // follows closes one message.
  await dispatch(upload());
  await press('OK');
  await screen.findByText(/^No se pudo cargar tu producto/);
  await press('OK');
  // The forced answers are used up, so the second product goes through. Continuing then brings up
  // the first one, at $9.000, and only after that one is published does a new product begin.
  await press('PUBLICAR');
  await arrivesAt('Finalize');
  await press('SEGUIR PUBLICANDO');
  expect(here()).toBe('ReviewAndPublish');
  screen.getByText('$9.000');
  await press('PUBLICAR');
  await arrivesAt('Finalize');
  await press('SEGUIR PUBLICANDO');
  expect(here()).toBe('ImageSelection');
  await act(() => fillDraft(store));
  expect(screen.queryByText(/^Recibimos/)).toBeNull();
});

test('two uploads that fail at the same time are both told, and each button opens its own product', async () => {
  await describe();
  for (const price of ['3000', '4000']) {
    await go('ImageEdition');
    // The products share one price and differ in the other, 3000 and then 4000, by which the
    // reviews are told apart.
    await dispatch(setPrices('9000', price));
    await publish();
    await go('Home');
    // Both uploads are under way by now, and a third draft would put unsent work in the way of the
    // dialogs.
    if (price === '4000') break;
    await go('Sell');
    await act(() => fillDraft(store));
  }
  // Lets both held answers go. The wait that follows makes sure that both have failed before the
  // first dialog is answered.
  await sandbox.sendLate(2);
  await waitFor(() =>
    expect(store.getState().sell.uploads).toMatchObject([{ state: 'failed' }, { state: 'failed' }]),
  );
  // This declines the product of 3000. The next dialog must open the one of 4000 and not the first
  // in the list; once it is published, the declined one follows.
  await press('Ahora no');
  await press('VER MI PRODUCTO');
  await arrivesAt('ReviewAndPublish');
  screen.getByText('$4.000');
  await press('PUBLICAR');
  await arrivesAt('Finalize');
  await press('SEGUIR PUBLICANDO');
  screen.getByText('$3.000');
});

/**
 * Brings the next product up to its review while the upload of the first is still held.
 */
async function reviewNext() {
  await go('Home');
  await go('Sell');
  await act(() => fillDraft(store));
  await go('ImageEdition');
  await go('ReviewAndPublish');
}
test.each([
  ['an earlier step', () => goBack(), 'ImageSelection'],
  ['the home page', () => go('Home'), 'Home'],
  ['the review of the next one', reviewNext, 'ReviewAndPublish'],
])('a seller who is on %s when her product is published reads that it is', async (_, leave, page) => {
  await describe();
  // An object is passed, so the default of 500 does not apply, and no status is forced. The upload
  // is merely held and then succeeds.
  await publish({ status: undefined });
  await leave();
  await sandbox.sendLate();
  await screen.findByText('Recibimos tu producto!');
  screen.getByText(/^Vas a ver "Saco/);
  // The message may not move her: after OK she is still on the page she had chosen, and it does
  // not come back.
  await press('OK');
  expect(here()).toBe(page);
  expect(screen.queryByText('Recibimos tu producto!')).toBeNull();
});

test('"Mis Productos" opens over the steps, and its button leads back to the open one', async () => {
  // Both requests answer with an empty list, so the page shows the button that invites her to
  // publish. `answer` stays in force, so a second load gets the same.
  for (const path of ['/products/*/user?*', '/products/*/user/totals'])
    await sandbox.answer(path, { body: [] });
  await describe();
  await act(async () => createLinkRouter(store).navigate('/mis-ventas/mis-productos'));
  await arrivesAt('MyProducts');
  await pressOn(await screen.findByRole('button', { name: 'PUBLICÁ TUS PRODUCTOS' }));
  expect(here()).toBe('SetPrice');
});
