/*
 * Keeps the seller's products in their tabs in step with what the server has confirmed. Loaded
 * pages go into one tab, while changes to a product are applied wherever it appears, because the
 * same product can be in two tabs. `change`, `remove` and `add` do this for the cases below, and
 * the helpers from `tabs` build the new tabs. Totals come from the server's count, and a tab whose
 * contents may be outdated is marked with `isOld`.
 */
import { hasPendingOffer } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { getProductsTotal } from '../auth/accountFamilies';
import { countProducts, productTabOf } from '../auth/productTotals';
import { withPage } from '../core/paging';
import { changeMassiveProductSku, productSeen } from '../product/families';
import type { SliceCases } from '../core/sliceOf';
import * as f from './ownProductFamilies';
import type { ProfileState } from './state';
import {
  agreed,
  emptyTabs,
  isSearched,
  newPrice,
  withCount,
  withMoved,
  withNew,
  withoutProduct,
  withProducts,
  type MyProductsTab,
  type Tab,
} from './tabs';

/**
 * Taken from the keys of `emptyTabs`, so a tab that is added there is covered by the loops here as
 * well.
 */
const tabNames = Object.keys(emptyTabs) as MyProductsTab[];

/** Changes a product in all tabs. It can be in two of them: a product with an offer is also on sale. */
function change(state: ProfileState, id: number, to: (product: ProductRecord) => Partial<ProductRecord>) {
  for (const name of tabNames) {
    const product = state[name].products.find((one) => one.id === id);
    // `to` gets the copy of this tab, so a value that is derived from the old one is worked out
    // for each copy. Fields that `to` doesn't return stay.
    if (product) Object.assign(product, to(product));
  }
}

/**
 * Goes through all the tabs, so the caller needn't know where the product is.
 */
function remove(state: ProfileState, id: number) {
  for (const name of tabNames) state[name] = withoutProduct(state[name], id);
}

/** Adds a product to a tab. The tab's total is unknown from then on, until the server has counted again. */
function add(state: ProfileState, name: MyProductsTab, to: (list: ProductRecord[]) => ProductRecord[]) {
  const tab = { ...state[name], total: undefined };
  // A tab that shows a search is emptied instead, since nothing here tells whether the product
  // matches it. `to` isn't called then.
  state[name] = isSearched(tab) ? emptyTabs[name] : withProducts(tab, to(tab.products));
}

/** The tab after its next page was loaded, or, with `append` false, its first one. */
const loaded = (tab: Tab, search: string, { products, append, total }: f.OwnProductsPage): Tab => ({
  search,
  products: withPage(tab.products, products, append),
  total,
  readAt: append ? tab.readAt : Date.now(),
  isOld: append && tab.isOld,
});

