/*
 * Runs the deeds of a seller, and the offer of a buyer, through testDeeds: publishing, prices,
 * stock, status, offers and promotions. Most prepare steps call `own`, which loads the user's
 * products into the store as the app does and picks one by status and condition. The list is
 * therefore already in the store when the deed changes it. The last test relies on this too: it
 * changes a price while the network fails and waits until the loaded list shows the new one.
 */
import { waitFor } from '@testing-library/react-native';
import dayjs from '~/base/dayjs';
import type { ProductRecord } from '~/base/records/product';
import { bodyOf } from '~/testing/answers';
import { testDeeds } from '~/testing/deeds';
import { fillDraft } from '~/testing/draft';
import { withServer } from '~/testing/server';
import { accountOf } from '~/testing/signIn';
import { getProductsTotal } from '../auth/accountCreators';
import { isUnsure } from '../core/ask';
import { changeOf } from '../product/changes';
import { sendOfferToProduct } from '../product/creators';
import { changeMassiveProductSku, editProduct } from '../product/sellerCreators';
import { productService } from '../product/service';
import { changeMassiveProductPrice } from '../profile/massPrices';
import { acceptOffer, counterOffer, rejectOffer } from '../profile/offerCreators';
import {
  changePrice,
  changeStock,
  deleteProduct,
  getMyProducts,
  pauseProduct,
  republishProduct,
  resumeProduct,
} from '../profile/ownProductCreators';
import { removePromotion, setPromotion } from '../promotion/creators';
import { publish } from '../sell/uploads';

const server = withServer();
const { enter, sandbox, store } = server;
const { dispatch } = store;

/** The seller's first product with this status that fits, loaded as on the page "Mis productos". */
async function own(status: string, fits: (product: ProductRecord) => unknown = () => true) {
  // Finished products are kept in a tab of their own; all other statuses used here, paused ones
  // included, are loaded into sellingProducts.
  const tab = status === 'FINISHED' ? 'soldProducts' : 'sellingProducts';
  await dispatch(getMyProducts(1, 100, `&status[]=STATUS_${status}`, tab, false));
  // The products are read from the store and not from the result of the dispatch, so the dispatch
  // has to be awaited. If none fits, find gives undefined and the caller fails as it takes the id.
  return store.getState().profile[tab].products.find(fits)!;
}
/**
 * Used where open offers could get in the way of the deed, such as a change of price or a pause.
 */
const free = ({ offers }: ProductRecord) => !offers.length;
/**
 * Only the first offer counts. A product without offers gives undefined for it and does not fit. A
 * product whose first offer is no longer pending is neither free nor offered.
 */
const offered = ({ offers: [best] }: ProductRecord) => best?.status === 'STATUS_PENDING';

function newPromotion() {
  // The promotion starts in one day and ends in two, so it lasts a day and has not begun when it
  // is sent. Called on 5 March at noon, it runs from noon on the 6th to noon on the 7th. The cast
  // is needed because map gives string[], not a pair.
  const [dateStart, dateEnd] = [1, 2].map((days) => dayjs().add(days, 'days').format()) as [string, string];
  // The user and the dates are fixed when newPromotion is called; the returned function sends the
  // same promotion each time.
  const user = store.getState().auth.user!;
  return () => dispatch(setPromotion({ dateStart, dateEnd, type: 'THIRTY_PERCENT', user }));
}

