import type { ProductRecord } from '~/base/records/product';
import { withPage } from '../core/paging';
import { changeMassiveProductSku } from '../product/families';
import type { Subject } from '../core/sliceOf';
import * as f from './ownProductFamilies';
import type { ProfileState } from './state';
import { emptyTabs, newPrice, withMoved, withNew, without, type Tab } from './tabs';

/** Changes one product of a tab, where it is loaded. */
function change(tab: Tab, id: number, to: (product: ProductRecord) => Partial<ProductRecord>) {
  const product = tab.products.find((one) => one.id === id);
  if (product) Object.assign(product, to(product));
}

/** What the seller sells, tab by tab. */
export const ownProducts: Subject<ProfileState> = {
  cases: (on) => {
    on.addCase(f.getMyProducts.done, (state, { payload: { products, tab, append, page } }) => {
      state[tab] = { page, products: withPage(state[tab].products, products, append) };
    });
    on.addCase(f.getMyOfferProducts.done, (state, { payload: { products, append, page } }) => {
      state.saleProducts = { page, products: withPage(state.saleProducts.products, products, append) };
    });
    on.addCase(f.resetProducts, (state) => {
      Object.assign(state, emptyTabs);
    });
    on.addCase(f.setStateActiveTab, (state, { payload }) => {
      state.activeTab = payload.tab;
    });

    on.addCase(f.appendProduct, (state, { payload: { tab, newProduct } }) => {
      state[tab].products = withNew(state[tab].products, newProduct);
    });
    on.addCase(f.republishProduct.done, (state, { payload: { productId, product } }) => {
      change(state.soldProducts, productId, () => ({ republished_as: product }));
      state.sellingProducts.products = withNew(state.sellingProducts.products, product);
    });
    on.addCase(f.deleteProduct.done, (state, { payload: { tab, productId } }) => {
      state[tab].products = without(state[tab].products, productId);
    });
    const moves = [
      { on: f.pauseProduct.done, target: 'pausedProducts', status: 'STATUS_PAUSED' },
      { on: f.resumeProduct.done, target: 'sellingProducts', status: 'STATUS_LIVE' },
    ] as const;
    for (const { on: done, target, status } of moves) {
      on.addCase(done, (state, { payload: { tab, productId, total } }) => {
        const product = state[tab].products.find(({ id }) => id === productId);
        if (!product) return;
        state[tab].products = without(state[tab].products, productId);
        state[target].products = withMoved(state[target].products, { ...product, status }, total);
      });
    }
    for (const { done } of [f.acceptOffer, f.rejectOffer, f.counterOffer]) {
      on.addCase(done, (state, { payload }) => {
        state.saleProducts.products = without(state.saleProducts.products, payload.productId);
      });
    }

    on.addCase(f.changePrice.done, (state, { payload: { tab, productId, data } }) =>
      change(state[tab], productId, (product) => newPrice(product, data.value)),
    );
    on.addCase(f.changeStock.done, (state, { payload: { tab, productId, data } }) =>
      change(state[tab], productId, () => ({ stock: data.value })),
    );
    on.addCase(f.updateProduct, (state, { payload: { tab, data } }) => {
      const { id, title, size, main_image, selling_price: final_price } = data;
      change(state[tab], id, () => ({ title, size, main_image, final_price }));
    });
    on.addCase(f.changeMassiveProductPrice.done, (state, { successful, failed }) => {
      for (const { id, original_price, selling_price, final_price } of successful) {
        change(state.sellingProducts, id, () => ({ original_price, selling_price, final_price }));
      }
      state.massiveEditingResults = { successful, failed };
    });
    on.addCase(f.changeMassiveProductPrice.errored, (state, { error }) => {
      state.massiveEditingResults = { successful: [], failed: [], error };
    });
    on.addCase(changeMassiveProductSku.done, (state, { products }) => {
      const changed = new Map(products.map((product) => [product.id, product]));
      const { sellingProducts } = state;
      sellingProducts.products = sellingProducts.products.map(
        (product) => changed.get(product.id) ?? product,
      );
    });
  },
  flags: { loadingProducts: [f.getMyProducts, f.getMyOfferProducts] },
  named: [
    f.deleteProduct,
    f.pauseProduct,
    f.resumeProduct,
    f.republishProduct,
    f.changePrice,
    f.changeStock,
    f.changeMassiveProductPrice,
    f.acceptOffer,
    f.rejectOffer,
    f.counterOffer,
    changeMassiveProductSku.done,
    f.updateProduct,
  ],
};
