/*
 * Builds the paths and parameters of the account requests and sends them through `member`.
 * Failures aren't caught and bodies aren't checked here, so the callers have to do both.
 */
import { query } from '~/base/address';
import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { member, own } from '../core/member';
import { getToken } from '../core/session';

// Some paths have "financial", others "financials".
export const myAccountService = {
  getFinancialTotals: () => member.get<BalanceRecord>(own`/financial/totals`),
  getFinancialRecords: (offset: number, pageSize: number) =>
    member.get<FinancialRecord[]>(own`/financial/records` + query({ offset, pageSize })),
  /** `value` is a text of digits. */
  createWithdrawal: (value: string) =>
    member.post<unknown>(own`/financials/withdrawals`, { value }, { signIn: getToken() }),
};
