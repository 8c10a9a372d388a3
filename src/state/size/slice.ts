import type { SizeRecord } from '~/base/records/catalogue';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface SizeState {
  status: string | null;
  loading: boolean;
  sizes: SizeRecord[];
}
const initial: SizeState = { status: null, loading: false, sizes: [] };

export const sizeSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getSizes.done, (state, { payload }) => {
        state.sizes = payload;
      });
    },
    flags: { loading: [f.getSizes] },
  },
]);
