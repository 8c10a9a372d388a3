import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { saveSearch, saveSearchText, saveTab, type SearchTab } from './creators';

interface SearchesState {
  /** The last five searches of each kind, the newest first. */
  products: string[];
  closets: string[];
  tab: SearchTab;
  searchText: string | null;
}
const initial: SearchesState = {
  products: [],
  closets: [],
  tab: 'products',
  searchText: null,
};

/** The recent searches, and the tab and text of the present one. */
export const searchesSlice = createReducer(initial, (on) => {
  on.addCase(saveSearch, (state, { payload: { search, location } }) => {
    const others = state[location].filter((older) => older !== search);
    state[location] = [search, ...others].slice(0, 5);
  });
  on.addMatcher(isAnyOf(saveTab, saveSearchText), (state, { payload }) => {
    Object.assign(state, payload);
  });
});
