import { roundCents } from '~/base/money';
import { accountMoney, amountToPay } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppState } from '../store';
import { initialCheckout } from './state';

type WithCheckout = Pick<AppState, 'checkout'>;

/** The price of what the buyer has chosen, as the app computes it. The purchase may already be created. */
export const selectChosenTotal = ({ checkout }: WithCheckout): number =>
  amountToPay({ ...checkout, paymentMethodAmount: initialCheckout.paymentMethodAmount });

/** What the purchase costs, without subtracting account money. Once the server has created it, its sum counts. */
export const selectWholeAmount = (state: WithCheckout): number =>
  state.checkout.order?.buying_total ?? selectChosenTotal(state);

/** What remains to be paid after the account money that the buyer uses. */
export const selectAmountToPay = (state: WithCheckout): number =>
  Math.max(0, roundCents(selectWholeAmount(state) - accountMoney(state.checkout.paymentMethodAmount)));

/** Whether the server has created the purchase and the buyer hasn't paid it yet. */
export const selectIsPaying = ({ checkout: { order, orderConfirmation } }: WithCheckout): boolean =>
  order !== null && orderConfirmation?.id !== order.id;

/** A purchase as it was last read, or as it was made. Undefined if the store doesn't have it any more. */
export const lastReadPurchase = (
  groupId: number,
  { checkout, order }: Pick<AppState, 'checkout' | 'order'>,
): OrderGroupRecord | undefined =>
  [order.currentOrderGroup as OrderGroupRecord, checkout.order].find((one) => one?.id === groupId) ??
  undefined;
