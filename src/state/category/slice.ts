import { createReducer, type Action } from '@reduxjs/toolkit';
import type { CategoryNode } from '~/base/records/catalogue';
import * as f from './families';

interface CategoryState {
  /** The tree of all categories. Null until it is loaded for the first time. */
  categoryStruct: CategoryNode[] | null;
  brandsAndSizes: f.BrandsAndSizes;
  /** The id of the kind of product to which `brandsAndSizes` belongs. */
  listsOf: string;
  /** Whether the last request for `brandsAndSizes` failed. */
  listsFailed: boolean;
}
const initial: CategoryState = {
  categoryStruct: null,
  brandsAndSizes: { brands: [], sizes: [], tags: [] },
  listsOf: '',
  listsFailed: false,
};

export const categorySlice = createReducer(initial, (on) => {
  on.addCase(f.retrieveCategories.done, (state, { struct }) => {
    state.categoryStruct = struct;
  });
  on.addCase(f.getBrandsAndSizes.done, (state, { brandsAndSizes, of }) => {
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
