import { query } from '~/base/address';
import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { mine } from '../core/mine';

// The server has two words: "financial" and "financials".
export const myAccountService = {
  getFinancialTotals: () => mine.get<BalanceRecord>('/financial/totals'),
  getFinancialRecords: (offset: number, pageSize: number) =>
    mine.get<FinancialRecord[]>(`/financial/records${query({ offset, pageSize })}`),
  /** Digits, as they were typed. */
  createWithdrawal: (value: string) => mine.post<unknown>('/financials/withdrawals', { value }),
};
