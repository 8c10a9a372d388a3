import { formatNumber } from '~/base/money';

/** Two decimals, or none. */
export const exactPrice = (amount: number) =>
  `$${formatNumber(amount.toFixed(2), 'installments').replace(',00', '')}`;
