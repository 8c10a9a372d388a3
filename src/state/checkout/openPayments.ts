import { MINUTE } from '~/base/dates';
import { takesMoney } from '~/base/purchase/payment';
import { mayBePaid } from '~/base/purchase/paymentState';
import { productsOf } from '~/base/purchase/taken';
import { getUser } from '../core/session';
import type { AppState, AppThunk } from '../store';
import { OPEN_FOR, type OpenPayment, type Payment } from './paymentFamilies';
import { readPurchase } from './paymentNow';

/**
 * How long the buyer waits for the answer to a payment that takes money, in milliseconds, before she may try anything
 * else: the server may still be charging her card.
 */
const PATIENCE = 2 * MINUTE;

/** What the app remembers of a payment while its answer is missing. */
export const openPayment = ([before, asked]: Payment): OpenPayment => ({
  user: getUser(),
  groupId: before.id,
  products: productsOf(before),
  at: Date.now(),
  takesMoney: takesMoney(asked),
});

type WithSettings = Pick<AppState, 'settings'>;
/** The payments of the signed-in user whose answer may still come. */
export const stillExpected = (all: OpenPayment[]): OpenPayment[] =>
  all.filter(({ user, at }) => user === getUser() && Date.now() - at < OPEN_FOR);
const ofUser = ({ settings }: WithSettings) => stillExpected(settings.openPayments);

/** The payment of this purchase, if the server has neither accepted nor refused it. */
export const selectOpenPayment = (state: WithSettings, groupId: number): OpenPayment | undefined =>
  ofUser(state).find((one) => one.groupId === groupId);

/**
 * The moment until which the purchase can't be paid otherwise. Undefined if it can be, or if that moment has passed. It is a
 * whole minute, so that the buyer doesn't come too early when she has read the time.
 */
export function waitsUntil(open: OpenPayment | undefined): number | undefined {
  const end = open?.takesMoney ? Math.ceil((open.at + PATIENCE) / MINUTE) * MINUTE : 0;
  return end > Date.now() ? end : undefined;
}

/** The payment of another purchase, or an earlier one of this, that isn't over yet. */
export interface Hindrance {
  groupId: number;
  /** Until when the buyer has to wait. In milliseconds. */
  until: number;
  /** The answer has just come: the products are paid. She may have thought that they aren't. */
  isPaid?: true;
}

/**
 * Whether the server may still be taking money for one of these products. To be asked before they are paid, and before
 * another purchase of them is made: that would cancel the first one, but not its payment.
 */
export const hindranceTo =
  (products: number[]): AppThunk<Promise<Hindrance | undefined>> =>
  async (dispatch, getState) => {
    for (const open of ofUser(getState())) {
      const until = waitsUntil(open);
      if (!until || !open.products.some((id) => products.includes(id))) continue;
      const now = await dispatch(readPurchase(open.groupId));
      const hindrance = { groupId: open.groupId, until };
      // The store forgets the payment if the server has accepted or refused it by now.
      if (selectOpenPayment(getState(), open.groupId)) return hindrance;
      if (now && mayBePaid(now)) return { ...hindrance, isPaid: true };
    }
    return undefined;
  };
