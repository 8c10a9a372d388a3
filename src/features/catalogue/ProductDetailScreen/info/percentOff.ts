import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';
import { pricesOf } from '~/blocks/products/prices';

/** How much less than at first the product costs now. None where that says nothing. */
export function percentOff(product: ProductRecord): number | undefined {
  const { original_price: original, selling_price, user } = product;
  // The goods of a showroom are new: only what it lowered itself counts.
  const isNew = hasRole(user, 'ROLE_SHOWROOM') && original === selling_price;
  if (!original || isNew) return undefined;
  const percent = Math.round(100 - (pricesOf(product).now / original) * 100);
  return percent > 0 ? percent : undefined;
}
