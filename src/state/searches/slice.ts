import { createReducer } from '@reduxjs/toolkit';
import { saveFrom, type SearchOrigin } from './creators';

export interface SearchesState {
  pageFrom: SearchOrigin | null;
}

export const searchesSlice = createReducer<SearchesState>({ pageFrom: null }, (on) => {
  on.addCase(saveFrom, (state, { payload }) => {
    state.pageFrom = payload.pageFrom;
  });
});
