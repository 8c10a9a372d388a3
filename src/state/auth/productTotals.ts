import type { ProductStatus } from '~/base/labels/products';
import type { StatusCount } from '~/base/records/account';
import type { ProductTotals } from './state';

/** The tab of "Mis productos" that shows the products with this status. Those with other statuses have none. */
const tabs: Partial<Record<string, keyof ProductTotals>> = {
  STATUS_LIVE: 'sellingProducts',
  STATUS_RESERVED: 'reservedProducts',
  STATUS_PENDING_APPROVAL: 'pendingProducts',
  STATUS_PENDING_APPROVAL_EDITED: 'pendingProducts',
  STATUS_PENDING_APPROVAL_CORRECTED: 'pendingProducts',
  STATUS_OFFER: 'saleProducts',
  STATUS_REJECTED: 'rejectedProducts',
  STATUS_PAUSED: 'pausedProducts',
  STATUS_VACATION: 'pausedProducts',
  STATUS_FINISHED: 'soldProducts',
};

/** The tab for products with this status. Undefined for deleted products. */
export const productTabOf = (status: ProductStatus) => tabs[status];

export function countProducts(counts: StatusCount[]): ProductTotals {
  const totals: ProductTotals = {
    sellingProducts: 0,
    reservedProducts: 0,
    saleProducts: 0,
    pendingProducts: 0,
    rejectedProducts: 0,
    pausedProducts: 0,
    soldProducts: 0,
  };
  for (const { status, total } of counts) {
    const tab = tabs[status];
    if (tab) totals[tab] += Number(total);
  }
  return totals;
}
