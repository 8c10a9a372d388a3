import type { ProductRecord } from '~/base/records/product';
import { getProductPromotion } from './promotions';

export type PricedProduct = Pick<ProductRecord, 'original_price' | 'selling_price' | 'final_price'> & {
  user: Pick<ProductRecord['user'], 'promotion'>;
};

interface Prices {
  /** The earlier prices, which are shown struck out. Each amount is there once, and the present price isn't. */
  before: number[];
  now: number;
  /** Whether the seller has accepted an offer or gives a percentage off. */
  lowered: boolean;
}

export function pricesOf({ original_price, selling_price, final_price, user }: PricedProduct): Prices {
  const { value } = getProductPromotion(user.promotion?.type);
  const isOffer = final_price !== selling_price;
  const lowered = isOffer || typeof value === 'number';
  const now =
    isOffer || typeof value !== 'number' ? final_price : Math.round((final_price * (100 - value)) / 100);
  const before = new Set([original_price || now, selling_price]);
  before.delete(now);
  return { before: [...before], now, lowered };
}
