/*
 * Holds the loaded sizes: a successful load replaces the whole list, while a request or an error
 * changes nothing.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { SizeRecord } from '~/base/records/catalogue';
import * as f from './families';

interface SizeState {
  sizes: SizeRecord[];
}
const initial: SizeState = { sizes: [] };

export const sizeSlice = createReducer(initial, (on) => {
  on.addCase(f.getSizes.done, (state, { payload }) => {
    state.sizes = payload;
  });
});
