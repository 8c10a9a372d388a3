import type { ProductRecord } from '../../../../base/records/product';

/** A price that was lowered for an offer goes no lower, and showrooms don't bargain. Nor does anybody with herself. */
export const takesOffers = (product: ProductRecord, viewer: number | null): boolean =>
  product.final_price === product.selling_price &&
  !product.user.roles.includes('ROLE_SHOWROOM') &&
  product.user.id !== viewer;
