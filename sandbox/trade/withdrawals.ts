import { refuse } from '../core/refuse';
import type { Market, Movement, User } from '../data/model';
import { sendPinToOwner } from '../data/pins';
import { balanceOf, book, newMoney, takeFrom, valueOf } from './money';

const LEAST = 300;

export const runningWithdrawal = ({ movements }: User) =>
  movements.find(({ payout }) => payout === 'CREATED' || payout === 'PROCESSING');

function mustBePossible(user: User, value: number) {
  const { payment_account_bank: bank, payment_account_mercadopago: gateway } = user.payout;
  if (runningWithdrawal(user)) throw refuse(409, 'A withdrawal is under way');
  if (!bank && !gateway) throw refuse(400, 'There is no account to pay it into');
  if (value < LEAST || value > balanceOf(user).ready)
    throw refuse(400, 'The amount is too small, or more than can be withdrawn');
}

export function withdraw(user: User, value: number, at = new Date()): Movement {
  mustBePossible(user, value);
  return book(user, takeFrom(user, value, 'READY'), { type: 'Withdrawal', at, payout: 'CREATED' });
}

/**
 * Withdraws money once the PIN was entered. `withdraw` checks the balance again, because it may be lower by
 * then.
 */
export function askWithdrawal(market: Market, user: User, value: number) {
  mustBePossible(user, value);
  sendPinToOwner(market, user, { purpose: 'withdrawal', then: () => void withdraw(user, value) });
}

/** Moves a withdrawal on, as the bank does. If the bank refuses it, the money returns to the account. */
export function movePayout(user: User, payout: 'PROCESSING' | 'ACCREDITED' | 'REJECTED', at = new Date()) {
  const running = runningWithdrawal(user);
  if (!running) throw refuse(400, 'No withdrawal is under way');
  running.payout = payout;
  if (payout !== 'REJECTED') return;
  const message = 'Retiro rechazado por el banco';
  book(user, [{ money: newMoney('other'), value: -valueOf(running) }], { type: 'Adjustment', at, message });
}
