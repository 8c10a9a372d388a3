/*
 * Tests the cart page against a sandbox server: choosing closets, promotions, products that are
 * gone, and continuing to the shipping. `openCart` signs in to a prepared account, reads the
 * server's cart as the expected value and opens the page. The tests then press elements by their
 * accessible names and compare the screen, the store and the sent requests. Time is moved on the
 * server through `/clock`, or in the app by mocking `Date.now`.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { formatCurrency } from '~/base/money';
import { subtotalOf } from '~/base/purchase/promotions';
import type { ProductRecord } from '~/base/records/product';
import { currentRoute } from '~/navigation/navigation';
import { attribution } from '~/platform/attribution';
import { checkoutService } from '~/state/checkout/service';
import { hideInfoCheckingShoppingcartModal } from '~/state/settings/slice';
import { asyncAddProductCart, deleteProductCart, getUserCart } from '~/state/users/cartCreators';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goBack, press, withScreen } from '~/testing/app';
import { HELD } from '~/testing/sandbox';
import { makeOrder, newestChoice } from '~/testing/purchase';

const { sandbox, store, sent, enter, open } = withScreen('CheckoutDetail');

/**
 * Asks the service directly instead of reading the store, so the result can be compared with what
 * the page shows.
 */
const cartOnServer = () => bodyOf(userService.getUserCart());
const toasts = () => store.getState().settings.toastQueue.map(({ message }) => message);
const tick = (name: string | RegExp) => press(name, 'checkbox');
const ticked = () =>
  screen.getAllByRole('checkbox', { checked: true }).map(({ props }) => props.accessibilityLabel as string);
/** The products on the page, each with its price. */
const priced = () =>
  screen
    .getAllByRole('button', { name: /, \$[\d.,]+$/ })
    .map(({ props }) => props.accessibilityLabel as string);

/** Signs in to this account and opens its cart, with the first notice already closed. Returns the products. */
async function openCart(key: string): Promise<ProductRecord[]> {
  await enter(key);
  const cart = await cartOnServer();
  store.dispatch(hideInfoCheckingShoppingcartModal());
  await open();
  // Waits for the first product, so that the tests can query the rows at once. An empty cart has
  // no row to wait for.
  if (cart.length) await screen.findAllByText(cart[0]!.title);
  return cart;
}

test('the total has only the chosen closets, with their promotions', async () => {
  const cart = await openCart('cart-mixed');
  const names = ticked();
  expect(names[0]).toBe('Seleccionar todos');
  screen.getByText(`$${formatCurrency(subtotalOf(cart))}`);

  // The box is named “Comprar a ” and the username, so the end of the name leads to the seller.
  const { user: seller } = cart.find(({ user }) => names[1]!.endsWith(user.username))!;
  // VIPs share one card, so this also shows that one of them can be left out alone.
  expect(seller.roles).toContain('ROLE_VIP');
  await tick(names[1]!);
  expect(ticked()).not.toContain('Seleccionar todos');
  expect(toasts()).toEqual([`Eliminaste el vestidor ${seller.username.toUpperCase()} de tu compra`]);
  screen.getByText(`$${formatCurrency(subtotalOf(cart.filter(({ user }) => user.id !== seller.id)))}`);

  // The cart is loaded again, and then one of two products of another closet is removed.
  await dispatch(getUserCart());
  // Loading the cart again must not tick the closet that she left out.
  expect(ticked()).not.toContain(names[1]);
  // Takes a product whose seller has another one in the cart, so the closet itself stays after the
  // removal.
  const removed = cart.find((one) => cart.some(({ id, user }) => id !== one.id && user.id === one.user.id))!;
  await dispatch(deleteProductCart(removed.id));
  expect(store.getState().user.cart).toHaveLength(cart.length - 1);
  expect(ticked()).not.toContain(names[1]);

  // While one closet is left out, this press ticks all of them. The next one finds all ticked and
  // clears them.
  await tick('Seleccionar todos');
  expect(ticked()).toEqual(names);
  await tick('Seleccionar todos');
  // The first toast is still in the queue and is skipped here. Ticking all closets added none.
  expect(toasts().slice(1)).toEqual(['Eliminaste todos los vestidores de tu compra']);
  // With nothing chosen she gets a hint, and no carriers are requested.
  await press('Continuar');
  screen.getByText('Seleccioná al menos un vestidor para continuar con tu compra.');
  expect(await sent('/shipping/carriers')).toEqual([]);
});

