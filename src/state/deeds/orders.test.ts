/*
 * Runs the changes that buyers and sellers make to an order through testDeeds: cancelling, labels,
 * exchanges, reviews, messages and selling on. The prepare steps differ mainly in how they pick an
 * order, since a deed is possible only in a certain state of it; the helpers from the testing
 * folder take a status, a carrier or a condition for that. The returned function then sends the
 * change for that order. Some entries share a path, and what tells them apart is the account, the
 * order or the creator.
 */
import { exchangeSteps } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import { testDeeds } from '~/testing/deeds';
import {
  bought,
  branchFor,
  orderToCancel,
  orderToExchange,
  reviewedSale,
  saleToShip,
  unpaidPurchase,
} from '~/testing/orders';
import { withServer } from '~/testing/server';
import { sendPendingReview } from '../auth/accountCreators';
import { getChat, writeInChat } from '../order/chat';
import { sellOn, sendAnswer, sendReview } from '../order/creators';
import { cancelChange, requestChange } from '../order/exchangeCreators';
import { cancelOrder, cancelOrderAsBuyer, cancelOrderGroupAsBuyer } from '../order/listCreators';
import { handInAt, makeLabel } from '../order/parcels';

const server = withServer();
const { dispatch } = server.store;

testDeeds(server, {
  'a seller cancels': {
    as: 'sales',
    call: { method: 'DELETE', path: '/orders/*/seller' },
    prepare: async () => {
      // Any sale that waits to be shipped will do here, so no carrier is named; the label entries
      // below ask for one.
      const { id } = await saleToShip();
      return () => dispatch(cancelOrder(id));
    },
  },
  'a buyer cancels what she paid': {
    as: 'purchases',
    call: { method: 'DELETE', path: '/orders/*' },
    prepare: async () => {
      const { id } = await orderToCancel();
      return () => dispatch(cancelOrderAsBuyer(id));
    },
  },
  'a buyer cancels an unpaid purchase': {
    as: 'unpaid',
    call: { method: 'DELETE', path: '/orders/*/groups' },
    prepare: async () => {
      // No condition is given, so the state of the payment does not matter for cancelling.
      const { id } = await unpaidPurchase();
      return () => dispatch(cancelOrderGroupAsBuyer(id));
    },
  },
  'a label of Correo Argentino': {
    as: 'sales',
    call: { method: 'POST', path: '/shipping/orders/*/shippings' },
    prepare: async () => {
      // makeLabel needs only the order, whereas the labels for a branch below also need the
      // branch.
      const { id } = await saleToShip('Correo Argentino');
      return () => dispatch(makeLabel(id));
    },
  },
  'a label for a branch': {
    as: 'sales',
    call: { method: 'POST', path: '/shipping/orders/*/shippings' },
    prepare: async () => {
      const order = await saleToShip('Oca');
      // The branch is looked up for this very order, so the order has to be found first.
      const branch = await branchFor(order);
      // The last argument of handInAt decides which request goes out: 'sale' makes a label with
      // POST, 'move' changes one with PATCH, and 'return' goes to the changes of the order.
      return () => dispatch(handInAt(order.id, branch, 'sale'));
    },
  },
  'a label for another branch': {
    as: 'sales',
    call: { method: 'PATCH', path: '/shipping/orders/*/shipping' },
    prepare: async () => {
      // The second argument asks for another kind of sale than the entry above, to suit a PATCH of
      // the order's shipping instead of a POST.
      const order = await saleToShip('Oca', true);
      const branch = await branchFor(order);
      return () => dispatch(handInAt(order.id, branch, 'move'));
    },
  },
  'the label for the return of an exchange': {
    as: 'exchanges',
    call: { method: 'POST', path: '/orders/*/changes' },
    prepare: async () => {
      // Orders that are picked up at an office are left out, since this return gets a label for a
      // branch. The next entry wants just the opposite and passes isOfficePickup itself.
      const order = await orderToExchange((one) => !isOfficePickup(one));
      const branch = await branchFor(order);
      return () => dispatch(handInAt(order.id, branch, 'return'));
    },
  },
  'an exchange': {
    as: 'exchanges',
    call: { method: 'POST', path: '/orders/*/refunds' },
    prepare: async () => {
      const { id, products } = await orderToExchange(isOfficePickup);
      // An exchange is requested per product, each with its own motive; one product is enough
      // here.
      return () => dispatch(requestChange(id, [{ id: products[0]!.id, motive: 'SIZE' }]));
    },
  },
  'an exchange is withdrawn': {
    as: 'exchanges',
    call: { method: 'DELETE', path: '/orders/*/change' },
    prepare: async () => {
      // The status alone is not enough: exchangeSteps must also say that the request can still be
      // withdrawn.
      const { id } = await bought('STATUS_CHANGE_REQUESTED', (one) => exchangeSteps(one).canWithdraw);
      return () => dispatch(cancelChange(id));
    },
  },
  'a review': {
    as: 'purchases',
    call: { method: 'POST', path: '/orders/*/reviews' },
    prepare: async () => {
      // An order takes part only while it has no review, so the account needs a delivered purchase
      // that nobody has reviewed yet.
      const { id } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
      return () => dispatch(sendReview(id, { review: 'Divino', stars: 5 }));
    },
  },
  'a review from the home page': {
    as: 'carriers-one',
    call: { method: 'POST', path: '/orders/*/reviews' },
    prepare: async () => {
      const { id } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
      // The path is the same as for the review above, but another creator sends it, and the order
      // comes from another account.
      return () => dispatch(sendPendingReview(id, { review: 'Divino', stars: 5 }));
    },
  },
  'the answer to a review': {
    as: 'sales',
    call: { method: 'POST', path: '/orders/*/reviews/*/answers' },
    prepare: async () => {
      // The answer is addressed by two ids, that of the order and that of its review, so the sale
      // must have a review already.
      const { id, review } = await reviewedSale();
      return () => dispatch(sendAnswer(id, review!.id, 'Gracias!'));
    },
  },
  'a message about an order': {
    as: 'sales',
    call: { method: 'POST', path: '/orders/*/comments' },
    prepare: async () => {
      const { id } = await saleToShip();
      // writeInChat is given the messages known so far, so they are read before the deed. It is
      // called directly, without dispatch.
      const messages = (await getChat(id)).body!;
      return () => writeInChat(id, 'Hoy lo despacho', messages);
    },
    repeats: true,
  },
  'a bought garment is put on sale': {
    as: 'purchases',
    call: { method: 'POST', path: '/purchaseds/*/products/republishes' },
    prepare: async () => {
      const { id, products } = await bought(
        'STATUS_COMPLETED_DELIVERED',
        ({ products: [item] }) => !item!.republished_as && !item!.change_requested && item!.picking,
      );
      return () => dispatch(sellOn(id, products[0]!.id));
    },
  },
});
