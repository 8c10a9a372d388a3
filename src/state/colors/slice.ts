import type { ColorRecord } from '~/base/records/catalogue';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface ColorsState {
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
    named: [f.getColors],
  },
]);
