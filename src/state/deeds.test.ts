/*
 * Checks for a table of requests that none is carried out twice when its response gets lost. Each
 * entry of `deeds` names an account, the request to count, and a `prepare` that finds a record and
 * resolves to the function that sends. The tests at the end enter the account, prepare, tell the
 * sandbox how to fail, and then call that function up to three times. They compare its outcomes
 * with the number of matching requests that the sandbox received. The last test checks that the
 * list in the store catches up after an unknown outcome.
 */
import { waitFor } from '@testing-library/react-native';
import { confirmOrder, uploadReceipt } from './checkout/paymentCreators';
import { checkoutService } from './checkout/service';
import { addShippingAddress, deleteShippingAddress, saveShippingStore } from './checkout/shippingCreators';
import { pinRequest, type PinValidationRequest } from '~/navigation/pinValidation';
import {
  editPaymentMethod,
  getProductsTotal,
  sendPendingReview,
  setDisabledUser,
  setHolidays,
  setPaymentMethod,
  setSellingAddress,
  userInfo,
} from './auth/accountCreators';
import { accountNow } from './auth/now';
import { cancelRegistration, phoneRegister, register, resetPassword, verifyPin } from './auth/signInCreators';
import type { Request } from './core/request';
import { deleteCard } from './financial/cards';
import { financialService } from './financial/service';
import { createWithdrawal } from './myAccount/creators';
import { exchangeSteps } from '~/base/orders/exchange';
import { isOfficePickup } from '~/base/orders/shipments';
import { getChat, writeInChat } from './order/chat';
import { republishProduct as sellOn, sendAnswer, sendReview } from './order/creators';
import { cancelChange, requestChange } from './order/exchangeCreators';
import { cancelOrder, cancelOrderAsBuyer, cancelOrderGroupAsBuyer } from './order/listCreators';
import { handInAt, makeLabel } from './order/parcels';
import { orderService } from './order/service';
import { bought, branchFor, saleToShip, sold } from '~/testing/orders';
import { shippingGeoService } from './shipping/service';
import { addProductCart, cleanShoppingCart, deleteProductCart } from './users/cartCreators';
import { addAlert, deleteAlert, getAlerts } from './alerts/creators';
import { getThread, replyTo } from './comments/creators';
import { commentService } from './comments/service';
import { addBuyerComment, sendOfferToProduct } from './product/creators';
import { productService } from './product/service';
import { addTicket, addTicketComment, closeTicket } from './tickets/creators';
import { userService } from './users/service';
import dayjs from '~/base/dayjs';
import type { ProductRecord } from '~/base/records/product';
import { changeOf } from './product/changes';
import { changeMassiveProductSku, editProduct } from './product/sellerCreators';
import { changeMassiveProductPrice } from './profile/massPrices';
import { acceptOffer, counterOffer, rejectOffer } from './profile/offerCreators';
import {
  changePrice,
  changeStock,
  deleteProduct,
  getMyProducts,
  pauseProduct,
  republishProduct,
  resumeProduct,
} from './profile/ownProductCreators';
import { removePromotion, setPromotion } from './promotion/creators';
import { accountOf } from '~/testing/signIn';
import { isFailure, isUnsure, type Asked, type Outcome } from './core/ask';
import { publish } from './sell/creators';
import { fillDraft } from '~/testing/draft';
import { brandService } from './brand/service';
import { partnerService } from './partner/service';
import * as chat from './partner/chatCreators';
import * as membership from './partner/creators';
import * as relations from './partner/relationCreators';
import { checkTrainingAnswers, trainingVideoProgress } from './partner/trainingCreators';
import type { PartnerRelationRecord } from '~/base/records/partner';
import { agreementOf } from '~/testing/agreements';
import { bodyOf } from '~/testing/answers';
import { makeOrder, productsOf } from '~/testing/purchase';
import { withServer } from '~/testing/server';
import type { AppThunk } from './store';
import { updatePersonId } from './users/creators';

/**
 * The whole table shares this store. The entries read it inside `prepare` or later, since nobody
 * is signed in yet when the table is built.
 */
const { enter, sandbox, store, lastPin } = withServer();
const { dispatch } = store;
// Failed requests for tickets are logged to the console.
jest.spyOn(console, 'warn').mockImplementation();

/**
 * An entry of the table below. `prepare` works in two stages because the sandbox is told to fail
 * between them: the outer function may load what it needs, and the inner one sends the request and
 * can be called again for a retry.
 */
interface Deed {
  /** The sandbox account of the user who sends the request. */
  as: string;
  /** The request that must not be carried out twice. */
  call: { method: string; path: string };
  /** Finds a record for the request. Resolves to the function that sends the request. */
  prepare: () => Promise<() => Promise<Outcome | Asked<unknown>>>;
  /** If the user sends the same once more after a success, it is a new request, for example another message. */
  repeats?: true;
  /** The request that finds out whether the first one was carried out, if it isn't a GET. */
  look?: { method: string; path: string };
}

