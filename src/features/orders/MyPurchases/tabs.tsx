import { purchaseTabs, type PurchaseTab } from '~/base/orders/tabs';
import { navigate } from '~/navigation/navigation';
import { Bought, Cancelled, OnItsWay, ToPay } from '../shared/lists/statuses';
import type { Row, Tab } from '../shared/lists/tab';
import { ReceivedNote } from './ReceivedNote';

const open = (status: PurchaseTab) => (row: Row) =>
  navigate('purchase_orders' in row ? 'PurchaseGroupDetail' : 'PurchaseDetail', { orderId: row.id, status });

export const purchaseLists: Tab[] = [
  {
    name: 'Pendientes',
    statuses: purchaseTabs.pending,
    orders: 'buyingPendingOrders',
    groups: 'buyingPendingOrderGroups',
    isPending: true,
    reload: 'visits',
    Status: ToPay,
    open: open('pending'),
  },
  {
    name: 'En proceso',
    statuses: purchaseTabs.inProcess,
    orders: 'buyingInProcessOrders',
    reload: 'visits',
    Note: ReceivedNote,
    Status: OnItsWay,
    open: open('inProcess'),
  },
  {
    name: 'Finalizadas',
    statuses: purchaseTabs.finished,
    orders: 'buyingFinishedOrders',
    newestFirst: true,
    Status: Bought,
    open: open('finished'),
  },
  {
    name: 'Canceladas',
    statuses: purchaseTabs.cancelled,
    orders: 'buyingCancelledOrders',
    newestFirst: true,
    Status: Cancelled,
    open: open('cancelled'),
  },
];
