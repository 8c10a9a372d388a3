import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';

/** By how many percent the price is lower than the first one, or undefined if that shouldn't be shown. */
export function percentOff(product: ProductRecord, price: number): number | undefined {
  const { original_price: original, selling_price, user } = product;
  // The products of a showroom are new. The percentage is shown only if the showroom has lowered the price itself.
  const isNew = hasRole(user, 'ROLE_SHOWROOM') && original === selling_price;
  if (!original || isNew) return undefined;
  const percent = Math.round(100 - (price / original) * 100);
  return percent > 0 ? percent : undefined;
}
