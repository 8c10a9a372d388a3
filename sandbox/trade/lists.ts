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

/** The date that a row shows. */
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

/** Until it is confirmed it is nowhere. */
const confirmed = ({ purchases }: User) =>
  purchases.filter(
    (purchase) => !['STATUS_CREATED', 'STATUS_CANCELLED_BY_UNCONFIRMED'].includes(statusOf(purchase)),
  );

const standsAsWhole = (purchase: Purchase) =>
  !purchase.single && statusOf(purchase) === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

const count = (statuses: string[]): StatusCount[] =>
  [...new Set(statuses)].map((status) => ({
    status,
    total: statuses.filter((one) => one === status).length,
  }));

export const countSold = ({ sales }: User) => count(sales.map(({ status }) => status));

/** A purchase that waits for its payment counts once. */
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

/** Until it is paid, a purchase stands as a whole in a list of its own. */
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

/** Somebody still waits for something of hers, or she for something. */
export const hasOpenOrders = (user: User) =>
  [...user.sales, ...confirmed(user).flatMap(({ orders }) => orders)].some((order) => !isOver(order));
