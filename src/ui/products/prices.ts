import type { ProductRecord } from '../../base/records/product';
import { getProductPromotion } from './promotions';

export type Priced = Pick<ProductRecord, 'original_price' | 'selling_price' | 'final_price'> & {
  user: Pick<ProductRecord['user'], 'roles' | 'promotion'>;
};

interface Prices {
  /** What it cost before, struck out. */
  before: number[];
  now: number;
  /** An offer was accepted, or the seller gives a percentage off. */
  lowered: boolean;
}

export function pricesOf({ original_price, selling_price, final_price, user }: Priced): Prices {
  const isPlainShowroom = user.roles.includes('ROLE_SHOWROOM') && original_price === selling_price;
  const before = original_price && !isPlainShowroom ? [original_price] : [];
  // The same amount is struck out once.
  const lowered = (now: number) => ({
    before: [...new Set([...before, selling_price])],
    now,
    lowered: true,
  });
  if (final_price !== selling_price) return lowered(final_price);
  const { value } = getProductPromotion(user.promotion?.type);
  if (typeof value === 'number') return lowered(Math.round((final_price * (100 - value)) / 100));
  return { before, now: selling_price, lowered: false };
}
