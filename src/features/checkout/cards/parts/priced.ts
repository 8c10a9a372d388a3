import { formatNumber } from '~/base/money';

/** Two decimals, or none. */
export const priced = (amount: number) =>
  `$${formatNumber(Number.isInteger(amount) ? amount : amount.toFixed(2), 'installments')}`;
