import type { Sanction } from './records/account';
import type { ProductRecord } from './records/product';

interface Sold {
  user?: { sanctions?: readonly Sanction[] | null } | null;
}

const pausing = ['TYPE_SELLING', 'TYPE_LOGIN'];

/** Nothing of a seller who may not sell, or not even sign in, can be bought for as long. */
export const isSellerSanctioned = (product?: Sold | null): boolean =>
  product?.user?.sanctions?.some(({ type, active }) => active === true && pausing.includes(type)) ?? false;

/** Anybody can buy it now. */
export const isOnSale = (product: ProductRecord): boolean =>
  product.status === 'STATUS_LIVE' && !isSellerSanctioned(product);
