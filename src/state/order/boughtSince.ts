import dayjs from '~/base/dayjs';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { items, list } from '../core/body';
import { orderService, type PageOfOrders } from './service';

const newest = (statuses: readonly string[]): PageOfOrders => [orderQuery('', statuses), 0, 20, 'DESC'];
const productsOf = (orders: OrderRecord[]) =>
  items(orders, 'products').flatMap(({ products }) => products.map(({ product }) => product.id));

/**
 * Whether the user has bought a product of this purchase since she began it, for example on another phone. Resolves to
 * the status of that later purchase. Rejects if it can't be found out.
 */
export async function boughtSince(begun: OrderGroupRecord): Promise<OrderGroupRecord['status'] | undefined> {
  const [unpaid, paid] = await Promise.all([
    orderService.getBuyerOrderGroups(...newest(orderConstants.PURCHASES_PENDING)),
    orderService.getBuyerOrders(...newest(orderConstants.PURCHASES_IN_PROCESS)),
  ]);
  const wanted = productsOf(begun.purchase_orders);
  const isIt = ({ date_created: made }: OrderGroupRecord | OrderRecord, orders: OrderRecord[]) =>
    !dayjs(made).isBefore(begun.date_created) && productsOf(orders).some((id) => wanted.includes(id));
  const found =
    list(unpaid.data, 'purchase_orders').find((group) => isIt(group, group.purchase_orders)) ??
    list(paid.data, 'products').find((order) => isIt(order, [order]));
  return found?.status;
}
