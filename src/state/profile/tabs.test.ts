import type { ProductRecord } from '~/base/records/product';
import { emptyTabs, newPrice, withCount, withMoved, withNew, withoutProduct, type Tab } from './tabs';

const list = (...ids: number[]) => ids.map((id) => ({ id }) as ProductRecord);
const one = (id: number) => list(id)[0]!;

test.each([
  ['joins a list that is loaded whole', [1, 2, 3], 3, [9, 1, 2, 3]],
  ['pushes the last one out while more wait on the server', [1, 2, 3], 35, [9, 1, 2]],
  ['does so where a single one is loaded too', [1], 35, [9]],
  ['leaves an empty list to its first load', [], 35, []],
  ['takes the place of an older copy', [1, 9, 3], 35, [9, 1, 3]],
])('a moved product %s', (_, held, total, after) => {
  expect(withMoved(list(...held), one(9), total)).toEqual(list(...after));
  // A new one pushes nothing out.
  expect(withNew(list(...held), one(9))).toEqual(
    list(...(held.length ? [9, ...held.filter((id) => id !== 9)] : [])),
  );
});

test.each([
  ['takes the original one along', 500, 400],
  ['leaves the original one of a lowered price', 600, 600],
])('a new price %s', (_, original_price, after) => {
  const product = { ...one(1), original_price, selling_price: 500, final_price: 450 };
  expect(newPrice(product, 400)).toEqual({ original_price: after, selling_price: 400, final_price: 400 });
});

const live = '&status[]=STATUS_LIVE';
const again = emptyTabs.sellingProducts;
test.each([
  ['stays while nothing has changed', live, [5, 5], 5],
  ['stays while it is the newer one', live, [2, 3], 3],
  ['is loaded again when others have put something there', live, [5, 6], undefined],
  ['is loaded again when it holds what is gone', live, [3, 2], undefined],
  ['stays where it was left when something is gone further down', live, [5, 4], 4],
  [
    'is loaded again when something is gone that may have been found',
    `${live}&query=saco`,
    [5, 4],
    undefined,
  ],
])('a list that is counted %s', (_, search, counts, total) => {
  const tab: Tab = { page: 1, products: list(1, 2, 3), search };
  expect(counts.reduce(withCount, tab)).toEqual(total ? { ...tab, total } : again);
});

test('what the seller takes out herself is no news', () => {
  const tab = withCount({ page: 1, products: list(1, 2, 3), search: live }, 5);
  expect(withCount(withoutProduct(tab, 2), 4).products).toEqual(list(1, 3));
});
