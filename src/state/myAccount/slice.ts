import type { BalanceRecord } from '~/base/records/money';
import { sliceOf } from '../core/sliceOf';
import * as f from './families';
import { withOlder, type AccountMovement } from './movements';

export interface MyAccountState {
  status: string | null;
  loading: boolean;
  /** Empty until it is asked for. */
  financialTotals: BalanceRecord | { total?: undefined };
  /** Newest first. They have no ids. */
  financialRecords: AccountMovement[];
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
        const held = reset ? [] : state.financialRecords;
        state.financialRecords = withOlder(held, records, state.financialTotals.total ?? 0);
      });
    },
    flags: { loading: [f.getFinancialTotals, f.getFinancialRecords, f.createWithdrawal] },
  },
]);
