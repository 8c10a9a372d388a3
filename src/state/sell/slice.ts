import { createReducer } from '@reduxjs/toolkit';
import { isUnsure } from '../core/ask';
import * as f from './families';
import { emptyDraft, type SellState, type UploadEnd } from './state';

const initial: SellState = { ...emptyDraft, uploading: [], failed: [], published: [], lastEnd: null };

const endUpload = (state: SellState, end: UploadEnd) => {
  state.uploading = state.uploading.filter((key) => key !== end.sent.key);
  state.lastEnd = end;
};

export const sellSlice = createReducer(initial, (on) => {
  on.addCase(f.publish.requested, (state) => {
    state.uploading.push(state.key);
  });
  // When an upload ends, the seller may have left its draft and started another one, which must not change.
  on.addCase(f.publish.done, (state, { sent, publishedId, lacksChanges }) => {
    if (state.key === sent.key) Object.assign(state, emptyDraft, { publishedId });
    state.published.push(publishedId);
    endUpload(state, { sent, lacksChanges });
  });
  on.addCase(f.publish.errored, (state, action) => {
    const { sent } = action;
    const error = { ...action.error, unsure: isUnsure(action) };
    if (state.key === sent.key) state.error = error;
    else state.failed.push({ ...sent, error });
    endUpload(state, { sent, error });
  });
  on.addCase(f.resumeFailed, (state, { key }) => {
    const draft = state.failed.find((one) => one.key === key) ?? state.failed[0];
    Object.assign(state, draft, { failed: state.failed.filter((one) => one !== draft) });
  });

  on.addCase(f.selectImages, (state, { images, key }) => {
    Object.assign(state, key === undefined ? { images } : { ...emptyDraft, images, key });
  });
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
  on.addCase(f.setPrices, (state, { original: paid, selling }) => {
    Object.assign(state, { originalPrice: paid, sellingPrice: selling });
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
