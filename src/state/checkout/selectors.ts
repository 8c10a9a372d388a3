import { roundCents } from '~/base/money';
import { accountMoney, amountToPay } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppState } from '../store';
import type { PaymentAmounts } from './paymentFamilies';
import { initialChoice, type Choice } from './state';

type WithCheckout = Pick<AppState, 'checkout'>;
const noAccountMoney: PaymentAmounts = { refunds: 0, credit: 0, others: 0 };

/** What the buyer has chosen. Empty if she has signed out since. */
export const selectChoice = ({ checkout }: WithCheckout, choiceId: number): Choice =>
  checkout.choices[choiceId] ?? initialChoice;

/** The price of what the buyer has chosen, as the app computes it. The purchase may already be created. */
export const selectChosenTotal = (state: WithCheckout, choiceId: number): number =>
  amountToPay(selectChoice(state, choiceId));

/** What a created purchase costs, without subtracting account money. */
export const selectWholeAmount = ({ checkout }: WithCheckout, groupId: number): number =>
  checkout.purchases[groupId]?.group.buying_total ?? 0;

/** The account money that the buyer uses for a purchase. */
export const selectApplied = ({ checkout }: WithCheckout, groupId: number): PaymentAmounts =>
  checkout.purchases[groupId]?.paymentMethodAmount ?? noAccountMoney;

/** What remains to be paid after the account money that the buyer uses. */
export const selectAmountToPay = (state: WithCheckout, groupId: number): number =>
  Math.max(0, roundCents(selectWholeAmount(state, groupId) - accountMoney(selectApplied(state, groupId))));

/** Whether the server has created the purchase and the buyer hasn't chosen yet how to pay it. */
export const selectIsPaying = ({ checkout }: WithCheckout, groupId: number): boolean => {
  const { group, fromMyPurchases } = checkout.purchases[groupId] ?? {};
  return !!group && (fromMyPurchases || group.status === 'STATUS_CREATED');
};

/** A purchase as it was last read, or as it was made. Undefined if the store doesn't have it any more. */
export const lastReadPurchase = (
  groupId: number,
  { checkout, order }: Pick<AppState, 'checkout' | 'order'>,
): OrderGroupRecord | undefined => {
  const open = order.currentOrderGroup as OrderGroupRecord;
  return checkout.purchases[groupId]?.group ?? (open.id === groupId ? open : undefined);
};
