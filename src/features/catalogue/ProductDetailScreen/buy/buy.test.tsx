/*
 * Tests the buying part of the product page within the running app: which buttons appear, and what
 * happens when a purchase, the cart or the waiting list meets a refusal, a late answer or a
 * product that has changed. The tests take their products from the sandbox, mostly through `open`,
 * and replace single answers with `rule`. Then they press buttons by their text and check the
 * route, the store and the requests sent. `answerAsUsual` comes before the steps that need normal
 * answers again.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { currentRoute } from '~/navigation/navigation';
import { closetCartActionSheet } from '~/state/checkout/purchaseCreators';
import { estimateShippingCost } from '~/state/product/creators';
import { getProductById } from '~/state/product/families';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, press, withApp } from '~/testing/app';
import { newestChoice } from '~/testing/purchase';
import { HELD } from '~/testing/sandbox';
import { accountOf, signIn } from '~/testing/signIn';
import { openProduct } from '~/navigation/openPage';

const { sandbox, store, sent } = withApp();

/**
 * Either value may be left out: `rule(path, undefined, HELD)` sets a delay but no status.
 */
const rule = (path: string, status?: number, delay?: number) => sandbox.answer(path, { status, delay });

/** Opens a product of this seller, and shows it as if the server had sent it with these changes. */
async function open(key: string, changes: Partial<ProductRecord> = {}) {
  // The key leads to an account, its username to the seller's id, and the id to the first product
  // on page 1 of her list. So the seller of each key used here needs at least one product.
  const { username } = await accountOf(sandbox, key);
  const { id: seller } = await bodyOf(userService.getUserId(username));
  const product = (await bodyOf(userService.getUserProducts(seller, 1)))[0]!;
  await act(async () => openProduct(product.id));
  await screen.findByText('Compra protegida');
  // The changes reach the store alone. The sandbox keeps the product as it was, so a request for
  // it brings back the unchanged one.
  show({ ...product, ...changes });
  // Without `changes`, so that a test can build further variants from it or return to it.
  return product;
}
const show = (payload: ProductRecord) =>
  act(() => {
    // The same action that ends a successful request, so the page updates without asking the
    // server.
    store.dispatch(getProductById.done({ payload }));
  });
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Polls, because `busy` can outlast the dialog or sheet that the test has just seen, for example
 * until the cart is loaded again.
 */
const isFree = (name: string) => waitFor(() => expect(button(name)).toBeEnabled());

/** Waits for the dialog about an error, and closes it. */
const isTold = async () => {
  // The anchors admit just the short titles. "Ups!\nHubo un error en la operación" from the
  // waiting list doesn't match.
  await screen.findByText(/^(Ups|Error)!$/);
  await press('OK');
};

const TALK = ['Ofertar', 'Comentar'];
const BUY = ['AGREGAR', 'COMPRAR YA'];
const WAIT = ['RESERVADO', 'AVISARME SI SE LIBERA'];
/**
 * Collects all matching texts on the page, so a button that should be hidden fails the table just
 * as a missing one does.
 */
const words = /^(Ofertar|Comentar|AGREGAR|COMPRAR YA|RESERVADO|AVISARME .*|VENDIDO|ELIMINADO|PAUSADO)$/;

test('what can be done with a product follows from its status, its seller and its price', async () => {
  const product = await open('promo-expired');
  // Keeps the seller's other fields, since `changes` replaces `user` as a whole.
  const by = (seller: Partial<ProductRecord['user']>) => ({ user: { ...product.user, ...seller } });
  const sanctioned = (type = 'TYPE_LOGIN', active = true) => by({ sanctions: [{ type, active }] });
  // The texts stand in the order of the screen, because `toEqual` compares arrays by position. A
  // sanction replaces the buttons of a live product with "PAUSADO", but for a reserved or sold one
  // it adds "PAUSADO" after what is shown anyway.
  const table: Record<string, [changes: object, shown: string[]]> = {
    live: [{}, [...TALK, ...BUY]],
    'price lowered for an offer': [{ final_price: product.selling_price - 1 }, ['Comentar', ...BUY]],
    'of a showroom': [by({ roles: ['ROLE_SHOWROOM'] }), ['Comentar', ...BUY]],
    reserved: [{ status: 'STATUS_RESERVED' }, WAIT],
    sold: [{ status: 'STATUS_FINISHED' }, ['VENDIDO']],
    deleted: [{ status: 'STATUS_DELETED' }, ['ELIMINADO']],
    'on vacation': [{ status: 'STATUS_VACATION' }, ['PAUSADO']],
    'of a status to come': [{ status: 'STATUS_NEW' }, ['PAUSADO']],
    'seller may not sign in': [sanctioned(), ['PAUSADO']],
    'seller may not sell': [sanctioned('TYPE_SELLING'), ['PAUSADO']],
    'sanction is over': [sanctioned('TYPE_SELLING', false), [...TALK, ...BUY]],
    'other sanction': [sanctioned('TYPE_COMMENTS'), [...TALK, ...BUY]],
    'reserved, sanctioned': [{ ...sanctioned(), status: 'STATUS_RESERVED' }, [...WAIT, 'PAUSADO']],
    'sold, sanctioned': [{ ...sanctioned(), status: 'STATUS_FINISHED' }, ['VENDIDO', 'PAUSADO']],
  };
  // One open page serves all the rows. Each starts from the unchanged `product`, so no case
  // carries over into the next.
  const shown = Object.entries(table).map(([name, [changes]]) => {
    show({ ...product, ...changes });
    return [name, screen.queryAllByText(words).map(({ props }) => props.children as string)];
  });
  // Compares the whole table at once, so that a failure names all the rows that differ and not
  // just the first.
  expect(Object.fromEntries(shown)).toEqual(
    Object.fromEntries(Object.entries(table).map(([name, [, expected]]) => [name, expected])),
  );
});

