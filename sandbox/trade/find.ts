import { found } from '../data/find';
import type { Market, Order, Purchase, User } from '../data/model';

/**
 * Finds a purchase of this buyer. An old purchase without an order group is found by the id of its single
 * order.
 */
export function ownPurchase(market: Market, me: User, id: number): Purchase {
  const single = market.orders.get(id)?.purchase;
  const purchase = single?.single ? single : market.purchases.get(id);
  return found(purchase?.buyer === me ? purchase : undefined);
}

export function boughtOrder(market: Market, me: User, id: number): Order {
  const order = market.orders.get(id);
  return found(order?.purchase.buyer === me ? order : undefined);
}

export function soldOrder(market: Market, me: User, id: number): Order {
  const order = market.orders.get(id);
  return found(order?.sales.some(({ seller }) => seller === me) ? order : undefined);
}

export const ownOrder = (market: Market, me: User, id: number): Order =>
  market.orders.get(id)?.purchase.buyer === me ? boughtOrder(market, me, id) : soldOrder(market, me, id);
