import { roundCents } from '~/base/money';
import type { FinancialRecord } from '~/base/records/money';

/** A movement, with the balance of the account after it. */
export interface AccountMovement extends FinancialRecord {
  balance: number;
}

/** Adds older movements to a list, each with its balance. The balance after the newest movement is `total`. */
export function withOlder(
  list: readonly AccountMovement[],
  older: readonly FinancialRecord[],
  total: number,
): AccountMovement[] {
  const last = list.at(-1);
  let balance = last ? last.balance - last.value : total;
  const added = older.map((movement) => {
    const followed = { ...movement, balance: roundCents(balance) };
    balance -= movement.value;
    return followed;
  });
  return [...list, ...added];
}
