import { createReducer } from '@reduxjs/toolkit';
import type { CategoryNode } from '../../base/records/catalogue';
import { retrieveCategories } from './families';

export interface CategoryState {
  /** The type of the last load that worked; that of a request while one runs, and after one that failed. */
  status: string;
  /** The tree: categories, their sub-categories and what lies below; null until it is loaded for the first time. */
  categoryStruct: CategoryNode[] | null;
}
const initial: CategoryState = { status: '', categoryStruct: null };

export const categorySlice = createReducer(initial, (on) => {
  for (const type of [retrieveCategories.requested, retrieveCategories.errored]) {
    on.addCase(type, (state) => {
      state.status = retrieveCategories.requested.type;
    });
  }
  on.addCase(retrieveCategories.done, (state, { type, struct }) => {
    state.status = type;
    state.categoryStruct = struct;
  });
});
