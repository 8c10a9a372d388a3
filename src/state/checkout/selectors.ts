import { amountToPay } from '~/base/purchase/totals';
import type { OrderGroupRecord } from '~/base/records/order';
import type { AppState } from '../store';
import { initialCheckout } from './state';

/** What is still to be paid beside the account money that she applied. */
export const selectAmountToPay = ({ checkout }: Pick<AppState, 'checkout'>): number => amountToPay(checkout);

/** The same before any account money. */
export const selectWholeAmount = ({ checkout }: Pick<AppState, 'checkout'>): number =>
  amountToPay({ ...checkout, paymentMethodAmount: initialCheckout.paymentMethodAmount });

/** A purchase is made, and the buyer still chooses how to pay it. */
export const selectIsPaying = ({
  checkout: { order, orderConfirmation },
}: Pick<AppState, 'checkout'>): boolean => order !== null && orderConfirmation?.id !== order.id;

/** A purchase as it was last read. */
export const lastRead = (
  groupId: number,
  { checkout, order }: Pick<AppState, 'checkout' | 'order'>,
): Partial<OrderGroupRecord> =>
  [order.currentOrderGroup, checkout.order].find((one) => one?.id === groupId) ?? {};
