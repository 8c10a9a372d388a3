import dayjs from '~/base/dayjs';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import type { ProductRecord } from '~/base/records/product';
import { items, list } from '../core/body';
import { orderService, type PageOfOrders } from './service';

const newest = (statuses: readonly string[]): PageOfOrders => [orderQuery('', statuses), 0, 20, 'DESC'];
const productsInOrders = (orders: OrderRecord[]) =>
  items(orders, 'products').flatMap(({ products }) => products.map(({ product }) => product));

type Wanted = Pick<ProductRecord, 'id' | 'title'>;

export interface Bought {
  /** The status of the later purchase. */
  status: OrderGroupRecord['status'];
  /** Those of the wanted products that she has bought. */
  products: Wanted[];
  /** She wants other products too. */
  isPart: boolean;
}

/**
 * What the user has bought of these products since a purchase of them began, for example on another phone. Resolves to
 * undefined if it was nothing, and rejects if it can't be found out.
 */
export async function boughtSince(begun: string, wanted: Wanted[]): Promise<Bought | undefined> {
  const [unpaid, paid] = await Promise.all([
    orderService.getBuyerOrderGroups(...newest(orderConstants.PURCHASES_PENDING)),
    orderService.getBuyerOrders(...newest(orderConstants.PURCHASES_IN_PROCESS)),
  ]);
  const bought = [
    ...list(unpaid.data, 'purchase_orders').map((group) => ({ ...group, orders: group.purchase_orders })),
    ...list(paid.data, 'products').map((order) => ({ ...order, orders: [order] })),
  ].filter(({ date_created: made }) => !dayjs(made).isBefore(begun));
  const ids = new Set(bought.flatMap(({ orders }) => productsInOrders(orders)).map(({ id }) => id));
  const products = wanted.filter(({ id }) => ids.has(id));
  const first = bought.find(({ orders }) =>
    productsInOrders(orders).some(({ id }) => wanted.some((one) => one.id === id)),
  );
  return first && { status: first.status, products, isPart: products.length < wanted.length };
}

/**
 * The same for the last hour. For products that are gone: an earlier payment may have been accepted late, or the buyer has
 * paid on another phone. Resolves to undefined also if it can't be found out.
 */
export const boughtLately = (gone: Wanted[]): Promise<Bought | undefined> =>
  boughtSince(dayjs().subtract(1, 'hour').format(), gone).catch(() => undefined);
