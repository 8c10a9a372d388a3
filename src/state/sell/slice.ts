import { createReducer, current } from '@reduxjs/toolkit';
import { isUnsure } from '../core/ask';
import * as f from './families';
import { draftOf, emptyDraft, uploadOf, type SellState } from './state';

const initial: SellState = { ...emptyDraft, uploads: [], published: [], news: null };

/**
 * Before another draft becomes the present one: if this one was sent, its latest changes stay with the upload. It goes to
 * the end, so that the seller finds another failed one first the next time.
 */
function keepChanges(state: SellState) {
  const upload = uploadOf({ sell: state });
  if (!upload) return;
  upload.draft = draftOf(current(state));
  state.uploads = [...state.uploads.filter((one) => one !== upload), upload];
}

export const sellSlice = createReducer(initial, (on) => {
  on.addCase(f.publish.requested, (state) => {
    const upload = uploadOf({ sell: state });
    if (upload) upload.state = 'running';
    else state.uploads.push({ draft: draftOf(current(state)), state: 'running' });
  });
  // When an upload ends, the seller may have left its draft and started another one, which must not change.
  on.addCase(f.publish.done, (state, { sent, publishedId, product, lacksChanges }) => {
    if (state.key === sent.key) Object.assign(state, emptyDraft, { publishedId });
    state.uploads = state.uploads.filter(({ draft }) => draft.key !== sent.key);
    state.published.push(publishedId);
    state.news = { sent, product, lacksChanges };
  });
  on.addCase(f.publish.errored, (state, action) => {
    const { attempt, error } = action;
    const upload = uploadOf({ sell: state }, attempt.draft.key);
    if (!upload) return;
    upload.state = isUnsure(action) ? 'unknown' : 'failed';
    // If nothing was sent this time, the try before may still have been successful.
    if (attempt.isSent || !upload.attempt) upload.attempt = attempt;
    state.news = { sent: attempt.draft, state: upload.state, error };
  });
  on.addCase(f.resumeFailed, (state, { key }) => {
    const failed = state.uploads.filter((upload) => upload.state === 'failed');
    const upload = failed.find(({ draft }) => draft.key === key) ?? failed[0];
    keepChanges(state);
    Object.assign(state, upload?.draft);
  });
  on.addCase(f.dropFailed, (state, { key }) => {
    state.uploads = state.uploads.filter(({ draft }) => draft.key !== key);
    if (state.key === key) Object.assign(state, emptyDraft);
  });

  on.addCase(f.selectImages, (state, { images, key }) => {
    if (key === undefined) return void (state.images = images);
    keepChanges(state);
    Object.assign(state, emptyDraft, { images, key });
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