test('a guest has to sign in first, and the button of a product in her cart opens the cart', async () => {
  const product = await open('promo-2x1');
  for (const name of ['AGREGAR', 'COMPRAR YA', 'Comentar']) {
    await press(name);
    await arrivesAt('LoginOrRegister');
    // Going back without signing in has to lead to the product again, and must not carry out what
    // was pressed. The check of the requests below covers the second part.
    await goBack();
    await arrivesAt('ProductDetailScreen');
  }
  show({ ...product, status: 'STATUS_RESERVED' });
  await press('AVISARME SI SE LIBERA');
  await arrivesAt('LoginOrRegister');
  await goBack();
  expect([...(await sent('/carts')), ...(await sent('/checks')), ...(await sent('/waitings'))]).toEqual([]);

  await act(() => signIn(store, sandbox));
  // The first product of the cart is opened next, so the cart has to be loaded and filled.
  await waitFor(() => expect(store.getState().user.cart).not.toEqual([]));
  await act(async () => openProduct(store.getState().user.cart[0]!.id));
  await screen.findByText('EN TU CARRITO!');
  await press('EN TU CARRITO!');
  await arrivesAt('CheckoutDetail');
  // The press led to the checkout and didn't add the product a second time.
  expect(await sent('/carts')).toEqual([]);
});

test('a product is added to the cart, and the button is enabled again after any failure', async () => {
  await act(() => signIn(store, sandbox));
  const product = await open('carriers-one');
  // Makes the signed-in user the seller. Her own product keeps the cart button, but disabled, and
  // loses the other one.
  show({ ...product, user: { ...product.user, id: store.getState().auth.user! } });
  expect(button('AGREGAR')).toBeDisabled();
  expect(screen.queryByText('COMPRAR YA')).toBeNull();

  show(product);
  // The server refuses the request, or responds without having added the product.
  for (const status of [400, 200]) {
    await rule('*/carts', status);
    await press('AGREGAR');
    await isTold();
    await isFree('AGREGAR');
    await sandbox.answerAsUsual();
    // After the 200 the sheet is open, because the request counted as done and the missing product
    // was noticed only in the reloaded cart. `add` doesn't open a sheet that is open already, so
    // it is closed for the next step.
    await dispatch(closetCartActionSheet());
  }
  // Now adding works, but loading the cart again fails. The button has to become free all the
  // same: `showCart` waits until `loadingCart` ends, not until it succeeds.
  await rule('*/shopping/cart', 500);
  await press('AGREGAR');
  await screen.findByText(/Se agregó el producto/);
  await isFree('AGREGAR');
  await press('SEGUIR COMPRANDO');

  await sandbox.answerAsUsual();
  await open('carriers-one');
  await press('AGREGAR');
  await screen.findByText('EN TU CARRITO!');
  await press('SEGUIR COMPRANDO');

  // If the user has left the page meanwhile, the sheet doesn't open.
  const { id } = await open('premium');
  await rule('*/carts', undefined, HELD);
  await press('AGREGAR');
  await goBack();
  await sandbox.sendLate();
  // `add` runs on after the page is gone and loads the cart without the sheet.
  await waitFor(() => expect(store.getState().user.cart).toContainEqual(expect.objectContaining({ id })));
  expect(store.getState().checkout.cartActionSheetOpen).toBe(false);
});

test('one product can be bought without the cart, even if its carriers fail to load', async () => {
  await act(() => signIn(store, sandbox));
  const { id, user, selling_price } = await open('vip');
  // `begin` doesn't look at the result of this request, so the purchase gets to the next page in
  // spite of it.
  await rule('/users/shipping/carriers*', 500);
  // The price has changed since the page was opened, so a dialog tells the buyer first.
  const price = selling_price - 100;
  // Changes the price in the sandbox only. The page learns of it when the press loads the product
  // again.
  await sandbox.control('POST', `/products/${id}/prices`, { value: price });
  await press('COMPRAR YA');
  await screen.findByText(RegExp(`ahora cuesta \\$${formatCurrency(price)} `));
  await press('OK');
  expect(currentRoute()?.name).toBe('ProductDetailScreen');
  // The page has the new price by now, so this press finds no change and goes on.
  await press('COMPRAR YA');
  await arrivesAt('ShippingSelection');
  const choice = newestChoice(store);
  const userFromSinglePurchase = store.getState().auth.user;
  expect(currentRoute()?.params).toMatchObject({ choiceId: choice.id, userFromSinglePurchase });
  expect(choice).toMatchObject({
    productsBySellers: [{ sellerId: user.id, type: 'ROLE_VIP', products: [id], totalsBySeller: price }],
    sellersIds: [user.id],
    total: price,
    completeProducts: [{ id }],
  });
  // `begin` doesn't wait for this request, so it may come after the change of route.
  await waitFor(async () =>
    expect(await sent(`/analytics/products/${id}`)).toMatchObject([{ event: 'BUY_NOW' }]),
  );
});

