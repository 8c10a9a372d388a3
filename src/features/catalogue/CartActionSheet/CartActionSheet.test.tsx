/*
 * Tests the sheet in the running app, with a sandbox that answers the requests. `add` signs in and
 * puts a product into the cart through the store, and `open` then shows the sheet. `trash` reads
 * the rows from the labels of their buttons, so the tests can compare the order before and after a
 * press, while `isOpen` reads the flag in the store.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ProductRecord } from '~/base/records/product';
import { openCartActionSheet } from '~/state/checkout/purchaseCreators';
import { addProductCart, getUserCart } from '~/state/users/cartCreators';
import { userService } from '~/state/users/service';
import { bodyOf } from '~/testing/answers';
import { arrivesAt, dispatch, goTo, press, withScreen } from '~/testing/app';
import { signIn } from '~/testing/signIn';

// Starts without the home page, because that one would load the cart.
const { sandbox, store, open: openPage } = withScreen('ProtectedPurchase');
beforeEach(() => openPage());

const isOpen = () => store.getState().checkout.cartActionSheetOpen;
/**
 * Gives the titles in the order of the rows: the label `Eliminar Saco` becomes `Saco`. It returns
 * an empty array when there are no rows, so `waitFor` can call it again and again.
 */
const trash = () =>
  screen
    .queryAllByRole('button', { name: /^Eliminar / })
    .map(({ props }) => (props.accessibilityLabel as string).replace('Eliminar ', ''));

/** Adds a product to the cart, as the page of the product does, and returns it. */
async function add(account: string): Promise<ProductRecord> {
  await act(async () => void (await signIn(store, sandbox, account)));
  // Has to come before the choice below, which reads the cart from the store to leave out what is
  // already in it.
  await dispatch(getUserCart());
  const { items } = await bodyOf(userService.getProductsOfUser('?pageSize=40'));
  const inCart = store.getState().user.cart.map(({ id }) => id);
  // The account needs at least one live product outside its cart among the 40 requested, otherwise
  // `product` is undefined.
  const product = items.find(({ id, status }) => status === 'STATUS_LIVE' && !inCart.includes(id))!;
  await dispatch(addProductCart(product.id));
  return product;
}
const open = () => dispatch(openCartActionSheet());

test('the sheet shows the new product first, then the rest of the cart, and its buttons navigate', async () => {
  const { id, title } = await add('buyer');
  await goTo('ProductDetailScreen', { productId: id });
  await open();
  // Opening the sheet requests the cart, so the new product may not be in its row at once.
  await waitFor(() => expect(trash()[0]).toBe(title));
  const before = trash();
  expect(before).toHaveLength(6);

  // Only the next removal fails. The rows must then stay as they were, and the second press on the
  // same button gets the usual answer and leaves five of the six.
  await sandbox.answerOnce('/users/*/shoppings/*/cart', { status: 404 });
  await press(`Eliminar ${before[1]}`);
  await screen.findByText('Ups!');
  await press('OK');
  expect(trash()).toEqual(before);
  await press(`Eliminar ${before[1]}`);
  await waitFor(() => expect(trash()).toEqual(before.toSpliced(1, 1)));

  await press('SEGUIR COMPRANDO');
  await arrivesAt('ProtectedPurchase');
  // This time there is no page to go back to, so the button only closes the sheet.
  await open();
  await press('SEGUIR COMPRANDO');
  expect(isOpen()).toBe(false);
  await arrivesAt('ProtectedPurchase');

  await open();
  await press('IR AL CARRITO');
  await arrivesAt('CheckoutDetail');
  expect(isOpen()).toBe(false);
});

test('the sheet closes when its last product is removed, but not while the cart is still loading', async () => {
  const { title } = await add('newcomer');
  // Adding a product doesn't put it into the cart of the store. The sheet therefore opens over an
  // empty cart, and must wait for the answer before it takes the cart to be empty.
  expect(store.getState().user.cart).toEqual([]);
  await open();
  await waitFor(() => expect(trash()).toEqual([title]));
  expect(isOpen()).toBe(true);
  await press(`Eliminar ${title}`);
  await waitFor(() => expect(isOpen()).toBe(false));
  await waitFor(() => expect(screen.queryByText(/^Se agregó/)).toBeNull());
});
