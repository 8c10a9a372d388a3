import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { family } from '../core/family';

export const getFinancialTotals = family<{ payload: BalanceRecord }>()(
  'MY_ACCOUNT::GET_FINANCIAL_TOTALS_REQUESTED',
  'MY_ACCOUNT::GET_FINANCIAL_TOTALS_SUCCESSFULL',
  'MY_ACCOUNT::GET_FINANCIAL_TOTALS_ERRORED',
);
/** A page of the movements. With `reset` it is the first page and replaces the list. */
export const getFinancialRecords = family<{ payload: { records: FinancialRecord[]; reset: boolean } }>()(
  'MY_ACCOUNT::GET_FINANCIAL_RECORDS_REQUESTED',
  'MY_ACCOUNT::GET_FINANCIAL_RECORDS_SUCCESSFULL',
  'MY_ACCOUNT::GET_FINANCIAL_RECORDS_ERRORED',
);
