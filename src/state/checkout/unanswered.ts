import { createReducer, nanoid } from '@reduxjs/toolkit';
import { mayBePaid } from '~/base/purchase/paymentState';
import { takesMoney } from '~/base/purchase/payment';
import { isSettled, productsInPurchase, recordOf, type UnansweredPayment } from '~/base/purchase/unanswered';
import type { ConfirmOrderRequest } from '~/base/records/checkout';
import type { OrderGroupRecord } from '~/base/records/order';
import { action } from '../core/family';
import { getUser } from '../core/session';
import { getOrderGroup, getOrderGroupById, groupSeen } from '../order/families';
import { confirmOrder, type Payment } from './paymentFamilies';

interface UnansweredState {
  payments: UnansweredPayment[];
}

/** The payment that is being sent. */
export const attemptOf = (before: Payment[0], asked: ConfirmOrderRequest): UnansweredPayment => ({
  id: nanoid(),
  user: getUser(),
  groupId: before.id,
  products: productsInPurchase(before).map(({ id }) => id),
  at: Date.now(),
  takesMoney: takesMoney(asked),
  before: recordOf(before),
});

/** The server has no such purchase. */
export const purchaseUnknown = action<{ groupId: number }>()('CHECKOUT::PURCHASE_UNKNOWN');

/**
 * The payments without an answer. They are saved on the phone and outlive a sign-out: whatever the buyer does while she
 * waits, she must not pay twice.
 */
export const unansweredSlice = createReducer<UnansweredState>({ payments: [] }, (on) => {
  const keep = (state: UnansweredState, which: (one: UnansweredPayment) => boolean) => {
    // Otherwise the same list would be saved again.
    if (!state.payments.every(which)) state.payments = state.payments.filter(which);
  };
  on.addCase(confirmOrder.requested, ({ payments }, { attempt }) => void payments.push(attempt));
  on.addCase(confirmOrder.errored, (state, { attempt, isRefused }) => {
    keep(state, ({ id }) => id !== attempt.id);
    if (!isRefused) state.payments.push({ ...attempt, at: Date.now() });
  });
  on.addCase(confirmOrder.done, (state, { payload, attempt }) => {
    keep(state, ({ id, groupId }) => id !== attempt?.id && !(groupId === payload.id && mayBePaid(payload)));
    // An earlier try may still replace this payment, for example a transfer that was sent before.
    for (const one of state.payments) if (one.groupId === payload.id) one.before = recordOf(payload);
  });
  const seen = (state: UnansweredState, { payload }: { payload: OrderGroupRecord }) =>
    keep(state, (one) => one.groupId !== payload.id || !isSettled(one, payload));
  for (const action of [groupSeen, getOrderGroup.done, getOrderGroupById.done]) on.addCase(action, seen);
  on.addCase(purchaseUnknown, (state, { groupId }) => keep(state, (one) => one.groupId !== groupId));
});

/** Those of the signed-in user, for one purchase or for all. */
export const unansweredOf = (
  { unanswered }: { unanswered: UnansweredState },
  purchase?: number,
): UnansweredPayment[] =>
  unanswered.payments.filter(
    ({ user, groupId }) => user === getUser() && (purchase === undefined || groupId === purchase),
  );