/** The seller's first product with this status that fits, loaded as on the page "Mis productos". */
async function own(status: string, fits: (product: ProductRecord) => unknown = () => true) {
  // Everything but `FINISHED` lands in `sellingProducts`, paused products too, because the list is
  // chosen here and not by the response.
  const tab = status === 'FINISHED' ? 'soldProducts' : 'sellingProducts';
  await dispatch(getMyProducts(1, 100, `&status[]=STATUS_${status}`, tab, false));
  // The account must have a product that fits. If it has none, `find` gives undefined, and the
  // entry fails in `prepare`, before its request is sent.
  return store.getState().profile[tab].products.find(fits)!;
}
const free = ({ offers }: ProductRecord) => !offers.length;
/**
 * Looks at the first offer only. A product without offers gives undefined for `best`, and so
 * doesn't fit.
 */
const offered = ({ offers: [best] }: ProductRecord) => best?.status === 'STATUS_PENDING';

const unpaidTransfer = async () => {
  const unpaid = 'status[]=STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
  const groups = await bodyOf(orderService.getBuyerOrderGroups(unpaid, 0, 20, 'ASC'));
  // Passes over purchases whose payment is already being processed. One without a payment record
  // fits, as undefined differs from that status.
  return groups.find(({ financial_record_in: payment }) => payment?.status !== 'STATUS_PROCESSING')!;
};

const openTicket = async () => {
  // Takes the user from the store at the time of the call, so the account must have been entered
  // before.
  const { requests } = await bodyOf(userService.getTickets(store.getState().auth.user!));
  return requests.find(({ status }) => status === 'open')!;
};

function newPromotion() {
  // From tomorrow to the day after. The dates are worked out once, outside the returned function:
  // a deed is by default named after its arguments, so a retry a second later with new dates would
  // count as another request.
  const [dateStart, dateEnd] = [1, 2].map((days) => dayjs().add(days, 'days').format()) as [string, string];
  const user = store.getState().auth.user!;
  return () => dispatch(setPromotion({ dateStart, dateEnd, type: 'THIRTY_PERCENT', user }));
}

/** A change that the server makes when the user enters the PIN. */
const byPin = (as: string, ask: () => AppThunk<Promise<unknown>>, request: PinValidationRequest): Deed => ({
  as,
  call: { method: 'POST', path: '/users/*/pins' },
  // Asking for the change is only the preparation; the deed is the PIN that confirms it. The PIN
  // is read once, so that a retry sends the same one.
  prepare: async () => {
    await dispatch(ask());
    const pin = await lastPin();
    return () => dispatch(verifyPin(pin, request));
  },
});
/** A change of the account. */
const change = (request: () => Request, path = '/users/*', as = 'seller'): Deed => ({
  as,
  call: { method: path === '/users/*' ? 'PATCH' : 'POST', path },
  // Nothing has to be found first. The request is made anew at each run, but from the same
  // arguments, so the runs still count as retries of one deed.
  prepare: async () => () => dispatch(request()),
});
/**
 * For entries whose `look` is a sign-in: whether a new password or a new account works can be
 * found out by signing in with it.
 */
const login = { method: 'POST', path: '/authentication/login' };
const phone = '+5491144445555';
/**
 * One object for the request, for the step with the PIN and for the payout account while
 * publishing, so that the data agree wherever they are compared.
 */
const bank = {
  personId: '27-30123456-4',
  name: 'Ana Paz',
  bank: 'Banco Cuyano',
  accountNumber: '0000003100030555111400',
};
/**
 * Shared by the entry that registers and the one that gives the registration up, which needs the
 * same username.
 */
const registration = {
  username: 'ana.roca',
  password: 'clave1234',
  email: 'ana.roca@zof.test',
  firstName: 'Ana',
  lastName: 'Roca',
  gender: 'female',
  showroomRequest: false,
  network: '',
  showroomWeb: '',
};
/** Sends a request about the user's first agreement with this status. */
const inAgreement =
  (
    status: PartnerRelationRecord['status'],
    act: (relation: PartnerRelationRecord) => Request,
    expired = false,
  ) =>
  async () => {
    // The agreement is looked up and the request made once; each run then dispatches this same
    // request. `expired` is handed on to the search for the agreement.
    const request = act(await agreementOf(store, status, expired));
    return () => dispatch(request);
  };
const farewell = { reason: 'MOTIVE_RESELLER_OTHER', partnerFeedback: 'Me mudo' };
/**
 * Needs the details of the account in the store, so entries dispatch `accountNow` before they call
 * it. Otherwise `partner` may be missing and the entry fails in `prepare`.
 */
const ownMembership = () => store.getState().auth.userDetails.partner!.id;
/**
 * Has the same need: the selling address comes with the details of the account.
 */
const regionsOf = () => store.getState().auth.userDetails.selling_address!.region.id;

