import type { ProductRecord } from '~/base/records/product';
import { filteredList } from '../core/filteredList';
import { sliceOf, type SliceCases } from '../core/sliceOf';
import * as f from './families';
import { selected } from './selectedCases';
import { initial, type ProductState } from './state';

const listing: SliceCases<ProductState> = {
  cases: filteredList('products', { ...f, get: f.getProducts, reset: f.resetProducts }),
  flags: { loading: [f.getProducts] },
};
const filters: SliceCases<ProductState> = {
  cases: (on) => {
    on.addCase(f.saveFilters, (state, { from = state.filtersFrom }) => {
      state.filtersFrom = from;
      state.page = 1;
    });
  },
};

/** The product that the seller is editing. */
const edited: SliceCases<ProductState> = {
  cases: (on) => {
    on.addCase(f.setEditableProduct, (state, { payload }) => {
      state.editableProduct = { ...state.editableProduct, ...payload };
    });
    on.addCase(f.replaceEditableProduct, (state, { payload }) => {
      state.editableProduct = payload;
    });
    // When the response arrives, the seller may already be editing another product.
    const isEdited = (state: ProductState, { id }: ProductRecord) => state.editableProduct?.id === id;
    on.addCase(f.editProduct.done, (state, { payload }) => {
      if (isEdited(state, payload)) state.editableProduct = payload;
    });
    // Only the photos were saved. The other changes of the seller stay unsaved.
    on.addCase(f.editProductImages.done, (state, { payload }) => {
      const { status, main_image, secondary_images } = payload;
      if (isEdited(state, payload))
        Object.assign(state.editableProduct!, { status, main_image, secondary_images });
    });
  },
  flags: { loading: [f.editProduct, f.editProductImages] },
};

/** The listing of the shop, the products that were opened and the one that is being edited. */
export const productSlice = sliceOf(initial, [listing, filters, selected, edited]);
