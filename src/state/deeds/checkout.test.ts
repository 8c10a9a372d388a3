/*
 * Checks what happens to changes in the checkout and the cart: a table of single deeds goes to
 * testDeeds, and one race between two accounts is played out by hand. An entry names an account,
 * the method and path of the call, and a prepare step that reads the ids it needs through the
 * services. Prepare returns a function, and the change itself is sent only when that function
 * runs, which keeps the setup reads apart from the call under test. The table and the last test
 * work on the same store and sandbox.
 */
import { bodyOf } from '~/testing/answers';
import { testDeeds } from '~/testing/deeds';
import { unpaidPurchase } from '~/testing/orders';
import { HELD } from '~/testing/sandbox';
import { withServer } from '~/testing/server';
import { uploadReceipt } from '../checkout/paymentCreators';
import { checkoutService } from '../checkout/service';
import { addShippingAddress, deleteShippingAddress, saveShippingStore } from '../checkout/shippingCreators';
import { DROPPED, isUnsure } from '../core/ask';
import { deleteCard } from '../financial/cards';
import { financialService } from '../financial/service';
import { shippingGeoService } from '../shipping/service';
import { addProductCart, cleanShoppingCart, deleteProductCart } from '../users/cartCreators';
import { userService } from '../users/service';

const server = withServer();
const { enter, sandbox, store } = server;
const { dispatch } = store;

testDeeds(server, {
  'a home address is saved': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/shippings/addresses' },
    prepare: async () => {
      // The regions are asked for by province, so the second read has to wait for the first. An
      // empty list makes the preparation throw, before the deed starts.
      const [province] = await bodyOf(shippingGeoService.getStates());
      const [region] = await bodyOf(shippingGeoService.getRegions(province!.id));
      const address = { street: 'Honduras', number: '4762', postalCode: '1414', region: region!.id };
      const user = { alias: 'Casa', firstName: 'Ana', lastName: 'Paz' };
      return () => dispatch(addShippingAddress({ address, user }));
    },
  },
  'a branch is saved': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/shippings/stores' },
    prepare: async () => {
      const offices = await bodyOf(checkoutService.getPickup());
      // Here `store` is the id of a branch and hides the Redux store of the same name; dispatch
      // still works because it was taken out of that store above. Branches without can_receive are
      // passed over.
      const { id: store } = offices.find((office) => office.can_receive)!;
      return () => dispatch(saveShippingStore({ store, firstName: 'Ana', lastName: 'Paz', personId: '1' }));
    },
  },
  'a home address is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '*/shippings/*' },
    prepare: async () => {
      const [home] = await bodyOf(checkoutService.getShippingMethods());
      return () => dispatch(deleteShippingAddress(home!.id));
    },
  },
  'something goes into the cart': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/carts' },
    prepare: async () => {
      const [product] = (await bodyOf(userService.getProductsOfUser('?pageSize=1'))).items;
      return () => dispatch(addProductCart(product!.id));
    },
  },
  'something leaves the cart': {
    as: 'buyer',
    call: { method: 'DELETE', path: '*/cart' },
    prepare: async () => {
      const [product] = await bodyOf(userService.getUserCart());
      return () => dispatch(deleteProductCart(product!.id));
    },
  },
  'a closet leaves the cart': {
    as: 'buyer',
    call: { method: 'PUT', path: '*/cart/all' },
    prepare: async () => {
      const [product] = await bodyOf(userService.getUserCart());
      // The cart is emptied by seller, so the id comes from the owner of the first product and not
      // from the product itself.
      return () => dispatch(cleanShoppingCart({ toFavorites: false, seller: product!.user.id }));
    },
  },
  'a saved card is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '/users/*/financial/cards' },
    prepare: async () => {
      const [card] = await bodyOf(financialService.getCards());
      // deleteCard is called directly and not dispatched, unlike the other deeds of this table.
      return () => deleteCard(card!.id);
    },
  },
  'the receipt of a transfer': {
    as: 'unpaid',
    call: { method: 'POST', path: '/orders/*/groups/receipts' },
    prepare: async () => {
      const { id } = await unpaidPurchase(
        ({ financial_record_in: payment }) => payment?.status !== 'STATUS_PROCESSING',
      );
      // The data URI carries the content itself, so no file has to exist on disk. %25 stands for a
      // percent sign, which gives the usual start of a PDF, %PDF-1.4.
      const file = { name: 'pago.pdf', type: 'application/pdf', uri: 'data:application/pdf,%25PDF-1.4' };
      return () => dispatch(uploadReceipt(id, 'pdf', file, '20-12345678-9'));
    },
  },
});

test('if another user signs in while the app looks for an earlier try, nothing is sent for her', async () => {
  await enter('newcomer');
  const [product] = (await bodyOf(userService.getProductsOfUser('?pageSize=1'))).items;
  const add = () => dispatch(addProductCart(product!.id));
  await sandbox.answer('*/carts', { method: 'POST', status: 'cut' });
  await sandbox.answerOnce('*/cart', { method: 'GET', status: 'cut' });
  // With the POST cut and the one look at the cart cut as well, the app can't tell whether the
  // product was added.
  expect(isUnsure(await add())).toBe(true);
  await sandbox.answer('*/cart', { method: 'GET', delay: HELD });
  // Not awaited on purpose: this try must still be waiting for the held cart when the other
  // account signs in.
  const again = add();
  await enter('buyer');
  await sandbox.sendLate();
  expect(await again).toBe(DROPPED);
  // The one request is the POST of the first try; the second try ended before it sent its own.
  expect(await sandbox.requests('/carts')).toHaveLength(1);
});