/** Add each request with a `deed` here. */
const deeds: Record<string, Deed> = {
  'a seller cancels': {
    as: 'sales',
    call: { method: 'DELETE', path: '/orders/*/seller' },
    prepare: async () => {
      const { id } = await saleToShip();
      return () => dispatch(cancelOrder(id));
    },
  },
  'a buyer cancels what she paid': {
    as: 'purchases',
    call: { method: 'DELETE', path: '/orders/*' },
    prepare: async () => {
      // Fits a paid order whose first shipment has no `ref_id` yet and whose `checkpoint` is still
      // to come. An order without a `checkpoint` is passed over, because `Date.parse` then gives
      // NaN and the comparison is false.
      const { id } = await bought(
        'STATUS_ACCREDITED',
        ({ shippings, checkpoint }) => !shippings[0]!.ref_id && Date.parse(checkpoint!) > Date.now(),
      );
      return () => dispatch(cancelOrderAsBuyer(id));
    },
  },
  'a buyer cancels an unpaid purchase': {
    as: 'unpaid',
    call: { method: 'DELETE', path: '/orders/*/groups' },
    prepare: async () => {
      // Asks for a single group, without a filter by status, so the account itself must have an
      // unpaid purchase in the first place.
      const [group] = await bodyOf(orderService.getBuyerOrderGroups('', 0, 1, 'ASC'));
      return () => dispatch(cancelOrderGroupAsBuyer(group!.id));
    },
  },
  'a label of Correo Argentino': {
    as: 'sales',
    call: { method: 'POST', path: '/shipping/orders/*/shippings' },
    prepare: async () => {
      const { id } = await saleToShip('Correo Argentino');
      return () => dispatch(makeLabel(id));
    },
  },
  'a label for a branch': {
    as: 'sales',
    call: { method: 'POST', path: '/shipping/orders/*/shippings' },
    prepare: async () => {
      const order = await saleToShip('Oca');
      // The branch is chosen once, so that a retry names the same one.
      const branch = await branchFor(order);
      return () => dispatch(handInAt(order.id, branch, 'sale'));
    },
  },
  'a label for another branch': {
    as: 'sales',
    call: { method: 'PATCH', path: '/shipping/orders/*/shipping' },
    prepare: async () => {
      const order = await saleToShip('Oca', true);
      const branch = await branchFor(order);
      // The last argument decides what is sent: `sale` makes a label with POST, `move` changes the
      // one that exists with PATCH, and `return` goes to the changes of the order.
      return () => dispatch(handInAt(order.id, branch, 'move'));
    },
  },
  'the label for the return of an exchange': {
    as: 'exchanges',
    call: { method: 'POST', path: '/orders/*/changes' },
    prepare: async () => {
      // An exchange takes one of two ways. Orders that aren't picked up at an office need a label
      // for the return, as here; the entry below takes the others, and its request goes to
      // `refunds`.
      const order = await bought('STATUS_RECEIVED', (one) => one.change_allowed && !isOfficePickup(one));
      const branch = await branchFor(order);
      return () => dispatch(handInAt(order.id, branch, 'return'));
    },
  },
  'an exchange': {
    as: 'exchanges',
    call: { method: 'POST', path: '/orders/*/refunds' },
    prepare: async () => {
      const { id, products } = await bought(
        'STATUS_RECEIVED',
        (one) => one.change_allowed && isOfficePickup(one),
      );
      return () => dispatch(requestChange(id, [{ id: products[0]!.id, motive: 'SIZE' }]));
    },
  },
  'an exchange is withdrawn': {
    as: 'exchanges',
    call: { method: 'DELETE', path: '/orders/*/change' },
    prepare: async () => {
      // The status alone isn't enough: `exchangeSteps` also has to allow the withdrawal.
      const { id } = await bought('STATUS_CHANGE_REQUESTED', (one) => exchangeSteps(one).canWithdraw);
      return () => dispatch(cancelChange(id));
    },
  },
  'a review': {
    as: 'purchases',
    call: { method: 'POST', path: '/orders/*/reviews' },
    prepare: async () => {
      // The order must have no review yet, or the first run would already meet a refusal.
      const { id } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
      return () => dispatch(sendReview(id, { review: 'Divino', stars: 5 }));
    },
  },
  'a review from the home page': {
    as: 'carriers-one',
    call: { method: 'POST', path: '/orders/*/reviews' },
    prepare: async () => {
      // The same request as above, sent by another creator, which has to recognise a repeated
      // review as well.
      const { id } = await bought('STATUS_COMPLETED_DELIVERED', ({ review }) => !review);
      return () => dispatch(sendPendingReview(id, { review: 'Divino', stars: 5 }));
    },
  },
  'the answer to a review': {
    as: 'sales',
    call: { method: 'POST', path: '/orders/*/reviews/*/answers' },
    prepare: async () => {
      // Takes an order with a review that nobody has answered. This condition is also what makes
      // `review!` hold below.
      const { id, review } = await sold(
        'STATUS_COMPLETED_DELIVERED',
        (one) => !!one.review && !one.review.answer,
      );
      return () => dispatch(sendAnswer(id, review!.id, 'Gracias!'));
    },
  },
  'a message about an order': {
    as: 'sales',
    call: { method: 'POST', path: '/orders/*/comments' },
    prepare: async () => {
      const { id } = await saleToShip();
      // The messages as they were before the new one. Each run gets this same list, so it doesn't
      // contain the message even if an earlier run has delivered it.
      const messages = (await getChat(id)).body!;
      return () => writeInChat(id, 'Hoy lo despacho', messages);
    },
    repeats: true,
  },
  'a bought garment is put on sale': {
    as: 'purchases',
    call: { method: 'POST', path: '/purchaseds/*/products/republishes' },
    prepare: async () => {
      // Takes an order whose first item hasn't been put on sale again, has no exchange requested
      // and has `picking` set. `sellOn` is `republishProduct` of the orders, renamed because the
      // profile has a creator with that name too.
      const { id, products } = await bought(
        'STATUS_COMPLETED_DELIVERED',
        ({ products: [item] }) => !item!.republished_as && !item!.change_requested && item!.picking,
      );
      return () => dispatch(sellOn(id, products[0]!.id));
    },
  },

  // Paying.
  'a payment with account money': {
    as: 'buyer',
    call: { method: 'POST', path: '/orders/*/groups/confirms' },
    prepare: async () => {
      // Makes a new order from one product of another account, so the entry doesn't depend on a
      // purchase that happens to be unpaid.
      const id = await makeOrder(store, await productsOf(sandbox, 'seller', 1));
      return () => dispatch(confirmOrder(id, { useCredit: true, useRefunds: true }));
    },
  },
  'a saved card is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '/users/*/financial/cards' },
    prepare: async () => {
      const [card] = await bodyOf(financialService.getCards());
      // Returns a promise by itself and isn't dispatched, which is why `prepare` allows an `Asked`
      // outcome besides the actions.
      return () => deleteCard(card!.id);
    },
  },
  'the receipt of a transfer': {
    as: 'unpaid',
    call: { method: 'POST', path: '/orders/*/groups/receipts' },
    prepare: async () => {
      const { id } = await unpaidTransfer();
      // The data URI carries the content itself, so no file on the disk is needed.
      const file = { name: 'pago.pdf', type: 'application/pdf', uri: 'data:application/pdf,%25PDF-1.4' };
      return () => dispatch(uploadReceipt(id, 'pdf', file, '20-12345678-9'));
    },
  },

  // selling
  'a product is published': {
    as: 'seller',
    call: { method: 'POST', path: '/products' },
    prepare: async () => {
      // `publish` takes no arguments: what it sends comes from the draft in the store, which
      // therefore has to be filled first.
      await fillDraft(store);
      return () => dispatch(publish());
    },
    // Afterwards the draft is empty.
    repeats: true,
  },

  // Addresses and the cart.
  'a home address is saved': {
    as: 'newcomer',
    call: { method: 'POST', path: '*/shippings/addresses' },
    prepare: async () => {
      // The regions depend on the province, so the two lists are loaded one after the other. Their
      // first entries do, since the address only has to be one that the server knows.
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
      // Within this function `store` is the id of a branch and hides the store of the app.
      // Branches that can't receive parcels are passed over.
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
      // One product is enough, and its seller doesn't matter.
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
      // The cart is emptied by seller, so the first product only serves to find a closet that has
      // something in it.
      const [product] = await bodyOf(userService.getUserCart());
      return () => dispatch(cleanShoppingCart({ toFavorites: false, seller: product!.user.id }));
    },
  },

  // Messages and help.
  'a seller answers a question': {
    as: 'seller',
    call: { method: 'POST', path: '/comments/*/comments' },
    prepare: async () => {
      const { comments } = await bodyOf(commentService.getSellerMessages(store.getState().auth.user!));
      // The question has to be about a product that is still on sale.
      const { id } = comments.find(({ product }) => product.status === 'STATUS_LIVE')!;
      // The thread as it was before the reply, handed to each run unchanged. The text below has
      // accents and an emoji, so the entry also covers characters beyond plain ASCII.
      const thread = (await getThread(id)).body!;
      return () => dispatch(replyTo(thread, 'Sí, ¡está! 😀'));
    },
    repeats: true,
  },
  'a question about a product': {
    as: 'buyer',
    call: { method: 'POST', path: '/products/*/comments' },
    prepare: async () => {
      // The product is looked up once; a second search could bring another one and so make a new
      // question out of the retry.
      const { items } = await bodyOf(productService.getProducts('?pageSize=1'));
      return () => dispatch(addBuyerComment(items[0]!.id, { comment: '¿Sigue a la venta?' }));
    },
    repeats: true,
  },
  'a new ticket': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets' },
    // There is nothing to find. The texts contain a line break, `&` and `<`, which HTML writes in
    // another way, and still the ticket must be recognised after its response was lost.
    prepare: async () => () =>
      dispatch(addTicket('Pago & envío', 'Hola\n<3 ¿están?', 'No Aplica', 'otro', [])),
  },
  'a reply to the help desk': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/comments' },
    prepare: async () => {
      // The reply needs both the ticket and the one who requested it, so both come from the same
      // record.
      const { id, requester_id } = await openTicket();
      return () => dispatch(addTicketComment('Sigue igual:\n1 < 2 & 3', id, [], requester_id));
    },
    repeats: true,
  },
  'a ticket is closed': {
    as: 'buyer',
    call: { method: 'POST', path: '/tickets/closes' },
    prepare: async () => {
      const { id } = await openTicket();
      return () => dispatch(closeTicket(id));
    },
  },
  'an alert for new products': {
    as: 'buyer',
    call: { method: 'POST', path: '/alerts' },
    prepare: async () => {
      // The lists that stay empty. They are spread into `filters`, which adds the rest, so
      // `minPrice` is the one filter with a real limit.
      const none = { sub_sub_category: [], size: [], condition: [], promo: [], shipping: [], role: [] };
      const filters = {
        ...none,
        category: '',
        brand: [],
        followings: 0,
        tags: [],
        color: [],
        minPrice: '77',
      };
      const alert = { user: store.getState().auth.user!, alias: 'Del día', frequency: 24 as const, filters };
      // The alerts that existed before. With them a new alert can be told from an older one, and
      // the list stays the same for each run.
      const others = (await getAlerts(alert.user)).body!;
      return () => addAlert(alert, others);
    },
    repeats: true,
  },
  'an alert is deleted': {
    as: 'buyer',
    call: { method: 'DELETE', path: '/alerts/*' },
    prepare: async () => {
      const user = store.getState().auth.user!;
      // The account must have an alert already. The one to delete is chosen before the first run,
      // so a retry doesn't go on to the next alert.
      const [alert] = (await getAlerts(user)).body!;
      return () => deleteAlert(user, alert!.id);
    },
  },

  // Her products, offers and promotions.
  'many prices change': {
    as: 'seller',
    call: { method: 'POST', path: '/products/massives/prices' },
    prepare: async () => {
      const { id } = await own('LIVE', free);
      // Marked with `repeats`: once it has succeeded, the same call is a new change. The entry
      // below sets a fixed price instead, so there a repetition finds the work done.
      return () => dispatch(changeMassiveProductPrice([id], 10));
    },
    repeats: true,
  },
  'a price changes': {
    as: 'seller',
    call: { method: 'POST', path: '/products/*/prices' },
    prepare: async () => {
      const { id } = await own('LIVE', free);
      return () => dispatch(changePrice(id, { value: 4321 }));
    },
  },
  'a stock changes': {
    as: 'showroom',
    call: { method: 'POST', path: '/products/*/stocks' },
    prepare: async () => {
      // Any live product will do, so no second argument is given and the default accepts the
      // first.
      const { id } = await own('LIVE');
      return () => dispatch(changeStock(id, { value: 77 }));
    },
  },
  'a product is deleted': {
    as: 'seller',
    call: { method: 'DELETE', path: '/products/*' },
    prepare: async () => {
      const { id } = await own('LIVE', free);
      return () => dispatch(deleteProduct(id));
    },
  },
  'a product is paused': {
    as: 'seller',
    call: { method: 'POST', path: '/products/*/pauses' },
    prepare: async () => {
      const { id } = await own('LIVE', free);
      // The last argument names the list that holds the product, `sellingProducts` here and
      // `pausedProducts` when it goes on sale again.
      return () => dispatch(pauseProduct(id, { status: 'STATUS_PAUSED' }, 'sellingProducts'));
    },
  },
  'a product is on sale again': {
    as: 'seller',
    call: { method: 'POST', path: '/products/*/resumes' },
    prepare: async () => {
      const { id } = await own('PAUSED');
      return () => dispatch(resumeProduct(id, { status: 'STATUS_LIVE' }, 'pausedProducts'));
    },
  },
  'a sold product is published again': {
    as: 'seller',
    call: { method: 'POST', path: '/products/*/republishes/*' },
    prepare: async () => {
      // A product that was already published again has `republished_as` and is passed over.
      const { id } = await own('FINISHED', (product) => !product.republished_as);
      return () => dispatch(republishProduct(id));
    },
  },
  'a product is edited': {
    as: 'seller',
    call: { method: 'PATCH', path: '/products/*' },
    prepare: async () => {
      const product = await own('LIVE', free);
      // Starts from the product as it is and replaces two fields, so the rest is sent unchanged.
      // The local `change` hides the helper of that name.
      const change = { ...changeOf(product), description: 'Sin uso', tags: [] };
      return () => dispatch(editProduct(product.id, change));
    },
  },
  'products get the SKU of a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/products/massives/skus' },
    prepare: async () => {
      const { id } = await own('LIVE', ({ sku }) => !sku);
      // The relation is taken from another product that already has a SKU. This second call loads
      // the list again, which does no harm, as the id of the first product has been read by then.
      const { related_partner_relation: relation } = await own('LIVE', ({ sku }) => sku === 'LARA01');
      return () => dispatch(changeMassiveProductSku([id], relation!.id));
    },
  },
  'an offer is accepted': {
    as: 'seller',
    call: { method: 'PATCH', path: '/offers/*/product' },
    prepare: async () => {
      const { id } = await own('LIVE', offered);
      // The creators for offers get the id of the product, not that of the offer. `offered` makes
      // sure that its first offer is still pending.
      return () => dispatch(acceptOffer(id));
    },
  },
  'an offer is turned down': {
    as: 'seller',
    call: { method: 'DELETE', path: '/offers/*/product' },
    prepare: async () => {
      const { id } = await own('LIVE', offered);
      return () => dispatch(rejectOffer(id));
    },
  },
  'an offer is answered with another price': {
    as: 'seller',
    call: { method: 'PATCH', path: '/offers/*/counter/product' },
    prepare: async () => {
      const { id, selling_price } = await own('LIVE', offered);
      // One less than the price of the product, so 5000 would give 4999: a changed price that
      // stays close to the old one.
      return () => dispatch(counterOffer(id, { value: selling_price - 1 }));
    },
  },
  'a buyer makes an offer': {
    as: 'buyer',
    call: { method: 'POST', path: '/offers/*/products' },
    prepare: async () => {
      const { username } = await accountOf(sandbox, 'premium');
      const { items } = await bodyOf(productService.getProducts('?pageSize=500'));
      // Searches the products of all sellers for one of this account without offers. The username
      // comes from the sandbox, because the buyer who is signed in is somebody else.
      const { id, selling_price } = items.find((one) => one.user.username === username && free(one))!;
      return () => dispatch(sendOfferToProduct(id, { value: selling_price - 1 }));
    },
  },
  'a promotion is set up': {
    as: 'seller',
    call: { method: 'POST', path: '/promotions' },
    // `newPromotion` has fixed its dates by the time it returns, and the function that it returns
    // is the one to run.
    prepare: async () => newPromotion(),
  },
  'a promotion is cancelled': {
    as: 'seller',
    call: { method: 'DELETE', path: '/promotions/*' },
    prepare: async () => {
      // The first call makes the function and the second sends the request. It has to be awaited,
      // because the id of the promotion is read from the store afterwards.
      await newPromotion()();
      const { id } = store.getState().auth.statsPrivate!.promotion!;
      return () => dispatch(removePromotion(id));
    },
  },

  // The account.
  'a withdrawal': byPin(
    'seller-300',
    () => createWithdrawal('300'),
    pinRequest.action('retiro', null, { withdrawalAmount: '300' }),
  ),
  'a payout account': byPin(
    'payout-alias',
    () => editPaymentMethod(bank),
    pinRequest.action('medio de cobro', null, { account: { paymentAccountBank: bank } }),
  ),
  'a new phone': byPin(
    'seller',
    () => phoneRegister(phone),
    pinRequest.newContact({ phone }, { edit: true }),
  ),
  'a new password': {
    ...byPin('seller', () => resetPassword('nueva1234', true), pinRequest.action('contraseña', null)),
    look: login,
    // After a success the app forgets the new password, so it can't find out a second time whether it is
    // valid.
    repeats: true,
  },
  'a payout account while publishing': change(() => setPaymentMethod({ paymentAccountBank: bank })),
  'her name': change(() => userInfo({ firstName: 'Ana', lastName: 'Paz' })),
  'her birth date': change(() => userInfo({ birthDate: '1990-05-11T00:00:00.000Z', gender: 'dont_tell' })),
  'her selling address': {
    ...change(() => userInfo({})),
    // Replaces the `prepare` that `change` made, so the empty `userInfo` is never sent; only the
    // account and the `call` are kept from it.
    prepare: async () => {
      const { selling_address: saved, shipping_carrier } = await dispatch(accountNow());
      // Region and postal code stay as they are saved, so that they still belong together; the
      // street is what changes.
      const { region, postal_code: postalCode } = saved!;
      const sellingAddress = {
        postalCode,
        region: region.id,
        street: 'Honduras',
        number: '4400',
        additional: '',
      };
      // The carrier is sent as a list of texts, while the account has records with an id. The last
      // one is taken.
      const shippingCarrier = [String(shipping_carrier.at(-1)!.id)];
      return () => dispatch(setSellingAddress({ sellingAddress, shippingCarrier }));
    },
  },
  'her tax id': {
    ...change(() => updatePersonId('27-30123456-4'), undefined, 'newcomer'),
    call: { method: 'PATCH', path: '/users/*/person/identifier' },
  },
  'the closet pauses': change(setHolidays, '/users/*/vacations/enables'),
  'the account is closed': change(setDisabledUser, '/users/*/disables', 'newcomer'),
  'a registration': {
    ...change(() => register(registration), '/authentication/registers'),
    look: login,
  },
  'a registration is given up': {
    as: 'buyer',
    call: { method: 'POST', path: '/authentication/cancels' },
    prepare: async () => {
      // The account has to exist before it can be given up. Both requests use the same username.
      await dispatch(register(registration));
      return () => dispatch(cancelRegistration(registration.username));
    },
    look: { method: 'POST', path: '/authentication/identifiers/exists' },
    // Afterwards there is no account that could send it again.
    repeats: true,
  },

  // The programme of resellers and suppliers.
  'a reseller accepts a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/approves/*/relations' },
    prepare: inAgreement('STATUS_PENDING', ({ id }) => relations.approveSupplier(id)),
  },
  'a reseller refuses a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/rejects/*/relations' },
    prepare: inAgreement('STATUS_PENDING', ({ id }) =>
      relations.rejectSupplier(id, { reason: 'REJECT_OTHER', feedback: 'Me mudo' }),
    ),
  },
  'an agreement is signed': {
    as: 'supplier',
    call: { method: 'POST', path: '/signs/*/partners/*/contracts' },
    prepare: async () => {
      const { id, supplier } = await agreementOf(store, 'STATUS_PENDING_CONTRACT');
      // The signature needs the tax id of the supplier, which isn't read from the agreement but
      // loaded from her own record.
      const { person_id: personId } = await bodyOf(partnerService.getPartner(supplier.id));
      return () => dispatch(relations.signContract(id, supplier.id, { personId: personId! }));
    },
  },
  'an agreement is ended': {
    as: 'reseller',
    call: { method: 'POST', path: '/ends/*/relations' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.endRelation(id, farewell), true),
  },
  'a supplier asks for another reseller': {
    as: 'supplier',
    call: { method: 'POST', path: '/changes/*/resellers' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.requestResellerChange(id, farewell), true),
  },
  'the staff are asked to end an agreement': {
    as: 'supplier',
    call: { method: 'POST', path: '/creates/*/disputes' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) => relations.openDispute(id, farewell)),
  },
  'garments are proposed': {
    as: 'supplier',
    call: { method: 'POST', path: '/partners/*/notices/proposals' },
    prepare: inAgreement(
      'STATUS_SIGNED',
      ({ id }) => relations.createNoticeProposal(id, { quantity: '5' }),
      true,
    ),
  },
  'garments are reported': {
    as: 'supplier',
    call: { method: 'POST', path: '/marks/*/partners/notices/dispatcheds' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.createNoticeDispatched(notice!.id, { date: '2024-03-05', quantity: '5' }),
    ),
  },
  'garments are received': {
    as: 'reseller',
    call: { method: 'POST', path: '/approves/*/partners/notices' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.approveNoticeProposal(notice!.id),
    ),
  },
  'garments were not received': {
    as: 'reseller',
    call: { method: 'POST', path: '/rejects/*/partners/notices' },
    prepare: inAgreement('STATUS_SIGNED', ({ partner_notices: [notice] }) =>
      relations.rejectNoticeProposal(notice!.id),
    ),
  },
  'the two of an agreement write to each other': {
    as: 'supplier',
    call: { method: 'POST', path: '/partners/*/messages' },
    prepare: inAgreement('STATUS_SIGNED', ({ id }) =>
      chat.postPartnerMessage(id, { comment: 'Llevo dos bolsas' }),
    ),
    repeats: true,
  },
  'somebody asks for a reseller': {
    as: 'seller',
    call: { method: 'POST', path: '/suppliers/creates' },
    prepare: async () => {
      // Comes first because `regionsOf` reads the selling address from the store.
      await dispatch(accountNow());
      const [brand] = await bodyOf(brandService.getBrands());
      const request = {
        partnerRegions: [regionsOf()],
        supplierSubcategories: [],
        supplierBrands: [{ brand: brand!.id, stock: 20 }],
      };
      return () => dispatch(membership.createSupplier(request));
    },
  },
  'somebody wants to be a reseller': {
    as: 'reseller-eligible',
    call: { method: 'POST', path: '/resellers/creates' },
    prepare: async () => {
      // Here too the region is read only after the account has been loaded.
      await dispatch(accountNow());
      const request = { partnerRegions: [regionsOf()], resellerStock: 50 };
      return () => dispatch(membership.createReseller(request));
    },
  },
  'a video of the training was watched': {
    as: 'reseller-training',
    call: { method: 'POST', path: '/resellers/trainings/videos' },
    // Needs no record: the position in the training is given by the arguments.
    prepare: async () => () => dispatch(trainingVideoProgress({ index: 0, advance: 'next' })),
  },
  'the questions about the training are answered': {
    as: 'reseller-trained',
    call: { method: 'POST', path: '/resellers/trainings/questions' },
    prepare: async () => {
      // The sandbox gives the right answers through its control path, so the test doesn't have to
      // know them.
      const answers = (await sandbox.control('GET', '/trainings/answers')) as number[];
      return () => dispatch(checkTrainingAnswers(answers));
    },
  },
  'the questions about the training are answered wrongly': {
    as: 'reseller-trained',
    call: { method: 'POST', path: '/resellers/trainings/questions' },
    // Wrong answers are a result, not a failure: the tests below expect `isFailure` to be false
    // for this entry too.
    prepare: async () => () => dispatch(checkTrainingAnswers([0, 1, 0])),
  },
  'a supplier leaves the programme': {
    as: 'supplier-waiting',
    call: { method: 'POST', path: '/suppliers/*/dropouts' },
    prepare: async () => {
      await dispatch(accountNow());
      // The request is made once, after the account has been loaded, and each run dispatches it
      // again.
      const request = membership.supplierDropout(ownMembership(), { reason: 'MOTIVE_SUPPLIER_OTHER' });
      return () => dispatch(request);
    },
  },
  'a reseller leaves the programme': {
    as: 'reseller-waiting',
    call: { method: 'POST', path: '/resellers/*/dropouts' },
    prepare: async () => {
      await dispatch(accountNow());
      // `ownMembership` has to be read here and not when the table is built, since it differs from
      // account to account.
      const request = membership.resellerDropout(ownMembership(), { reason: 'MOTIVE_RESELLER_OTHER' });
      return () => dispatch(request);
    },
  },
  'a reseller wants no more suppliers': {
    as: 'reseller',
    call: { method: 'POST', path: '/pauses/*/resellers' },
    prepare: async () => {
      await dispatch(accountNow());
      // The id is read anew at each run, but stays the same as long as she is signed in.
      return () => dispatch(membership.pauseReseller(ownMembership()));
    },
  },
  'a reseller wants suppliers again': {
    as: 'reseller-paused',
    call: { method: 'POST', path: '/unpauses/*/resellers' },
    prepare: async () => {
      await dispatch(accountNow());
      return () => dispatch(membership.unpauseReseller(ownMembership()));
    },
  },
  'a member of the programme changes her regions': {
    as: 'reseller',
    call: { method: 'PATCH', path: '/partners/*/regions' },
    prepare: async () => {
      await dispatch(accountNow());
      // Sends the region of her selling address as the only one.
      return () => dispatch(membership.editPartnerRegions(ownMembership(), { regions: [regionsOf()] }));
    },
  },
};