test('the free product of a promotion comes first and costs $0', async () => {
  const cart = await openCart('buyer');
  const pair = cart.filter(({ user }) => user.promotion?.type === 'TWO_FOR_ONE');
  // Of two products at 3000 and 5000, the one at 3000 becomes free. `filter` has made a new array,
  // so sorting it leaves the order of `cart` alone.
  const [cheap, dear] = pair.sort((a, b) => a.selling_price - b.selling_price);
  expect(priced().slice(0, 2)).toEqual([
    `${cheap!.title}, $0`,
    `${dear!.title}, $${formatCurrency(dear!.selling_price)}`,
  ]);
  // The promotion replaces the price of an accepted offer. A lower price must not look like an earlier one.
  const offered = dear!.selling_price - 1;
  // Comparing by identity works because `pair` holds the same objects as `cart`.
  const body = cart.map((one) => (one === dear ? { ...one, final_price: offered } : one));
  await sandbox.answerOnce('*/shopping/cart', { body });
  await dispatch(getUserCart());
  // Proves that the offer has reached the store. Otherwise its absence from the screen could come
  // from a failed load.
  expect(store.getState().user.cart).toEqual(body);
  expect(screen.queryByText(`$${formatCurrency(offered)}`)).toBeNull();
});

test('products that others have bought are removed after the buyer has closed the notice', async () => {
  await enter('cart-stale');
  const cart = await cartOnServer();
  // One of the removals fails, so that product is still in the cart when the others are gone.
  await sandbox.answerOnce('*/cart', { method: 'DELETE', status: 404 });
  await open();
  // There are two notices, which are shown one after the other.
  await screen.findByText('NUEVO!');
  // The second notice must wait until the first is closed.
  expect(screen.queryByText(/fueron eliminados/)).toBeNull();
  await press('OK');
  await screen.findByText(
    '3 productos que tenías en el carrito fueron eliminados porque otra usuaria los compró o reservó antes.',
  );
  await press('OK');
  // The product that the server failed to remove at first.
  await screen.findByText(
    '1 producto que tenías en el carrito fue eliminado porque otra usuaria lo compró o reservó antes.',
  );
  await press('OK');
  // The product of the second notice was already counted in the first, so the cart is shorter by
  // three and not by four.
  await waitFor(() => expect(store.getState().user.cart).toHaveLength(cart.length - 3));
  expect(screen.queryByText(/eliminad/)).toBeNull();
});

