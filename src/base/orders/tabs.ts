import { orderConstants, type OrderStatus } from '../labels/orders';

/** The tabs of "Mis ventas" and "Mis compras", each with the statuses that its list requests. */
export const saleTabs = {
  pending: orderConstants.SALES_PENDING,
  sending: orderConstants.SALES_SENDING,
  finished: orderConstants.SALES_FINISHED,
};
export const purchaseTabs = {
  pending: orderConstants.PURCHASES_PENDING,
  inProcess: orderConstants.PURCHASES_IN_PROCESS,
  finished: orderConstants.PURCHASES_FINISHED,
  cancelled: orderConstants.PURCHASES_CANCELLED,
};
export type SaleTab = keyof typeof saleTabs;
export type PurchaseTab = keyof typeof purchaseTabs;

/** These statuses have a text, but no list requests them. An order with one belongs in the tab of the other status. */
const sameTab: Partial<Record<string, OrderStatus>> = {
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_PENDING: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  STATUS_WAITING_ON_FINANCIAL_RECORD_IN_BANK: 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  STATUS_CHANGE_REQUESTED_VERIFIED: 'STATUS_CHANGE_REQUESTED',
  STATUS_COMPLETED_DELIVERED_VERIFY: 'STATUS_COMPLETED_DELIVERED',
  STATUS_COMPLETED_DELIVERED_BEATEN: 'STATUS_COMPLETED_DELIVERED',
};

/** The tab for orders of this status. Some statuses have none, such as those of cancelled sales. */
export const tabOf = <Tab extends string>(
  tabs: Record<Tab, readonly string[]>,
  status: string,
): Tab | undefined =>
  (Object.keys(tabs) as Tab[]).find((tab) => tabs[tab].includes(sameTab[status] ?? status));
