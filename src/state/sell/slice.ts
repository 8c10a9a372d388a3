import { createReducer } from '@reduxjs/toolkit';
import { isUnsure } from '../core/ask';
import * as f from './families';
import { emptyDraft, type SellDraft } from './state';

/** Whether the seller has started another draft since. The result of this upload must not change that one. */
const isOther = ({ key, images }: SellDraft, sent: SellDraft) => key !== sent.key && images.length > 0;

export const sellSlice = createReducer(emptyDraft, (on) => {
  on.addCase(f.publish.requested, (state) => {
    state.uploading = state.key;
  });
  on.addCase(f.publish.done, (state, { sent, publishedId }) =>
    isOther(state, sent) ? undefined : { ...emptyDraft, publishedId },
  );
  on.addCase(f.publish.errored, (state, action) => {
    const error = { ...action.error, key: action.sent.key, unsure: isUnsure(action) };
    if (isOther(state, action.sent)) return { ...state, error };
    // Keeps what the seller has changed during the upload. If she has left the draft, it comes back.
    const draft = state.key === action.sent.key ? state : action.sent;
    return { ...draft, uploading: null, error };
  });

  on.addCase(f.selectImages, (state, { images, key }) =>
    key === undefined ? { ...state, images } : { ...emptyDraft, images, key },
  );
  on.addCase(f.selectCategory, (state, { category }) => {
    state.selectedCategory = category;
  });
  on.addCase(f.selectSubCategory, (state, { subcat }) => {
    state.selectedSubCategory = subcat;
  });
  on.addCase(f.selectSubSubCategory, (state, { subsubcat }) => {
    // Each kind of product has tags of its own.
    if (state.selectedSubSubCategory?.id !== subsubcat?.id) state.tags = [];
    state.selectedSubSubCategory = subsubcat;
  });
  on.addCase(f.setPrices, (state, { original: paid, selling, sellingPriceForYou }) => {
    Object.assign(state, { originalPrice: paid, sellingPrice: selling, sellingPriceForYou });
  });
  // Each of these actions has a field with the same name as in the draft.
  for (const step of [
    f.selectBrand,
    f.selectSize,
    f.selectCondition,
    f.setDescription,
    f.setStock,
    f.setSku,
    f.setPartnerRelation,
    f.setTags,
    f.setColor,
  ]) {
    on.addCase(step.type, (state, { type, ...field }) => {
      Object.assign(state, field);
    });
  }
});
