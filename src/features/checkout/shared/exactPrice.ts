import { formatNumber } from '~/base/money';

/** A price with two decimals, or with none if they are both 0. */
export const exactPrice = (amount: number) =>
  `$${formatNumber(amount.toFixed(2), 'installments').replace(',00', '')}`;
