import { createReducer, original } from '@reduxjs/toolkit';
import * as f from './families';
import type { SellPhoto } from './photo';
import { emptyDraft, type SellDraft } from './state';

/** What a publication came to matters to the draft only while the draft still holds the photos that were sent. */
const holds = (state: SellDraft, images: SellPhoto[]) => original(state)?.images === images;

export const sellSlice = createReducer(emptyDraft, (on) => {
  on.addCase(f.publish.requested, (state, { type }) => {
    state.publishingStatus = type;
    state.uploading = state.images;
  });
  on.addCase(f.publish.done, (state, { type, images, publishedId }) =>
    holds(state, images) ? { ...emptyDraft, publishingStatus: type, publishedId } : undefined,
  );
  on.addCase(f.publish.errored, (state, { type, images, error }) => {
    if (holds(state, images)) Object.assign(state, { publishingStatus: type, uploading: null, error });
  });

  on.addCase(f.selectImages, (state, { images }) => {
    state.images = images;
  });
  on.addCase(f.selectCategory, (state, { category }) => {
    state.selectedCategory = category;
  });
  on.addCase(f.selectSubCategory, (state, { subcat }) => {
    state.selectedSubCategory = subcat;
  });
  on.addCase(f.selectSubSubCategory, (state, { subsubcat }) => {
    state.selectedSubSubCategory = subsubcat;
  });
  on.addCase(f.setPrices, (state, { original: paid, selling, sellingPriceForYou }) => {
    Object.assign(state, { originalPrice: paid, sellingPrice: selling, sellingPriceForYou });
  });
  // These carry the field under its own name.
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
