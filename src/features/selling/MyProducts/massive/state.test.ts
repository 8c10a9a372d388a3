import type { ProductRecord } from '~/base/records/product';
import { massEditing, MOST } from './state';

const made = (daysAgo: number) => new Date(Date.now() - daysAgo * 86_400_000).toISOString();
const product = (id: number, ...statuses: string[]) =>
  ({ id, offers: statuses.map((status) => ({ status, date_edited: made(1) })) }) as ProductRecord;
const overdue = { id: 5, offers: [{ status: 'STATUS_LIVE', date_edited: made(3) }] } as ProductRecord;
const full = Array.from({ length: MOST }, (_, i) => i + 1);

test.each([
  ['joins the others', [3], product(5), [3, 5], undefined],
  ['leaves them', [3, 5], product(3), [5], undefined],
  ['leaves a full selection', full, product(1), full.slice(1), undefined],
  ['finds no place in a full selection', full, product(99), full, 'full'],
  ['stays out while its price is promised', [3], product(5, 'STATUS_PENDING', 'STATUS_LIVE'), [3], 'offered'],
  ['stays where it is then', [3], product(3, 'STATUS_LIVE'), [3], 'offered'],
  ['joins them once that time is over', [3], overdue, [3, 5], undefined],
  ['may have an offer that waits', [], product(5, 'STATUS_PENDING'), [5], undefined],
])('a tapped product %s', (_, selected, tapped, after, dialog) => {
  expect(massEditing({ selected }, { tapped })).toEqual({ selected: after, dialog });
});

test('prices that change after mass editing was turned off leave it off', () => {
  expect(massEditing({ selected: [3, 5] }, { done: true }).selected).toEqual([]);
  expect(massEditing({ selected: null }, { done: true }).selected).toBeNull();
});
