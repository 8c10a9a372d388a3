/*
 * Tells the two sides of an order about it. Each notification carries the titles of the order's
 * products and a link to the order in the receiver's own list, and names someone from the other
 * side as the one it comes from.
 */
import type { Market, Order } from '../data/model';
import { tell } from '../data/notifications';
import { titleOf } from '../data/products';

const namesOf = ({ items }: Order) => items.map(({ product }) => titleOf(product)).join(', ');

/**
 * Notifies the buyer. The notification opens the order among her purchases; for sellers it opens it among
 * their sales.
 */
export const tellBuyer = (market: Market, order: Order, title: string, at: Date) =>
  tell(
    market,
    order.purchase.buyer,
    {
      as: 'BUYER',
      title,
      body: namesOf(order),
      link: `/mis-compras/ordenes/${order.id}`,
      by: order.sales[0]?.seller,
      about: order.items[0]?.product,
    },
    at,
  );

/**
 * Sends one notification for each sale of the order. The body names all its products, including
 * those of the other sellers.
 */
export function tellSellers(market: Market, order: Order, title: string, at: Date) {
  for (const { seller } of order.sales) {
    const told = {
      as: 'SELLER',
      title,
      body: namesOf(order),
      link: `/mis-ventas/ordenes/${order.id}`,
    } as const;
    tell(market, seller, { ...told, by: order.purchase.buyer, about: order.items[0]?.product }, at);
  }
}
