import type { BalanceRecord, FinancialRecord } from '~/base/records/money';
import { stamp } from '../core/clock';
import { refuse } from '../core/refuse';
import type { Change, Money, Movement, Order, User } from '../data/model';
import { cents, sum } from './amounts';

const WEEK = 7 * 24 * 60 * 60 * 1000;

type SaleState = 'CREATED' | 'PENDING' | 'COOLDOWN' | 'READY';

/**
 * The state of the money from a sale. It counts once the parcel was handed in, and may be withdrawn a week
 * after the order was finished.
 */
export function saleState({ finalized, shipments }: Order): SaleState {
  if (!finalized) return shipments.at(-1)?.handedIn ? 'PENDING' : 'CREATED';
  return Date.now() - finalized.getTime() < WEEK ? 'COOLDOWN' : 'READY';
}

/**
 * What account money may be used for. Money from an exchange may only be spent, never withdrawn. For all
 * other money it depends on the state of the sale.
 */
export type Purpose = 'exchange' | SaleState;

const purposeOf = ({ from, order }: Money): Purpose =>
  from === 'exchange' ? 'exchange' : from === 'sale' && order ? saleState(order) : 'READY';

const left = ({ money }: User, purpose: Purpose) =>
  sum(money.map((one) => (purposeOf(one) === purpose ? one.left : 0)));

export function balanceOf(user: User): BalanceRecord {
  const [ready, cooldownFromSales, cooldownFromChanges, pending] = [
    left(user, 'READY'),
    left(user, 'COOLDOWN'),
    left(user, 'exchange'),
    left(user, 'PENDING'),
  ];
  const cooldown = sum([cooldownFromSales, cooldownFromChanges]);
  return {
    total: sum([ready, cooldown, pending]),
    ready,
    cooldown,
    cooldownFromSales,
    cooldownFromChanges,
    pending,
  };
}

/** What the user can spend in the marketplace. Money from sales that aren't finished doesn't count. */
export const creditOf = (user: User) => ({
  credit: sum([left(user, 'COOLDOWN'), left(user, 'READY')]),
  refunds: left(user, 'exchange'),
});

/** The changes that take an amount out of the account. Money for the first purpose is used up first. */
export function takeFrom(user: User, amount: number, ...purposes: Purpose[]): Change[] {
  let missing = amount;
  const changes = purposes.flatMap((purpose) =>
    user.money.flatMap((money) => {
      const value = Math.min(money.left, missing);
      if (purposeOf(money) !== purpose || value <= 0) return [];
      missing = cents(missing - value);
      return { money, value: -value };
    }),
  );
  if (missing > 0) throw refuse(400, 'There is not enough account money');
  return changes;
}

/** Books a movement. Account money changes nowhere else. */
export function book(
  user: User,
  changes: Change[],
  movement: Pick<Movement, 'type' | 'at'> & Partial<Movement>,
): Movement {
  for (const { money, value } of changes) {
    money.left = cents(money.left + value);
    if (!user.money.includes(money)) user.money.push(money);
  }
  const made = { order: null, message: null, payout: null, programme: false, ...movement, changes };
  user.movements.unshift(made);
  return made;
}

export const newMoney = (from: Money['from'], order: Order | null = null): Money => ({
  from,
  order,
  left: 0,
});

export const valueOf = ({ changes }: Movement) => sum(changes.map(({ value }) => value));

function stateOf({ type, changes }: Movement): FinancialRecord['state'] {
  const [first] = changes;
  if (!first || type === 'Refund' || type === 'Withdrawal') return null;
  const purpose = purposeOf(first.money);
  if (type === 'Purchase' && first.value < 0) return null;
  return purpose === 'exchange' ? 'COOLDOWN' : purpose === 'CREATED' ? null : purpose;
}

export function movementRecord(movement: Movement): FinancialRecord {
  const { type, at, order, message, payout, programme } = movement;
  return {
    type,
    value: valueOf(movement),
    state: stateOf(movement),
    message,
    purchase_order: order && { id: order.id },
    financial_record_out: payout && { status: payout },
    datetime: stamp(at),
    zof_pro: programme,
  };
}
