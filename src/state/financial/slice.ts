import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface FinancialState {
  status: string | null;
  loading: boolean;
  /** Where money may be paid out to. */
  banks: { name: string }[];
}
const initial: FinancialState = { status: null, loading: false, banks: [] };

export const financialSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getBankList.done, (state, { payload }) => {
        state.banks = payload.data;
      });
    },
    flags: { loading: [f.getBankList] },
  },
]);
