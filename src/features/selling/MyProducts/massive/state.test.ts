/*
 * Checks how a tap and a finished price change alter the selection of mass editing. Each row of
 * the table has the selection before, the tapped product, the selection after and the dialog that
 * should open.
 */
import type { ProductRecord } from '~/base/records/product';
import { massEditing, MOST } from './state';

/**
 * 86,400,000 is a day in milliseconds, so `made(3)` is 72 hours ago.
 */
const made = (daysAgo: number) => new Date(Date.now() - daysAgo * 86_400_000).toISOString();
/**
 * Makes one offer per status, edited a day ago, so that an accepted one is still running. The cast
 * allows leaving out fields that `massEditing` doesn't read.
 */
const product = (id: number, ...statuses: string[]) =>
  ({ id, offers: statuses.map((status) => ({ status, date_edited: made(1) })) }) as ProductRecord;
/**
 * Still has the live status, but at 72 hours its offer is over and must not block the tap.
 */
const overdue = { id: 5, offers: [{ status: 'STATUS_LIVE', date_edited: made(3) }] } as ProductRecord;
/**
 * The ids 1 to 30: product 1 is in it, and product 99 is not.
 */
const full = Array.from({ length: MOST }, (_, i) => i + 1);

test.each([
  ['is selected', [3], product(5), [3, 5], undefined],
  ['is deselected', [3, 5], product(3), [5], undefined],
  ['is deselected when the selection is full', full, product(1), full.slice(1), undefined],
  ['is not selected when the selection is full', full, product(99), full, 'full'],
  [
    'is not selected while an accepted offer runs',
    [3],
    product(5, 'STATUS_PENDING', 'STATUS_LIVE'),
    [3],
    'offered',
  ],
  ['is not deselected while an accepted offer runs', [3], product(3, 'STATUS_LIVE'), [3], 'offered'],
  ['is selected when its accepted offer has ended', [3], overdue, [3, 5], undefined],
  ['is selected when an offer waits for an answer', [], product(5, 'STATUS_PENDING'), [5], undefined],
])('a tapped product %s', (_, selected, tapped, after, dialog) => {
  // `toEqual` ignores undefined properties, so a result without `dialog` matches too.
  expect(massEditing({ selected }, { tapped })).toEqual({ selected: after, dialog });
});

test('products whose prices have changed are deselected, also after mass editing was turned off', () => {
  expect(massEditing({ selected: [3, 5, 7] }, { done: [3, 7] }).selected).toEqual([5]);
  expect(massEditing({ selected: null }, { done: [3] }).selected).toBeNull();
});
