import { agreedPrice } from '~/base/offers';
import type { ProductRecord } from '~/base/records/product';
import { hasRole } from '~/base/roles';

/**
 * Whether the user can make an offer. Not if an offer has already lowered the price, not to a showroom, and not for her
 * own product.
 */
export const takesOffers = (product: ProductRecord, viewer: number | null): boolean =>
  agreedPrice(product) === product.selling_price &&
  !hasRole(product.user, 'ROLE_SHOWROOM') &&
  product.user.id !== viewer;