/** The seller's own products, in the tabs of "Mis productos". */
export const ownProducts: SliceCases<ProfileState> = {
  cases: (on) => {
    on.addCase(f.getMyProducts.done, (state, { payload }) => {
      // `page` keeps the products, `append` and the total, which is what `loaded` expects.
      const { tab, search, ...page } = payload;
      state[tab] = loaded(state[tab], search, page);
    });
    on.addCase(f.getMyOfferProducts.done, (state, { payload }) => {
      // This list has no search, hence the empty text.
      state.saleProducts = loaded(state.saleProducts, '', payload);
    });
    on.addCase(getProductsTotal.done, (state, { payload }) => {
      const totals = countProducts(payload);
      for (const name of tabNames) state[name] = withCount(state[name], totals[name]);
      // Products with an offer are also in the tab of products on sale, which shows their offers too.
      const { offersTotal = totals.saleProducts } = state;
      // With 2 offers counted before and 3 now, the tab becomes old. At the first count there is
      // no earlier number, so the default makes both equal and the tab stays as it is.
      if (offersTotal !== totals.saleProducts) state.sellingProducts.isOld = true;
      state.offersTotal = totals.saleProducts;
    });
    on.addCase(productSeen, (state, { payload: product }) => {
      // The copies are refreshed first, then the product leaves the tabs where it no longer
      // belongs. It isn't added to a tab that lacks it.
      change(state, product.id, () => product);
      for (const name of tabNames) {
        const belongs =
          name === 'saleProducts' ? hasPendingOffer(product) : name === productTabOf(product.status);
        if (!belongs) state[name] = withoutProduct(state[name], product.id);
      }
    });
    on.addCase(f.resetOwnProducts, (state) => {
      // Overwrites just the keys of `emptyTabs`. The rest of the profile state stays.
      Object.assign(state, emptyTabs);
    });
    on.addCase(f.setStateActiveTab, (state, { payload }) => {
      state.activeTab = payload.tab;
    });

    on.addCase(f.appendProduct, (state, { payload: { tab, newProduct } }) => {
      add(state, tab, (list) => withNew(list, newProduct));
    });
    on.addCase(f.republishProduct.done, (state, { payload: { productId, product } }) => {
      // The old product remembers its successor, while the new one joins the products on sale.
      change(state, productId, () => ({ republished_as: product }));
      add(state, 'sellingProducts', (list) => withNew(list, product));
    });
    on.addCase(f.deleteProduct.done, (state, { payload: { productId } }) => remove(state, productId));
    const moves = [
      { on: f.pauseProduct.done, target: 'pausedProducts', status: 'STATUS_PAUSED' },
      { on: f.resumeProduct.done, target: 'sellingProducts', status: 'STATUS_LIVE' },
    ] as const;
    for (const { on: done, target, status } of moves) {
      on.addCase(done, (state, { payload: { tab, productId, total } }) => {
        const product = state[tab].products.find(({ id }) => id === productId);
        // Without the product in the tab that the caller named there is nothing to move, so all
        // the tabs stay unchanged.
        if (!product) return;
        // It has to be looked up before this, because afterwards no tab contains it. Removing it
        // everywhere first also prevents a duplicate in the target tab.
        remove(state, productId);
        add(state, target, (list) => withMoved(list, { ...product, status }, total));
      });
    }

    // The product leaves the tab of products with an offer, but it stays in the tab of products on sale.
    const answer = (
      state: ProfileState,
      productId: number,
      to: (product: ProductRecord) => Partial<ProductRecord>,
    ) => {
      // `change` then reaches the copies that are left, such as the one among the products on
      // sale.
      state.saleProducts = withoutProduct(state.saleProducts, productId);
      change(state, productId, to);
    };
    on.addCase(f.acceptOffer.done, (state, { payload: { productId, since } }) =>
      answer(state, productId, (product) => agreed(product, since)),
    );
    // The counter value goes along as a third argument, which an accepted offer doesn't have.
    on.addCase(f.counterOffer.done, (state, { payload: { productId, since, value } }) =>
      answer(state, productId, (product) => agreed(product, since, value)),
    );
    on.addCase(f.rejectOffer.done, (state, { payload: { productId } }) =>
      answer(state, productId, () => ({ offers: [] })),
    );

    on.addCase(f.changePrice.done, (state, { payload: { productId, data } }) =>
      change(state, productId, (product) => newPrice(product, data.value)),
    );
    on.addCase(f.changeStock.done, (state, { payload: { productId, data } }) =>
      change(state, productId, () => ({ stock: data.value })),
    );
    on.addCase(f.updateProduct, (state, { payload: { data } }) => {
      change(state, data.id, () => data);
      // A new price has ended the offers.
      if (!data.offers?.length) state.saleProducts = withoutProduct(state.saleProducts, data.id);
    });
    on.addCase(f.changeMassiveProductPrice.done, (state, { successful }) => {
      for (const { id, original_price, selling_price, final_price } of successful) {
        // Copies the three prices and nothing else, so the offers and the stock of the loaded
        // product survive.
        change(state, id, () => ({ original_price, selling_price, final_price }));
      }
    });
    on.addCase(changeMassiveProductSku.done, (state, { products }) => {
      // Indexed by id, so each tab is gone through once. A product that isn't in the answer stays
      // as it is, and the others are replaced as a whole.
      const changed = new Map(products.map((product) => [product.id, product]));
      for (const tab of [state.sellingProducts, state.saleProducts]) {
        tab.products = tab.products.map((product) => changed.get(product.id) ?? product);
      }
    });
  },
};
