import type { ReactNode } from 'react';
import type { PurchaseTab, SaleTab } from '~/base/orders/tabs';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { GroupListKey, OrderListKey } from '~/state/order/state';

/** A row is an order or a whole purchase. */
export type Row = OrderRecord | OrderGroupRecord;

/** A tab on the page of the purchases or of the sales. */
export interface Tab {
  id: PurchaseTab | SaleTab;
  name: string;
  statuses: readonly string[];
  /** The name of the list in the store that has the tab's orders. */
  orders: OrderListKey;
  /** The name of the list with its whole purchases, which are shown before the orders. */
  groups?: GroupListKey;
  isSale?: boolean;
  /** The orders of this tab aren't paid yet. */
  isPending?: boolean;
  newestFirst?: boolean;
  /** Shown above the rows if there are any. */
  Note?: () => ReactNode;
  /** Shows the status of a row. It also gets whole purchases, so it may only read fields that these have too. */
  Status: (props: { order: OrderRecord }) => ReactNode;
  open: (row: Row) => void;
}
