import { list, record } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { myAccountService } from './service';

export const getFinancialTotals = creator(f.getFinancialTotals, () => ({
  call: myAccountService.getFinancialTotals,
  expect: 200,
  done: (body) => ({ payload: record(body) }),
}));
export const getFinancialRecords = creator(f.getFinancialRecords, (offset: number, pageSize: number) => ({
  call: () => myAccountService.getFinancialRecords(offset, pageSize),
  expect: 200,
  done: (body) => ({ payload: { records: list(body), reset: offset === 0 } }),
  list: { append: offset > 0 },
}));
/** The server holds it until a PIN confirms it. */
export const createWithdrawal = creator(f.createWithdrawal, (amount: string) => ({
  call: () => myAccountService.createWithdrawal(amount),
  expect: [200, 204],
}));
