/*
 * These tests check which minimum a card of the cart aims at, and which texts go with it. A
 * running promotion of the closet comes first, and the campaigns count only without one.
 */
import type { FreeShippingCampaign } from '../records/home';
import type { ProductRecord } from '../records/product';
import { freeShippingGoal } from './freeShipping';

const one: FreeShippingCampaign[] = [{ order_min_cost: 10000, description: 'a sucursal' }];
/**
 * The higher minimum stands first, so the results also depend on the campaigns being sorted.
 */
const two = [{ order_min_cost: 20000, description: 'a domicilio' }, ...one];

const goalOf = (cardTotal: number, campaigns: FreeShippingCampaign[], promotion?: object, isVip = false) =>
  freeShippingGoal({ cardTotal, isVip, products: [{ user: { promotion } } as ProductRecord] }, campaigns);

// At 15000 one of two minimums is passed, so the goal is the second. At 25000 none is left, and
// the last one stays the goal. A single campaign leaves `reached` empty even after it was passed.
test.each([
  ['the nearest campaign', 9999, two, { minimum: 10000, next: 'a sucursal', reached: '' }],
  ['the next one', 15000, two, { minimum: 20000, next: 'a domicilio', reached: 'a sucursal' }],
  ['all reached', 25000, two, { minimum: 20000, next: 'a domicilio', reached: 'a domicilio' }],
  ['a single one, reached', 12000, one, { minimum: 10000, next: 'a sucursal', reached: '' }],
  ['none', 12000, [], undefined],
])('campaigns: %s', (_, total, campaigns, goal) => {
  expect(goalOf(total, campaigns)).toEqual(goal);
});

test("a closet's own free shipping replaces the campaigns", () => {
  const free = { type: 'FREE_SHIPPING', date_end: '2999-01-01' };
  expect(goalOf(5000, two, { ...free, order_min_cost: 8000 })?.minimum).toBe(8000);
  // A promotion without a minimum gives 0.
  expect(goalOf(5000, two, free)?.minimum).toBe(0);
  // After its promotion has ended, the campaigns count again.
  const ended = { ...free, order_min_cost: 1000, date_end: '2020-01-01' };
  expect(goalOf(5000, two, ended)).toEqual(goalOf(5000, two));
  // If several closets share the card, one closet's promotion isn't a goal for all of them.
  expect(goalOf(5000, two, free, true)).toBeUndefined();
});