// Gives each entry a block of its own. An entry with `repeats` has three tests, the others four.
describe.each(Object.entries(deeds))('%s', (_, { as, call, prepare, repeats, look }) => {
  const { path: sentTo, method } = call;
  const timesSent = async () => {
    const received = await sandbox.requests();
    const path = new RegExp(`${sentTo.replaceAll('*', '[^/]+')}([?].*)?$`);
    return received.filter((one) => one.method === method && path.test(one.path)).length;
  };

  test('counts as successful if only its response is lost', async () => {
    await enter(as);
    const run = await prepare();
    // Set after `prepare`, so that it meets the request itself and not the preparation. With
    // `after` the server does the work and the connection is cut when the response is due.
    await sandbox.answerOnce(sentTo, { method, status: 'cut', after: true });
    // Success with a single request means that the app found out by looking, not by sending it
    // again.
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(1);
  });

  test('is not sent again while nobody knows whether it was carried out', async () => {
    await enter(as);
    const run = await prepare();
    await sandbox.answerOnce(sentTo, { method, status: 502, after: true });
    // By default the app looks with a GET, so all of them are cut. Entries that find out by
    // another request name it in `look`.
    const asking = look ?? { path: '*', method: 'GET' };
    await sandbox.answer(asking.path, { method: asking.method, status: 'cut' });
    expect(isUnsure(await run())).toBe(true);
    // The second try can't find out anything either. It must stay unsure instead of sending the
    // request again, which the count at the end proves.
    expect(isUnsure(await run())).toBe(true);
    await sandbox.answerAsUsual();
    // Now the look succeeds and shows that the first request was carried out, so this try ends
    // well without sending anything.
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(1);
  });

  // Left out for requests that are new ones when they are repeated: their second run would do the
  // work again and prove nothing about a refusal.
  if (!repeats)
    test('counts as successful if the server refuses it because it was carried out before', async () => {
      await enter(as);
      const run = await prepare();
      await run();
      // The first run has done the work. The second must end well too, since what the user wants
      // is already so.
      expect(isFailure(await run())).toBe(false);
    });

  test('fails if the response is from another server, and is sent again at the next try', async () => {
    await enter(as);
    const run = await prepare();
    // There is no `after` here: a page from the network answers, and the server hasn't done the
    // work.
    await sandbox.answerOnce(sentTo, { method, page: '<html>Ingresá al wifi del hotel</html>' });
    const last = await run();
    // The app can be sure of this failure, so it isn't unsure, and the next try may send the
    // request again. That makes two requests in all.
    expect([isFailure(last), isUnsure(last)]).toEqual([true, false]);
    expect(isFailure(await run())).toBe(false);
    expect(await timesSent()).toBe(2);
  });
});

test('when the network works again, the list shows a change whose outcome was unknown', async () => {
  await enter('seller');
  const { id } = await own('LIVE', free);
  // Every try at the price is carried out and then cut, and with the GETs cut as well the app
  // can't look whether it worked.
  await sandbox.answer('/products/*/prices', { status: 'cut', after: true });
  await sandbox.answer('*', { method: 'GET', status: 'cut' });
  expect(isUnsure(await dispatch(changePrice(id, { value: 4321 })))).toBe(true);
  await sandbox.answerAsUsual();
  // Any request that succeeds will do: it shows that the network works again, and the app then
  // catches up with the open change.
  await dispatch(getProductsTotal());
  // A function, so that `waitFor` reads the store anew at each attempt. The list is brought up to
  // date in the background, and no promise here tells when.
  const held = () => store.getState().profile.sellingProducts.products.find((one) => one.id === id);
  await waitFor(() => expect(held()!.selling_price).toBe(4321));
});
