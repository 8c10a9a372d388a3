/*
 * Makes the account requests and turns their checked bodies into payloads for the slice. The
 * totals should be in the state before the first movements arrive: the slice counts the balances
 * down from `total`, and from 0 without it.
 */
import { ask } from '../core/ask';
import { amounts, list } from '../core/body';
import { creator } from '../core/request';
import * as f from './families';
import { myAccountService } from './service';

export const getFinancialTotals = creator(f.getFinancialTotals, () => ({
  call: myAccountService.getFinancialTotals,
  expect: 200,
  done: (body) => ({
    payload: amounts(
      body,
      'total',
      'ready',
      'cooldown',
      'cooldownFromSales',
      'cooldownFromChanges',
      'pending',
    ),
  }),
}));
export const getFinancialRecords = creator(f.getFinancialRecords, (offset: number, pageSize: number) => ({
  call: () => myAccountService.getFinancialRecords(offset, pageSize),
  expect: 200,
  // With pages of 20, offset 0 replaces the list, while offset 20 continues it.
  done: (body) => ({ payload: { records: list(body, 'type', 'value'), reset: offset === 0 } }),
  list: { append: offset > 0 },
}));
/** Requests a withdrawal. The server makes it only after the user has confirmed it with a PIN. */
export const createWithdrawal = (amount: string) =>
  ask(() => myAccountService.createWithdrawal(amount), undefined, [200, 204]);
