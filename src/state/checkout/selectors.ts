import { roundCents } from '~/base/money';
import { accountMoney, amountToPay } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppState } from '../store';
import { initialCheckout } from './state';

type WithCheckout = Pick<AppState, 'checkout'>;

/** What the purchase comes to as the buyer has chosen it, whether it is made already or not. */
export const selectChosenTotal = ({ checkout }: WithCheckout): number =>
  amountToPay({ ...checkout, paymentMethodAmount: initialCheckout.paymentMethodAmount });

/** What the purchase costs before any account money: the server says it, once the purchase is made. */
export const selectWholeAmount = (state: WithCheckout): number =>
  state.checkout.order?.buying_total ?? selectChosenTotal(state);

/** What is left to pay in another way beside the account money that she applies. */
export const selectAmountToPay = (state: WithCheckout): number =>
  Math.max(0, roundCents(selectWholeAmount(state) - accountMoney(state.checkout.paymentMethodAmount)));

/** A purchase is made, and the buyer still chooses how to pay it. */
export const selectIsPaying = ({ checkout: { order, orderConfirmation } }: WithCheckout): boolean =>
  order !== null && orderConfirmation?.id !== order.id;

/** A purchase as it was last read. */
export const lastReadPurchase = (
  groupId: number,
  { checkout, order }: Pick<AppState, 'checkout' | 'order'>,
): Partial<OrderGroupRecord> =>
  [order.currentOrderGroup, checkout.order].find((one) => one?.id === groupId) ?? {};
