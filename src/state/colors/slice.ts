/*
 * Stores the loaded colors, where each successful load replaces the whole list.
 */
import type { ColorRecord } from '~/base/records/catalogue';
import { latestOf, sliceOf } from '../core/sliceOf';
import * as f from './families';

interface ColorsState {
  /**
   * Missing at first, because the initial state has only `colors`.
   */
  status?: string;
  colors: ColorRecord[];
}

export const colorsSlice = sliceOf<ColorsState>({ colors: [] }, [
  {
    cases: (on) => {
      on.addCase(f.getColors.done, (state, { payload }) => {
        state.colors = payload;
      });
    },
  },
  latestOf(f),
]);