testDeeds(server, {
  'a product is published': {
    as: 'seller',
    call: { method: 'POST', path: '/products' },
    prepare: async () => {
      // publish gets no arguments: it works on the draft in the store, which has to be filled
      // first.
      await fillDraft(store);
      return () => dispatch(publish());
    },
    // Afterwards the draft is empty.
    repeats: true,
  },
  'many prices change': {
    as: 'seller',
    call: { method: 'POST', path: '/products/massives/prices' },
    prepare: async () => {
      const { id } = await own('LIVE', free);
      // A list with one id is enough to use the call for many products.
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
      // No condition on offers here; any live product of this account will do.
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
      // A product that was published again before is left out, since republished_as shows that it
      // has a successor.
      const { id } = await own('FINISHED', (product) => !product.republished_as);
      return () => dispatch(republishProduct(id));
    },
  },
  'a product is edited': {
    as: 'seller',
    call: { method: 'PATCH', path: '/products/*' },
    prepare: async () => {
      const product = await own('LIVE', free);
      // The order matters: the spread supplies the present values, and the description and tags
      // after it replace two of them. With the spread last, the old values would win and nothing
      // would be edited.
      const change = { ...changeOf(product), description: 'Sin uso', tags: [] };
      return () => dispatch(editProduct(product.id, change));
    },
  },
  'products get the SKU of a supplier': {
    as: 'reseller',
    call: { method: 'POST', path: '/products/massives/skus' },
    prepare: async () => {
      const { id } = await own('LIVE', ({ sku }) => !sku);
      // This second call loads the list anew, so the id of the first product was taken out before.
      // The two products play different parts: one has no SKU and is to get one, the other only
      // supplies the agreement that belongs to the SKU LARA01.
      const { related_partner_relation: relation } = await own('LIVE', ({ sku }) => sku === 'LARA01');
      return () => dispatch(changeMassiveProductSku([id], relation!.id));
    },
  },
  'an offer is accepted': {
    as: 'seller',
    call: { method: 'PATCH', path: '/offers/*/product' },
    prepare: async () => {
      const { id } = await own('LIVE', offered);
      // The id is that of the product, not of the offer, although the path begins with offers; the
      // same holds for the next two deeds.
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
      // One less than the asking price, so that the answer differs from it: 5000 becomes 4999.
      return () => dispatch(counterOffer(id, { value: selling_price - 1 }));
    },
  },
  'a buyer makes an offer': {
    as: 'buyer',
    call: { method: 'POST', path: '/offers/*/products' },
    prepare: async () => {
      const { username } = await accountOf(sandbox, 'premium');
      const { items } = await bodyOf(productService.getProducts('?pageSize=500'));
      // The buyer needs a product of somebody else, so it is searched among those on sale by the
      // user name of the premium account. It must have no offers yet.
      const { id, selling_price } = items.find((one) => one.user.username === username && free(one))!;
      return () => dispatch(sendOfferToProduct(id, { value: selling_price - 1 }));
    },
  },
  'a promotion is set up': {
    as: 'seller',
    call: { method: 'POST', path: '/promotions' },
    // Prepare calls newPromotion and returns the function it gives, so the dates are set before
    // the deed.
    prepare: async () => newPromotion(),
  },
  'a promotion is cancelled': {
    as: 'seller',
    call: { method: 'DELETE', path: '/promotions/*' },
    prepare: async () => {
      // The first pair of brackets builds the promotion, the second sends it. It must exist before
      // it can be cancelled, and its id is read from the seller's private stats only after the
      // dispatch is done.
      await newPromotion()();
      const { id } = store.getState().auth.statsPrivate!.promotion!;
      return () => dispatch(removePromotion(id));
    },
  },
});

test('when the network works again, the list shows a change whose outcome was unknown', async () => {
  await enter('seller');
  const { id } = await own('LIVE', free);
  // The server takes the new price but its response is lost. With the reads cut as well, the app
  // can't find out, so the outcome is unsure and not a failure.
  await sandbox.answer('/products/*/prices', { status: 'cut', after: true });
  await sandbox.answer('*', { method: 'GET', status: 'cut' });
  expect(isUnsure(await dispatch(changePrice(id, { value: 4321 })))).toBe(true);
  await sandbox.answerAsUsual();
  // This request asks for totals and not for the list. It merely shows the app that the network
  // works again.
  await dispatch(getProductsTotal());
  const held = () => store.getState().profile.sellingProducts.products.find((one) => one.id === id);
  // The list is refreshed on its own some time later, hence waitFor. `held` reads the store anew
  // at each attempt; a product taken out once would keep its old price.
  await waitFor(() => expect(held()!.selling_price).toBe(4321));
});
