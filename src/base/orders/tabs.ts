import { orderConstants, type PurchaseTab, type SaleTab } from '../labels/orders';

export type { PurchaseTab, SaleTab };

/** The tabs of the lists, each with the statuses of its orders. */
export const saleTabs: Record<SaleTab, readonly string[]> = {
  pending: orderConstants.SALES_PENDING,
  sending: orderConstants.SALES_SENDING,
  finished: orderConstants.SALES_FINISHED,
};
export const purchaseTabs: Record<PurchaseTab, readonly string[]> = {
  pending: orderConstants.PURCHASES_PENDING,
  inProcess: orderConstants.PURCHASES_IN_PROCESS,
  finished: orderConstants.PURCHASES_FINISHED,
  cancelled: orderConstants.PURCHASES_CANCELLED,
};

/** The tab that lists orders of this status. Some statuses have none, such as those of cancelled sales. */
export const tabOf = <Tab extends string>(
  tabs: Record<Tab, readonly string[]>,
  status: string,
): Tab | undefined => (Object.keys(tabs) as Tab[]).find((tab) => tabs[tab].includes(status));
