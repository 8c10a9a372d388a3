/*
 * Describes four lists of purchases as data. Each entry ties a set of statuses to the key of its
 * orders, the component for its status and the shared function that opens a row.
 */
import { purchaseTabs } from '~/base/orders/tabs';
import { openNew } from '~/navigation/navigation';
import { Bought, Cancelled, OnItsWay, ToPay } from '../shared/lists/statuses';
import type { Row, Tab } from '../shared/lists/tab';
import { ReceivedNote } from './ReceivedNote';

/**
 * A row that has a purchase_orders key, whatever its value, opens the page of a group. A row
 * without it opens the page of a single order.
 */
const open = (row: Row) =>
  openNew('purchase_orders' in row ? 'PurchaseGroupDetail' : 'PurchaseDetail', { orderId: row.id });

export const purchaseLists: Tab[] = [
  {
    id: 'pending',
    name: 'Pendientes',
    statuses: purchaseTabs.pending,
    orders: 'buyingPendingOrders',
    groups: 'buyingPendingOrderGroups',
    isPending: true,
    Status: ToPay,
    open,
  },
  {
    id: 'inProcess',
    name: 'En proceso',
    statuses: purchaseTabs.inProcess,
    orders: 'buyingInProcessOrders',
    Note: ReceivedNote,
    Status: OnItsWay,
    open,
  },
  {
    id: 'finished',
    name: 'Finalizadas',
    statuses: purchaseTabs.finished,
    orders: 'buyingFinishedOrders',
    newestFirst: true,
    Status: Bought,
    open,
  },
  {
    id: 'cancelled',
    name: 'Canceladas',
    statuses: purchaseTabs.cancelled,
    orders: 'buyingCancelledOrders',
    newestFirst: true,
    Status: Cancelled,
    open,
  },
];
