import { createReducer } from '@reduxjs/toolkit';
import type { CategoryNode } from '~/base/records/catalogue';
import * as f from './families';

export interface CategoryState {
  /** The type of the last load that worked; that of a request for the tree while any runs, and after a failure. */
  status: string;
  /** The tree: categories, their sub-categories and what lies below; null until it is loaded for the first time. */
  categoryStruct: CategoryNode[] | null;
  brandsAndSizes: f.BrandsAndSizes;
}
const initial: CategoryState = {
  status: '',
  categoryStruct: null,
  brandsAndSizes: { brands: [], sizes: [], tags: [] },
};

export const categorySlice = createReducer(initial, (on) => {
  for (const { requested, errored } of [f.retrieveCategories, f.getBrandsAndSizes]) {
    for (const { type } of [requested, errored]) {
      on.addCase(type, (state) => {
        state.status = f.retrieveCategories.requested.type;
      });
    }
  }
  on.addCase(f.retrieveCategories.done, (state, { type, struct }) => {
    state.status = type;
    state.categoryStruct = struct;
  });
  on.addCase(f.getBrandsAndSizes.done, (state, { type, brandsAndSizes }) => {
    state.status = type;
    state.brandsAndSizes = brandsAndSizes;
  });
});
