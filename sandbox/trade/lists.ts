import type { OrderStatus } from '~/base/labels/orders';
import type { StatusCount } from '~/base/records/account';
import type { Order, Purchase, User } from '../data/model';
import { titleOf } from '../data/products';
import { says } from '../data/search';
import { isOver, statusOf } from './totals';

interface Wanted {
  search?: string;
  status?: string[];
  sort?: 'ASC' | 'DESC';
}

/** The date that the app shows in a row. */
const dateOf = ({ purchase, finalized }: Pick<Order, 'purchase' | 'finalized'>) =>
  (finalized ?? purchase.accredited ?? purchase.created).getTime();

const wordsOf = (orders: Order[], people: User[]) =>
  [
    ...orders.flatMap(({ id, purchase }) => [id, purchase.id]),
    ...people.map(({ username }) => username),
    ...orders.flatMap(({ items }) => items.map(({ product }) => titleOf(product))),
  ].join(' ');

const sellersOf = ({ sales }: Order) => sales.map(({ seller }) => seller);

function listed<T>(
  rows: T[],
  { search, status, sort = 'ASC' }: Wanted,
  about: (row: T) => { status: string; date: number; words: string },
): T[] {
  const fits = says(search ?? '');
  const found = rows
    .map((row) => ({ row, ...about(row) }))
    .filter((one) => (!status?.length || status.includes(one.status)) && fits(one.words));
  return found.sort((a, b) => (sort === 'ASC' ? a.date - b.date : b.date - a.date)).map(({ row }) => row);
}

/** The statuses of the orders in the lists. A purchase that was never confirmed is in none. */
export const listedStatuses: readonly OrderStatus[] = [
  'STATUS_WAITING_ON_FINANCIAL_RECORD_IN',
  'STATUS_ACCREDITED',
  'STATUS_SENDING',
  'STATUS_UNDELIVERED',
  'STATUS_RESEND',
  'STATUS_RECEIVED',
  'STATUS_CHANGE_REQUESTED',
  'STATUS_COMPLETED_DELIVERED',
  'STATUS_COMPLETED_UNDELIVERED',
  'STATUS_CANCELLED_BY_REFUND',
  'STATUS_CANCELLED_BY_PAYMENT',
  'STATUS_CANCELLED_BY_BUYER',
];

const confirmed = ({ purchases }: User) =>
  purchases.filter((purchase) => listedStatuses.includes(statusOf(purchase)));

const standsAsWhole = (purchase: Purchase) =>
  !purchase.single && statusOf(purchase) === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

const count = (statuses: string[]): StatusCount[] =>
  [...new Set(statuses)].map((status) => ({
    status,
    total: statuses.filter((one) => one === status).length,
  }));

export const countSold = ({ sales }: User) => count(sales.map(({ status }) => status));

/** A purchase that waits for its payment counts once, however many orders it has. */
export const countBought = (user: User) =>
  count(
    confirmed(user).flatMap((purchase) =>
      standsAsWhole(purchase) ? statusOf(purchase) : purchase.orders.map(({ status }) => status),
    ),
  );

export const soldOrders = ({ sales }: User, wanted: Wanted) =>
  listed(sales, wanted, (order) => ({
    status: order.status,
    date: dateOf(order),
    words: wordsOf([order], [order.purchase.buyer]),
  }));

/**
 * The orders of an unpaid purchase are left out, because the app lists it as a whole: see `boughtPurchases`.
 */
export const boughtOrders = (user: User, wanted: Wanted) =>
  listed(
    confirmed(user).flatMap((purchase) => (standsAsWhole(purchase) ? [] : purchase.orders)),
    wanted,
    (order) => ({ status: order.status, date: dateOf(order), words: wordsOf([order], sellersOf(order)) }),
  );

export const boughtPurchases = (user: User, wanted: Wanted) =>
  listed(
    confirmed(user).filter(({ single }) => !single),
    wanted,
    (purchase) => ({
      status: statusOf(purchase),
      date: dateOf({ purchase, finalized: null }),
      words: wordsOf(purchase.orders, purchase.orders.flatMap(sellersOf)),
    }),
  );

/** Whether the user has a sale or a purchase that isn't finished yet. */
export const hasOpenOrders = (user: User) =>
  [...user.sales, ...confirmed(user).flatMap(({ orders }) => orders)].some((order) => !isOver(order));
