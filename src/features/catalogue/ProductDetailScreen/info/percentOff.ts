import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';
import { getProductPromotion } from '~/blocks/products/promotions';

/** How much was taken off the original price, with what the seller's promotion adds. None where that says nothing. */
export function percentOff({ original_price, selling_price, user }: ProductRecord): number | undefined {
  // The goods of a showroom are new: only what it lowered itself counts.
  const isShowroom = hasRole(user, 'ROLE_SHOWROOM');
  if (!original_price || (isShowroom && original_price === selling_price)) return undefined;
  const { value } = getProductPromotion(user.promotion?.type);
  const extra = typeof value === 'number' ? value : 0;
  const percent = Math.round(100 - (selling_price / original_price) * 100 + extra);
  return percent > 0 ? percent : undefined;
}
