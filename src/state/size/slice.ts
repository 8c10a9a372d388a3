import { createReducer } from '@reduxjs/toolkit';
import type { SizeRecord } from '~/base/records/catalogue';
import { track } from '../core/track';
import * as f from './families';

export interface SizeState {
  status: string | null;
  loading: boolean;
  sizes: SizeRecord[];
}
const initial: SizeState = { status: null, loading: false, sizes: [] };

export const sizeSlice = createReducer(initial, (on) => {
  on.addCase(f.getSizes.done, (state, { payload }) => {
    state.sizes = payload;
  });
  track(on, { loading: [f.getSizes] });
});
