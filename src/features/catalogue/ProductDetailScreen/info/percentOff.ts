import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';
import { pricesOf } from '~/blocks/products/prices';

/** By how many percent the product is cheaper than at first, or undefined if that shouldn't be shown. */
export function percentOff(product: ProductRecord): number | undefined {
  const { original_price: original, selling_price, user } = product;
  // The products of a showroom are new. The percentage is shown only if the showroom has lowered the price itself.
  const isNew = hasRole(user, 'ROLE_SHOWROOM') && original === selling_price;
  if (!original || isNew) return undefined;
  const percent = Math.round(100 - (pricesOf(product).now / original) * 100);
  return percent > 0 ? percent : undefined;
}
