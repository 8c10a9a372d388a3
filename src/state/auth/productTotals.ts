import type { ProductStatus } from '~/base/labels/products';
import type { StatusCount } from '~/base/records/account';
import type { ProductTotals } from './state';

/**
 * The statuses of the products in each tab of "Mis productos". `saleProducts` is missing, because an offer doesn't
 * change the status of a product.
 */
export const tabStatuses = {
  sellingProducts: ['STATUS_LIVE'],
  reservedProducts: ['STATUS_RESERVED'],
  pendingProducts: [
    'STATUS_PENDING_APPROVAL',
    'STATUS_PENDING_APPROVAL_EDITED',
    'STATUS_PENDING_APPROVAL_CORRECTED',
  ],
  rejectedProducts: ['STATUS_REJECTED'],
  pausedProducts: ['STATUS_PAUSED', 'STATUS_VACATION'],
  soldProducts: ['STATUS_FINISHED'],
} satisfies Partial<Record<keyof ProductTotals, readonly ProductStatus[]>>;

const tabs = Object.entries(tabStatuses) as [keyof typeof tabStatuses, readonly string[]][];

/** The tab for products with this status. Undefined for deleted products. */
export const productTabOf = (status: string) => tabs.find(([, statuses]) => statuses.includes(status))?.[0];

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
    // The server counts the products with an offer as if they had a status of their own.
    const tab = status === 'STATUS_OFFER' ? 'saleProducts' : productTabOf(status);
    if (tab) totals[tab] += Number(total);
  }
  return totals;
}