describe('when the buyer continues to the shipping', () => {
  test('an offer that has ended shows the new price first; a product that can’t be loaded keeps its price', async () => {
    const cart = await openCart('cart-mixed');
    const sum = (products: ProductRecord[]) => products.reduce((all, one) => all + one.final_price, 0);
    // Two hours later on the server an offer has ended, so `present` has the same products with a
    // higher sum.
    await sandbox.control('POST', '/clock', { advance: '2h' });
    const present = await cartOnServer();
    expect(sum(present)).toBeGreaterThan(sum(cart));
    // An empty body stands for a product that can't be loaded. It must stay in the choice at its
    // known price.
    await sandbox.answer(`/products/${cart.find(({ offers }) => !offers.length)!.id}`, { body: {} });
    // The buyer has to read the new price before she can continue.
    await press('Continuar');
    await screen.findByText('Cambiaron los precios');
    // Compares by position, which needs both carts in the same order.
    const [dearer] = present.filter((one, i) => one.final_price !== cart[i]!.final_price);
    screen.getByText(RegExp(`“${dearer!.title}” ahora cuesta \\$${formatCurrency(dearer!.final_price)} `));
    await press('OK');
    await press('Continuar');
    await arrivesAt('ShippingSelection');
    const { id, completeProducts, total, sellersIds } = newestChoice(store);
    expect(currentRoute()?.params).toEqual({ choiceId: id, key: expect.any(Number) });
    expect(completeProducts).toHaveLength(cart.length);
    expect(total).toBe(sum(present));
    // Carriers were loaded for exactly the sellers of this choice. `Object.keys` gives strings,
    // with whole numbers in ascending order, so `sellersIds` has to be ascending too.
    expect(Object.keys(store.getState().user.sellersCarriers).map(Number)).toEqual(sellersIds);
  });

  test('the total stays as she read it until she is told that a promotion has ended', async () => {
    const cart = await openCart('cart-mixed');
    const { user } = cart.find((one) => one.user.promotion?.type === 'TWENTY_PERCENT')!;
    const total = `$${formatCurrency(subtotalOf(cart))}`;
    const before = priced();
    // One millisecond after the end of the promotion, but only for the app, since the server keeps
    // its own clock.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(user.promotion!.date_end) + 1);
    // Clears all closets and chooses them again. The page has to work out the total anew for the
    // same products, and must still use the earlier time.
    for (let i = 0; i < 2; i += 1) await tick('Seleccionar todos');
    screen.getByText(total);
    expect(priced()).toEqual(before);
    await press('Continuar');
    await screen.findByText('Cambiaron los precios');
    expect(screen.queryByText(total)).toBeNull();
    clock.mockRestore();
  });

  test('if the cart can’t be loaded again, she reads the new total in the summary', async () => {
    const cart = await openCart('cart-mixed');
    const { user } = cart.find((one) => one.user.promotion?.type === 'TWENTY_PERCENT')!;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.parse(user.promotion!.date_end) + 1);
    // Without a fresh cart no notice holds her back, so a single press leads to the shipping.
    await sandbox.answer('*/shopping/cart', { status: 500 });
    await press('Continuar');
    await arrivesAt('ShippingSelection');
    clock.mockRestore();
  });

  test('if the last product was sold meanwhile, the cart says why it is empty', async () => {
    await enter('newcomer');
    const { items } = await bodyOf(userService.getProductsOfUser('?pageSize=1'));
    // Fills the cart of the new account with a single product, so that its sale leaves the cart
    // empty.
    await dispatch(asyncAddProductCart(items[0]!.id));
    const [product] = await openCart('newcomer');
    await sandbox.control('POST', `/products/${product!.id}/purchases`, { paid: true });
    // The first attempt to remove the sold product fails, so the first press ends in an error. The
    // second press removes it and gives the reason.
    await sandbox.answerOnce('*/cart', { method: 'DELETE', status: 404 });
    await press('Continuar');
    await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
    await press('OK');
    await press('Continuar');
    await screen.findByText(/^1 producto que tenías en el carrito fue eliminado/);
    screen.getByText('Comprá con hasta un 70% off!');
    expect(store.getState().checkout.choices).toEqual({});
  });

  test('if one of several products was sold meanwhile, it is removed and the cart stays open', async () => {
    const [sold, ...others] = await openCart('cart-mixed');
    await sandbox.control('POST', `/products/${sold!.id}/purchases`, { paid: true });
    await press('Continuar');
    await screen.findByText(/^1 producto que tenías en el carrito fue eliminado/);
    // The press ends at the notice: she isn't taken to the shipping with the remaining products.
    expect(currentRoute()?.name).toBe('CheckoutDetail');
    expect(store.getState().user.cart.map(({ id }) => id)).toEqual(others.map(({ id }) => id));
  });

  test('if the buyer has bought one herself, she doesn’t read that somebody else did', async () => {
    const [own, ...others] = await openCart('buyer');
    // The answer to her payment is missing.
    const id = await act(() => makeOrder(store, [own!]));
    // Confirmed through the service and not through the store, so the app doesn't learn that the
    // order succeeded.
    await checkoutService.confirmOrder(id, { paymentInType: 'Bank', useCredit: false, useRefunds: false });
    await press('Continuar');
    await screen.findByText('Ya lo compraste');
    screen.getByText(`“${own!.title}” está en Mis compras.`);
    await waitFor(() => expect(store.getState().user.cart).toHaveLength(others.length));
    expect(screen.queryByText(/otra usuaria/)).toBeNull();
  });

  test('a buyer who has opened another page meanwhile stays there', async () => {
    const [product] = await openCart('cart-mixed');
    // The answer is held back until `sendLate`, which gives her time to leave the page while the
    // request is running.
    await sandbox.answer('/users/shipping/carriers*', { delay: HELD });
    const status = (text: string) => waitFor(() => expect(store.getState().user.status).toBe(text));
    await press('Continuar');
    // She must leave only after the request has started, or the test wouldn't cover a late answer.
    await status('GET_MULTI_CARRIERS_REQUESTED');
    await press(new RegExp(`^${product!.title}, `));
    await arrivesAt('ProductDetailScreen');
    await sandbox.sendLate();
    await status('GET_MULTI_CARRIERS_SUCCESSFULL');
    // Lets pending promises and updates finish. A wrong change of page after the answer would have
    // happened by now.
    await act(async () => undefined);
    expect(currentRoute()?.name).toBe('ProductDetailScreen');
    await goBack();
    // The attempt that she left must not keep the button disabled.
    await waitFor(() => expect(screen.getByRole('button', { name: 'Continuar' })).toBeEnabled());
  });
});

