import { roundCents } from '~/base/money';
import type { FinancialRecord } from '~/base/records/money';

/** A movement with the balance that followed it. */
export interface AccountMovement extends FinancialRecord {
  balance: number;
}

/** Adds older movements to a list. The newest of all led to the present total. */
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
