import { createReducer } from '@reduxjs/toolkit';
import * as f from './families';

interface FinancialState {
  /** Where money may be paid out to. */
  banks: { name: string }[];
}
const initial: FinancialState = { banks: [] };

export const financialSlice = createReducer(initial, (on) => {
  on.addCase(f.getBankList.done, (state, { payload }) => {
    state.banks = payload.data;
  });
});
