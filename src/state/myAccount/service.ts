import { query } from '~/base/address';
import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { member, own } from '../core/member';

// The server has two words: "financial" and "financials".
export const myAccountService = {
  getFinancialTotals: () => member.get<BalanceRecord>(own`/financial/totals`),
  getFinancialRecords: (offset: number, pageSize: number) =>
    member.get<FinancialRecord[]>(own`/financial/records` + query({ offset, pageSize })),
  /** Digits, as they were typed. */
  createWithdrawal: (value: string) => member.post<unknown>(own`/financials/withdrawals`, { value }),
};
