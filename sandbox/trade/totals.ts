import type { Item, Order, Purchase, Sale } from '../data/model';
import { cents, sum } from './amounts';
import { freeShipping } from './quote';

export const paidFor = ({ price, reduction }: Pick<Item, 'price' | 'reduction'>) => cents(price - reduction);

function costOf(all: Item[]) {
  const items = all.filter(({ picked }) => picked);
  return {
    products: sum(items.map(({ price }) => price)),
    reductions: sum(items.map(({ reduction }) => reduction)),
    returned: sum(items.map((item) => (item.returned ? paidFor(item) : 0))),
  };
}

/** What an order costs its buyer. */
export function totalsOf({ items, shipping, promotions, discount }: Order) {
  const { products, reductions, returned } = costOf(items);
  const free = freeShipping(promotions);
  return {
    products,
    shipping,
    freeShipping: free,
    promotions: sum([reductions, free]),
    discount,
    returned,
    toPay: sum([products, shipping, -reductions, -free, -discount, -returned]),
  };
}

export const creditUsed = ({ credit }: Order) => sum(credit.map(({ value }) => -value));

/** The part of the price that account money doesn't cover. */
export const restOf = ({ orders }: Purchase) =>
  sum(orders.flatMap((order) => [totalsOf(order).toPay, -creditUsed(order)]));

/** A supplier gets half of the price of her garment that a reseller sold. */
export const supplierShare = (item: Item) =>
  item.product.relation && item.picked && !item.returned ? cents(paidFor(item) / 2) : 0;

/** What one seller earns with an order. Her promotions, including free shipping, are taken off her part. */
export function proceedsOf(order: Order, { seller, commission, withheld }: Sale) {
  const items = order.items.filter(({ product }) => product.seller === seller);
  const { products, reductions, returned } = costOf(items);
  const free = freeShipping(order.promotions.filter((one) => one.seller === seller));
  const subtotal = sum([products, -reductions, -free, -returned]);
  const part = (percentage: number) => cents((Math.max(0, subtotal) * percentage) / 100);
  const [tax, suppliers] = [part(withheld), sum(items.map(supplierShare))];
  return {
    products,
    freeShipping: free,
    promotions: sum([reductions, free]),
    returned,
    subtotal,
    tax,
    suppliers,
    total: Math.max(0, sum([subtotal, -part(commission), -tax, -suppliers])),
  };
}

const isUnpaid = ({ status }: Order) =>
  status === 'STATUS_CREATED' || status === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';
export const isCancelled = ({ status }: Pick<Order, 'status'>) => status.startsWith('STATUS_CANCELLED');
export const isOver = (order: Order) => isCancelled(order) || order.status.startsWith('STATUS_COMPLETED');

/**
 * The status of a purchase as a whole. It doesn't change any more after the payment, unless all its orders
 * are cancelled.
 */
export function statusOf({ orders }: Purchase): Order['status'] {
  const one = orders.find((order) => !isCancelled(order)) ?? orders[0]!;
  return isUnpaid(one) || isCancelled(one) ? one.status : 'STATUS_ACCREDITED';
}
