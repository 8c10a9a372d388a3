import dayjs from '~/base/dayjs';
import { orderConstants } from '~/base/labels/orders';
import { orderQuery } from '~/base/orders/lists';
import type { OrderGroupRecord, OrderRecord } from '~/base/records/order';
import { items, list } from '../core/body';
import { orderService, type PageOfOrders } from './service';

type Bought = Pick<OrderGroupRecord, 'id' | 'status'>;

const newest = (statuses: readonly string[]): PageOfOrders => [orderQuery('', statuses), 0, 20, 'DESC'];
const productsOf = (orders: OrderRecord[]) =>
  items(orders, 'products').flatMap(({ products }) => products.map(({ product }) => product.id));

/**
 * Whether the user has bought a product of this purchase since she began it, for example on another phone. Resolves to
 * that later purchase, or to its order if it is paid. Rejects if it can't be found out.
 */
export async function boughtSince(begun: OrderGroupRecord): Promise<Bought | undefined> {
  const [unpaid, paid] = await Promise.all([
    orderService.getBuyerOrderGroups(...newest(orderConstants.PURCHASES_PENDING)),
    orderService.getBuyerOrders(...newest(orderConstants.PURCHASES_IN_PROCESS)),
  ]);
  const wanted = productsOf(begun.purchase_orders);
  const later = [
    ...list(unpaid.data, 'purchase_orders').map((one) => ({
      one,
      products: productsOf(one.purchase_orders),
    })),
    ...list(paid.data, 'products').map((one) => ({ one, products: productsOf([one]) })),
  ];
  return later.find(
    ({ one, products }) =>
      !dayjs(one.date_created).isBefore(begun.date_created) && products.some((id) => wanted.includes(id)),
  )?.one;
}
