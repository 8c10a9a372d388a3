import { createReducer } from '@reduxjs/toolkit';
import type { ColorRecord } from '~/base/records/catalogue';
import { track } from '../core/track';
import * as f from './families';

export interface ColorsState {
  status?: string;
  colors: ColorRecord[];
}

export const colorsSlice = createReducer<ColorsState>({ colors: [] }, (on) => {
  on.addCase(f.getColors.done, (state, { payload }) => {
    state.colors = payload;
  });
  track(on, {}, Object.values(f.getColors));
});
