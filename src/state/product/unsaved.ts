/*
 * Keeps the edits and photos of products that couldn't be saved, with one entry per product. A new
 * failure merges into the product's entry, and each half is dropped once it is saved or taken back
 * into editing.
 */
import type { SliceCases } from '../core/sliceOf';
import * as f from './families';
import type { ProductState } from './state';

/** Removes the changes or the photos of a product, because they are saved or being edited again. */
function drop(state: ProductState, productId: number, what: 'changes' | 'photos') {
  for (const one of state.unsaved) if (one.product.id === productId) delete one[what];
  // An entry stays while it has either half. Without its changes it is judged by its photos, and
  // with neither it goes.
  state.unsaved = state.unsaved.filter(({ changes, photos }) => changes ?? photos);
}

/** Changes of products on sale that failed to be saved. */
export const unsaved: SliceCases<ProductState> = {
  cases: (on) => {
    on.addCase(f.keepUnsaved, (state, { payload }) => {
      const isSame = ({ product }: f.Unsaved) => product.id === payload.product.id;
      // A half that this payload doesn't mention survives from the older entry. The merged entry
      // moves to the end and counts as not yet told.
      state.unsaved = [
        ...state.unsaved.filter((one) => !isSame(one)),
        { ...state.unsaved.find(isSame), ...payload, isTold: false },
      ];
    });
    on.addCase(f.unsavedTold, (state, { payload: { productId } }) => {
      for (const one of state.unsaved) if (one.product.id === productId) one.isTold = true;
    });
    on.addCase(f.photosTaken, (state, { payload: { productId } }) => drop(state, productId, 'photos'));
    on.addCase(f.editProductImages.done, (state, { payload: { id } }) => drop(state, id, 'photos'));
    on.addCase(f.editProduct.done, (state, { payload: { id } }) => drop(state, id, 'changes'));
    on.addCase(f.replaceEditableProduct, (state, { payload: { id } }) => drop(state, id, 'changes'));
  },
};
