import type { Sanction } from './records/account';
import type { ProductRecord } from './records/product';

interface Sold {
  user?: { sanctions?: readonly Sanction[] | null } | null;
}

const pausing = ['TYPE_SELLING', 'TYPE_LOGIN'];

/** Whether the seller may currently not sell, or not even sign in. Nobody can buy her products then. */
export const isSellerSanctioned = (product?: Sold | null): boolean =>
  product?.user?.sanctions?.some(({ type, active }) => active === true && pausing.includes(type)) ?? false;

/** Whether the product can be bought now. */
export const isOnSale = (product: ProductRecord): boolean =>
  product.status === 'STATUS_LIVE' && !isSellerSanctioned(product);
