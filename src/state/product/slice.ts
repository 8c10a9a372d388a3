import type { Action } from '@reduxjs/toolkit';
import type { ProductRecord } from '~/base/records/product';
import type { Problem } from '../core/failure';
import { pageAfter, withAnswer } from '../core/paging';
import { sliceOf, type Subject } from '../core/sliceOf';
import * as f from './families';
import { selected } from './selectedCases';
import { initial, type ProductState } from './state';

/** Those whose failures the screens tell. */
const told = [
  f.getProducts,
  f.getProductById,
  f.getUserPublicStats,
  f.getUserReceivedReviews,
  f.getProductComments,
  f.sendOfferToProduct,
  f.getProductsByUserId,
  f.getRelatedProducts,
  f.estimateShippingCost,
  f.addBuyerComment,
  f.editProduct,
  f.editProductImages,
  f.addToWaitingList,
];

const listing: Subject<ProductState> = {
  cases: (on) => {
    on.addCase(f.getProducts.done, (state, { payload: { products, append } }) => {
      state.products = withAnswer(state.products, products, append);
      state.page = pageAfter(state.page, append);
    });
    on.addCase(f.resetProducts, (state) => {
      state.products = {};
      state.page = 1;
    });
    on.addCase(f.saveFilters, (state, { payload, from = state.filtersFrom }) => {
      state.buyFilters = payload;
      state.filtersFrom = from;
      state.page = 1;
    });
    on.addCase(f.saveSort, (state, { payload }) => {
      state.buySort = payload;
      state.page = 1;
    });
  },
  named: [f.saveFilters, f.saveSort],
};

/** The product that is being edited or published. */
const edited: Subject<ProductState> = {
  cases: (on) => {
    on.addCase(f.setEditableProduct, (state, { payload }) => {
      state.editableProduct = { ...state.editableProduct, ...payload };
    });
    on.addCase(f.replaceEditableProduct, (state, { payload }) => {
      state.editableProduct = state.savedProduct = payload;
    });
    // An answer may come when another product is being edited already.
    const isEdited = (state: ProductState, { id }: ProductRecord) => state.editableProduct?.id === id;
    on.addCase(f.editProduct.done, (state, { payload }) => {
      if (isEdited(state, payload)) state.editableProduct = state.savedProduct = payload;
    });
    // What was changed besides isn't saved yet.
    on.addCase(f.editProductImages.done, (state, { payload }) => {
      const { status, main_image, secondary_images } = payload;
      if (isEdited(state, payload))
        Object.assign(state.editableProduct!, { status, main_image, secondary_images });
    });
    on.addCase(f.getProductsToPriceSuggestion.done, (state, { payload }) => {
      const { facets, total } = payload.productsToPriceSuggestion;
      state.productsToPriceSuggestion = { facets, total };
    });
  },
  flags: { loading: [f.getProductsToPriceSuggestion.done] },
  named: [f.changeMassiveProductSku],
};

const failures: Subject<ProductState> = {
  cases: (on) => {
    for (const { requested, errored } of told) {
      on.addCase(requested.type, (state) => {
        state.errorMessage = null;
      });
      on.addCase(errored.type, (state, { payload }: Action & { payload?: Problem }) => {
        state.errCode = payload?.errCode ?? null;
        state.errorMessage = payload?.errMessage ?? 'Algo no salió bien';
      });
    }
  },
  flags: { loading: told },
};

/** The listing of the shop, the products that were opened and the one that is being edited. */
export const productSlice = sliceOf(initial, [listing, selected, edited, failures]);
