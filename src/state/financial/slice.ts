import { createReducer } from '@reduxjs/toolkit';
import * as f from './families';

interface FinancialState {
  /** The banks that the user can choose for her payouts. */
  banks: { name: string }[];
}
const initial: FinancialState = { banks: [] };

export const financialSlice = createReducer(initial, (on) => {
  on.addCase(f.getBankList.done, (state, { payload }) => {
    state.banks = payload.data;
  });
});
