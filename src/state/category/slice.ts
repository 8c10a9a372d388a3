import { createReducer, type Action } from '@reduxjs/toolkit';
import type { CategoryNode } from '~/base/records/catalogue';
import * as f from './families';

export interface CategoryState {
  /** The type of the last load that worked; that of a request for the tree while any runs, and after a failure. */
  status: string;
  /** The tree: categories, their sub-categories and what lies below; null until it is loaded for the first time. */
  categoryStruct: CategoryNode[] | null;
  brandsAndSizes: f.BrandsAndSizes;
  /** The id of the kind of product whose lists these are. */
  listsOf: string;
  /** Those that were asked for last did not come. */
  listsFailed: boolean;
}
const initial: CategoryState = {
  status: '',
  categoryStruct: null,
  brandsAndSizes: { brands: [], sizes: [], tags: [] },
  listsOf: '',
  listsFailed: false,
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
  on.addCase(f.getBrandsAndSizes.done, (state, { type, brandsAndSizes, of }) => {
    state.status = type;
    state.brandsAndSizes = brandsAndSizes;
    state.listsOf = of;
  });
  on.addMatcher(
    ({ type }: Action) => Object.values(f.getBrandsAndSizes).some((step) => step.type === type),
    (state, { type }) => {
      state.listsFailed = type === f.getBrandsAndSizes.errored.type;
    },
  );
});