test('no purchase begins if the seller has blocked the buyer, or if the buyer has left the page', async () => {
  await act(() => signIn(store, sandbox));
  await open('blocks-buyer');
  await press('COMPRAR YA');
  await screen.findByText(/La vendedora bloqueó a tu usuario/);
  await press('OK');
  await isFree('COMPRAR YA');
  await goBack();

  const { user } = await open('carriers-one');
  // Lets the two steps of `checkSeller` fail in turn: loading the seller, then asking whether she
  // has blocked the buyer. A failed check must not count as a passed one.
  for (const path of [`/users/${user.id}`, `/checks/${user.id}/block`]) {
    await rule(path, 500);
    await press('COMPRAR YA');
    await isTold();
    await sandbox.answerAsUsual();
  }
  await rule('/users/shipping/carriers*', undefined, HELD);
  await press('COMPRAR YA');
  expect(button('COMPRAR YA')).toBeBusy();
  // The carriers are asked for after the checks, so this request shows that `begin` is waiting. It
  // is the only one, because the attempts above never got that far.
  await waitFor(async () => expect(await sent('/users/shipping/carriers')).toHaveLength(1));
  await goBack();
  await sandbox.sendLate();
  // The late answer has arrived, so the lines below show that `begin` stopped, and not that it is
  // still waiting.
  await waitFor(() => expect(store.getState().user.sellersCarriers).not.toEqual({}));
  expect(currentRoute()?.name).toBe('Home');
  expect(store.getState().checkout.choices).toEqual({});
});

test('a promotion that ends while the page is open doesn’t raise the price unnoticed', async () => {
  await act(() => signIn(store, sandbox));
  const { id, user, selling_price } = await open('promo-20');
  // For a price of 1000, `reduced` is made from 800 and `full` from 1000.
  const [reduced, full] = [selling_price * 0.8, selling_price].map((price) => `$${formatCurrency(price)}`);
  expect(screen.getAllByText(reduced!)).toHaveLength(1);

  // One millisecond after the end of the promotion. Nothing tells the open page about it.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(user.promotion!.date_end) + 1);
  // A section that loads later doesn't change the price either.
  await dispatch(estimateShippingCost([id], '1425'));
  await press('COMPRAR YA');
  await screen.findByText('Cambió el precio');
  // Both prices begin with "$", which the backslash before each keeps from meaning the end of the
  // text.
  screen.getByText(RegExp(`ahora cuesta \\${full} \\(antes \\${reduced}\\)`));
  await press('OK');
  expect(screen.queryByText(reduced!)).toBeNull();
  // The estimate has to survive the new loading of the product. "Calculá costo de envío" wouldn't
  // match, because of its small "c".
  screen.getByText(/Costo de envío$/);
  await press('COMPRAR YA');
  await arrivesAt('ShippingSelection');
  clock.mockRestore();
});

test.each([
  ['sold', 'VENDIDO', (id: number) => sandbox.control('POST', `/products/${id}/purchases`, { paid: true })],
  ['deleted', 'ELIMINADO', (id: number) => rule(`/products/${id}`, 404)],
])('a product that was %s meanwhile can no longer be bought', async (_, shown, change) => {
  await act(() => signIn(store, sandbox));
  const { id } = await open('carriers-one');
  // Happens after the page is open, so the page still offers the product and the press has to find
  // out.
  await change(id);
  await press('COMPRAR YA');
  await screen.findByText('Este producto ya no está a la venta.');
  await press('OK');
  expect(button(shown)).toBeDisabled();
  expect(store.getState().checkout.choices).toEqual({});
});

test('a user can join the waiting list of a reserved product, and try again if that fails', async () => {
  await act(() => signIn(store, sandbox));
  const { id } = await open('carriers-one', { status: 'STATUS_RESERVED' });
  await rule(`/products/${id}/waitings`, 400);
  await press('AVISARME SI SE LIBERA');
  await screen.findByText('Ups!\nHubo un error en la operación');
  await press('OK');

  await sandbox.answerAsUsual();
  // A 204 has no content, so the new label below can't come from this answer.
  await rule(`/products/${id}/waitings`, 204);
  await press('AVISARME SI SE LIBERA');
  await screen.findByText('Listo!\nTe avisamos si vuelve a\nestar disponible');
  await press('OK');
  expect(button('TE AVISAMOS SI SE LIBERA')).toBeDisabled();
});
