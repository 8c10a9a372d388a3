import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';

export interface MyAccountState {
  status: string | null;
  loading: boolean;
  financialTotals: Partial<BalanceRecord>;
  /** Newest first. They have no ids. */
  financialRecords: FinancialRecord[];
}
const initial: MyAccountState = { status: null, loading: false, financialTotals: {}, financialRecords: [] };

/** The money in the user's account. */
export const myAccountSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(f.getFinancialTotals.done, (state, { payload }) => {
        state.financialTotals = payload;
      });
      on.addCase(f.getFinancialRecords.done, (state, { payload: { records, reset } }) => {
        state.financialRecords = reset ? records : [...state.financialRecords, ...records];
      });
    },
    flags: { loading: [f.getFinancialTotals, f.getFinancialRecords, f.createWithdrawal] },
  },
]);
