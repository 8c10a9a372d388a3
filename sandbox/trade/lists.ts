import type { StatusCount } from '~/base/records/account';
import type { Order, Purchase, User } from '../data/model';
import { titleOf } from '../data/products';
import { says } from '../data/search';
import { statusOf } from './totals';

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

const count = (statuses: string[]): StatusCount[] =>
  [...new Set(statuses)].map((status) => ({
    status,
    total: statuses.filter((one) => one === status).length,
  }));

export const countSold = ({ sales }: User) => count(sales.map(({ status }) => status));

/** A purchase that waits for its payment counts once. */
export const countBought = ({ purchases }: User) =>
  count(
    purchases.flatMap((purchase) =>
      standsAsWhole(purchase) ? statusOf(purchase) : purchase.orders.map(({ status }) => status),
    ),
  );

export const soldOrders = ({ sales }: User, wanted: Wanted) =>
  listed(sales, wanted, (order) => ({
    status: order.status,
    date: dateOf(order),
    words: wordsOf([order], [order.purchase.buyer]),
  }));

const standsAsWhole = (purchase: Purchase) =>
  !purchase.single && statusOf(purchase) === 'STATUS_WAITING_ON_FINANCIAL_RECORD_IN';

/** Until it is paid, a purchase stands as a whole in a list of its own. */
export const boughtOrders = ({ purchases }: User, wanted: Wanted) =>
  listed(
    purchases.flatMap((purchase) => (standsAsWhole(purchase) ? [] : purchase.orders)),
    wanted,
    (order) => ({ status: order.status, date: dateOf(order), words: wordsOf([order], sellersOf(order)) }),
  );

export const boughtPurchases = ({ purchases }: User, wanted: Wanted) =>
  listed(
    purchases.filter(({ single }) => !single),
    wanted,
    (purchase) => ({
      status: statusOf(purchase),
      date: dateOf({ purchase, finalized: null }),
      words: wordsOf(purchase.orders, purchase.orders.flatMap(sellersOf)),
    }),
  );
