import { amountToPay } from '~/base/purchase/totals';
import type { AppState } from '../store';
import { initialCheckout } from './state';

/** What is still to be paid beside the account money that she applied. */
export const selectAmountToPay = ({ checkout }: Pick<AppState, 'checkout'>): number => amountToPay(checkout);

/** The same before any account money. */
export const selectWholeAmount = ({ checkout }: Pick<AppState, 'checkout'>): number =>
  amountToPay({ ...checkout, paymentMethodAmount: initialCheckout.paymentMethodAmount });
