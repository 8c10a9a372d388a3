/*
 * Checks the functions that change a tab's list, price or count, without a store or a server. The
 * products are mostly bare ids, since the lists are compared by id.
 */
import { MINUTE } from '~/base/dates';
import type { ProductRecord } from '~/base/records/product';
import { newPrice, withCount, withMoved, withNew, withoutProduct, type Tab } from './tabs';

const list = (...ids: number[]) => ids.map((id) => ({ id }) as ProductRecord);
const one = (id: number) => list(id)[0]!;

// The columns are the ids held, the server's total, and the ids after product 9 has arrived. With
// [1] and 35, the list becomes [9, 1] and loses its last one, which leaves [9]. In [1, 9, 3] the
// length stays the same, so none is dropped.
test.each([
  ['joins a list that is loaded whole', [1, 2, 3], 3, [9, 1, 2, 3]],
  ['pushes the last one out while more wait on the server', [1, 2, 3], 35, [9, 1, 2]],
  ['does so where a single one is loaded too', [1], 35, [9]],
  ['leaves an empty list to its first load', [], 35, []],
  ['takes the place of an older copy', [1, 9, 3], 35, [9, 1, 3]],
])('a moved product %s', (_, held, total, after) => {
  expect(withMoved(list(...held), one(9), total)).toEqual(list(...after));
  // A new product, which doesn't come from another tab, pushes none out.
  expect(withNew(list(...held), one(9))).toEqual(
    list(...(held.length ? [9, ...held.filter((id) => id !== 9)] : [])),
  );
});

test.each([
  ['changes the original price too', 500, 400],
  ['keeps the original price of a reduced product', 600, 600],
])('a new price %s', (_, original_price, after) => {
  // `final_price` differs from the selling price on purpose: only the original and the selling
  // price decide whether the product is reduced.
  const product = { ...one(1), original_price, selling_price: 500, final_price: 450 };
  expect(newPrice(product, 400)).toEqual({ original_price: after, selling_price: 400, final_price: 400 });
});

// The columns are the total before, the new total, and whether the tab is old. Without an earlier
// total, 5 is accepted, but 2 is less than the three products held.
test.each([
  ['is as it was', 5, 5, false],
  ['has grown: others have put something there', 5, 6, true],
  ['has shrunk: something was sold, or is gone', 5, 4, true],
  ['is below what it holds', undefined, 2, true],
  ['is the first one', undefined, 5, false],
])('a list whose count %s is loaded again, or not', (_, before, total, isOld) => {
  const tab: Tab = { products: list(1, 2, 3), search: '', total: before, readAt: Date.now() };
  expect(withCount(tab, total)).toEqual({ ...tab, total, isOld });
  // Five minutes exceed the three for which a tab counts as fresh, so it is old whatever the
  // total.
  expect(withCount({ ...tab, readAt: Date.now() - 5 * MINUTE }, total)).toMatchObject({ isOld: true });
});

test('a tab is not loaded again because the seller has removed a product herself', () => {
  const tab = { products: list(1, 2, 3), search: '', total: 5, readAt: Date.now() };
  // Removing product 2 lowers the expected total from 5 to 4, which is just what the server then
  // reports.
  expect(withCount(withoutProduct(tab, 2), 4)).toMatchObject({ products: list(1, 3), isOld: false });
});
