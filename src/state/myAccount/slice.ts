import { createReducer } from '@reduxjs/toolkit';
import type { BalanceRecord } from '~/base/records/money';
import * as f from './families';
import { withOlder, type AccountMovement } from './movements';

interface MyAccountState {
  /** Empty until it is loaded. */
  financialTotals: BalanceRecord | { total?: undefined };
  /** The newest comes first. Movements have no ids. */
  financialRecords: AccountMovement[];
}
const initial: MyAccountState = { financialTotals: {}, financialRecords: [] };

/** The money in the user's account. */
export const myAccountSlice = createReducer(initial, (on) => {
  on.addCase(f.getFinancialTotals.done, (state, { payload }) => {
    state.financialTotals = payload;
  });
  on.addCase(f.getFinancialRecords.done, (state, { payload: { records, reset } }) => {
    const held = reset ? [] : state.financialRecords;
    state.financialRecords = withOlder(held, records, state.financialTotals.total ?? 0);
  });
});
