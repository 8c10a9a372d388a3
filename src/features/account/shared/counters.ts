import { orderConstants } from '~/base/labels/orders';
import type { PrivateStatsRecord, StatusCount } from '~/base/records/account';

/** The user's private statistics, which have the counters of all menus. */
type Stats = Partial<PrivateStatsRecord> | null;

const sum = (rows: readonly StatusCount[] | null | undefined, ...statuses: readonly string[]): number =>
  (rows ?? [])
    .filter(({ status }) => statuses.includes(status))
    .reduce((all, { total }) => all + Number(total), 0);

/** Purchases that aren't paid. */
export const pendingPurchasesCount = (stats: Stats): number =>
  sum(stats?.COUNTERS_GROUP_BUYING, ...orderConstants.PURCHASES_PENDING);
/** Paid sales that aren't sent. */
export const pendingSalesCount = (stats: Stats): number =>
  sum(stats?.COUNTERS_GROUP_SELLING, ...orderConstants.SALES_PENDING);
/** Products with an offer. */
export const offeredProductsCount = (stats: Stats): number =>
  sum(stats?.COUNTERS_GROUP_PRODUCTS, 'STATUS_OFFER');
export const unseenBuyerMessages = (stats: Stats): number | undefined =>
  stats?.COUNTERS_GROUP_COMMENTS?.buyer?.unseen;
export const unseenSellerMessages = (stats: Stats): number | undefined =>
  stats?.COUNTERS_GROUP_COMMENTS?.seller?.unseen;

/** Undefined for 0, so that the row of the menu shows no counter. */
export const above0 = (count?: number): number | undefined => (Number(count) > 0 ? Number(count) : undefined);
