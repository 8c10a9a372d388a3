import type { ReactNode } from 'react';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { GroupListKey, OrderListKey } from '~/state/order/state';

/** A row stands for an order, or for a whole purchase. */
export type Row = OrderRecord | OrderGroupRecord;

/** One tab of the purchases or of the sales. */
export interface Tab {
  name: string;
  statuses: readonly string[];
  /** Where the store keeps its orders. */
  orders: OrderListKey;
  /** And whole purchases, which stand before them. */
  groups?: GroupListKey;
  isSale?: boolean;
  /** Nothing is paid yet. */
  isPending?: boolean;
  newestFirst?: boolean;
  /** Stands above the rows, where there are some. */
  Note?: () => ReactNode;
  /** How a row stands. Of a whole purchase it may read only what an order has too. */
  Status: (props: { order: OrderRecord }) => ReactNode;
  open: (row: Row) => void;
}
