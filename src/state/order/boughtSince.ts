import dayjs from '~/base/dayjs';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import type { OrderGroupRecord, OrderItem, OrderRecord } from '~/base/records/order';
import { items, list } from '../core/body';
import { orderService, type PageOfOrders } from './service';

const newest = (statuses: readonly string[]): PageOfOrders => [orderQuery('', statuses), 0, 20, 'DESC'];
const productsOf = (orders: OrderRecord[]) =>
  items(orders, 'products').flatMap(({ products }) => products.map(({ product }) => product));

interface Bought {
  /** The status of the later purchase. */
  status: OrderGroupRecord['status'];
  /** The products of the first purchase that she has bought since. */
  products: OrderItem['product'][];
  /** The first purchase has other products too. */
  isPart: boolean;
}

/**
 * What the user has bought of this purchase since she began it, for example on another phone. Resolves to undefined if
 * it was nothing, and rejects if it can't be found out.
 */
export async function boughtSince(begun: OrderGroupRecord): Promise<Bought | undefined> {
  const [unpaid, paid] = await Promise.all([
    orderService.getBuyerOrderGroups(...newest(orderConstants.PURCHASES_PENDING)),
    orderService.getBuyerOrders(...newest(orderConstants.PURCHASES_IN_PROCESS)),
  ]);
  const wanted = productsOf(begun.purchase_orders);
  const bought = [
    ...list(unpaid.data, 'purchase_orders').map((group) => ({ ...group, orders: group.purchase_orders })),
    ...list(paid.data, 'products').map((order) => ({ ...order, orders: [order] })),
  ].filter(({ date_created: made }) => !dayjs(made).isBefore(begun.date_created));
  const ids = new Set(bought.flatMap(({ orders }) => productsOf(orders)).map(({ id }) => id));
  const products = wanted.filter(({ id }) => ids.has(id));
  const first = bought.find(({ orders }) =>
    productsOf(orders).some(({ id }) => wanted.some((one) => one.id === id)),
  );
  return first && { status: first.status, products, isPart: products.length < wanted.length };
}
