import { orderConstants } from '../labels/orders';

/** The tabs of the lists, each with the statuses of its orders. */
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

const unpaid = ['STATUS_CREATED', ...orderConstants.PURCHASES_PENDING];

/**
 * The tab to which an order belongs: the one from which it was opened, else that of its status. Who opened it as
 * pending is told all the same that it was paid or cancelled meanwhile.
 */
export function tabOf<Tab extends string>(
  tabs: Record<Tab, readonly string[]>,
  status: string,
  opened?: Tab,
): Tab | undefined {
  const isStale = opened === 'pending' && !unpaid.includes(status);
  if (opened && opened in tabs && !isStale) return opened;
  return (Object.keys(tabs) as Tab[]).find((tab) => tabs[tab].includes(status));
}
