import { formatCurrency } from '~/base/money';

/** A price with its "$". */
export const exactPrice = (amount: number) => `$${formatCurrency(amount)}`;
