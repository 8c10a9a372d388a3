import type { OrderGroupRecord } from '~/base/records/order';
import { counted } from '~/base/texts';

/** The content of a whole purchase, as "Esta orden tiene 1 pedido y 3 productos." */
export function contentsOf({ purchase_orders: orders }: Pick<OrderGroupRecord, 'purchase_orders'>): string {
  const products = orders.flatMap((order) => order.products);
  return `Esta orden tiene ${counted(orders.length, 'pedido')} y ${counted(products.length, 'producto')}.`;
}