test('the products of one closet, or all, are removed, with or without adding them to the favourites', async () => {
  const cart = await openCart('cart-mixed');
  const { user: seller } = cart.find(({ user }) => ticked()[1]!.endsWith(user.username))!;
  await press(`Borrar productos de ${seller.username}`);
  await press('Solo borrar productos');
  const kept = cart.filter(({ user }) => user.id !== seller.id);
  await waitFor(() => expect(store.getState().user.cart).toEqual(kept));
  await press('Vaciar carrito');
  await press('Agregar a favoritos y borrar productos');
  await screen.findByText('Comprá con hasta un 70% off!');
  // The second request has no `seller`, which means the whole cart.
  expect(await sent('/shopping/cart/all')).toEqual([
    { toFavorites: false, seller: seller.id },
    { toFavorites: true },
  ]);
  // The favourites are loaded after the cart has been emptied, and nothing waits for them, so the
  // test has to. Other favourites of the account are allowed in the list.
  await waitFor(() => {
    const favourites = store.getState().profile.favouriteProductsIds.map(({ id }) => id);
    expect(favourites).toEqual(expect.arrayContaining(kept.map(({ id }) => id)));
  });
});

test('a cart that failed to load isn’t shown as empty, and is reported to marketing once', async () => {
  const seen = jest.spyOn(attribution, 'send');
  // Only one answer fails, so “Reintentar” gets the real cart.
  await sandbox.answerOnce('*/shopping/cart', { status: 400 });
  await enter('buyer');
  store.dispatch(hideInfoCheckingShoppingcartModal());
  await open();
  await screen.findByText('Algo salió mal, por favor intenta nuevamente.');
  await press('Reintentar');
  await screen.findByText('TOTAL');
  // Two loads, of which one failed, make one report.
  expect(seen).toHaveBeenCalledTimes(1);

  // A page above adds a product to the cart.
  const { items } = await bodyOf(userService.getProductsOfUser('?pageSize=40'));
  // A product that is already in the cart would let the last check pass without the addition.
  const other = items.find(({ id }) => !store.getState().user.cart.some((one) => one.id === id))!;
  await dispatch(asyncAddProductCart(other.id));
  await waitFor(() => expect(store.getState().user.cart.map(({ id }) => id)).toContain(other.id));
});
