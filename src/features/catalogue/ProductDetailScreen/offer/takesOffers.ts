import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';

/** A price that was lowered for an offer goes no lower, and showrooms don't bargain. Nor does anybody with herself. */
export const takesOffers = (product: ProductRecord, viewer: number | null): boolean =>
  product.final_price === product.selling_price &&
  !hasRole(product.user, 'ROLE_SHOWROOM') &&
  product.user.id !== viewer;
