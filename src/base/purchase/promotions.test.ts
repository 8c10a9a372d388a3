/*
 * Checks the prices that buyers pay under closet promotions and accepted offers. `closet` builds
 * the products of one seller, and the tests pass them through the pricing functions, alone or
 * mixed in a cart. The clock is frozen because promotions and offers end by time, and calls
 * without a time use the current one.
 */
import type { PromotionType } from '../labels/promotions';
import type { OfferRecord } from '../records/product';
import {
  getProductsPromotions,
  priceOf,
  pricesWithPromotion,
  promotionOf,
  subtotalOf,
  type Priced,
} from './promotions';

const now = new Date('2026-01-05T12:00:00Z');
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/**
 * This is 12:30 UTC, 24.5 hours after the frozen time, so promotions run by default.
 */
const tomorrow = '2026-01-06T09:30:00-03:00';

/** A price is a number or, with an accepted offer, [selling price, price of the offer]. */
const closet = (
  id: number,
  type: PromotionType | null,
  prices: (number | [number, number])[],
  date_end = tomorrow,
): Priced[] => {
  // The promotion's id is ten times the seller's, so a result such as 70 can be traced to closet
  // 7.
  const user = { id, promotion: type && { id: id * 10, type, date_start: '', date_end } };
  return prices.map((price) => {
    const [selling_price, final_price] = typeof price === 'number' ? [price, price] : price;
    return { selling_price, final_price, user };
  });
};

// An inner pair is one product, not two. Results are in the order returned: when something is
// free, the products are sorted by selling price. For 4, 3, 2, 1 under 2x1, floor(4 / 2) = 2 are
// free, which gives 0, 0, 3, 4. With none free, the given order stays.
test.each<[string, PromotionType | null, (number | [number, number])[], number[]]>([
  ['no promotion: the agreed price', null, [500, [1000, 700]], [500, 700]],
  ['a percentage of the selling price, to one decimal', 'TWENTY_PERCENT', [1599, [1000, 700]], [1279.2, 800]],
  ['30 %', 'THIRTY_PERCENT', [1234], [863.8]],
  ['40 %', 'FORTY_PERCENT', [1001], [600.6]],
  ['2x1: the cheapest is free and comes first', 'TWO_FOR_ONE', [300, 100, 200], [0, 200, 300]],
  ['2x1 of four', 'TWO_FOR_ONE', [4, 3, 2, 1], [0, 0, 3, 4]],
  ['2x1 replaces an agreed price', 'TWO_FOR_ONE', [[1000, 600], 900], [0, 1000]],
  ['a single product leaves a 2x1 nothing to give', 'TWO_FOR_ONE', [[1000, 700]], [700]],
  ['3x2 with too few', 'THREE_FOR_TWO', [300, [200, 150]], [300, 150]],
  ['3x2 of six', 'THREE_FOR_TWO', [6, 5, 4, 3, 2, 1], [0, 0, 3, 4, 5, 6]],
  ['free shipping leaves the agreed price', 'FREE_SHIPPING', [[1000, 700], 300], [700, 300]],
  ['nothing', 'TWO_FOR_ONE', [], []],
])('%s', (_, type, prices, expected) => {
  const products = closet(1, type, prices);
  const before = structuredClone(products);
  expect(pricesWithPromotion(products).map(({ price }) => price)).toEqual(expected);
  expect(subtotalOf(products)).toBeCloseTo(
    expected.reduce((sum, price) => sum + price, 0),
    5,
  );
  // Sorting must work on a copy, or pricing would reorder the caller's list.
  expect(products).toEqual(before);
});

test('of products with the same price the first one is free', () => {
  // The sort is stable: the 400 moves to the front, and the two at 500 keep their order, so the
  // ids become 2, 0, 1.
  const products = closet(1, 'TWO_FOR_ONE', [500, 500, 400]).map((product, id) => ({ ...product, id }));
  expect(pricesWithPromotion(products).map(({ product }) => product.id)).toEqual([2, 0, 1]);
});

// The end itself still counts, since a promotion is over only when its end lies before now.
// 08:59:59 at -03:00 is one second before the frozen 12:00 UTC. An unreadable date never compares
// as earlier, so that promotion goes on.
test.each([
  [tomorrow, true],
  [now.toISOString(), true],
  ['2026-01-05T08:59:59-03:00', false],
  ['pronto', true],
])('a promotion until %s counts: %p', (date_end, live) => {
  const products = closet(1, 'FORTY_PERCENT', [1000, 1000], date_end);
  expect(!!promotionOf(products[0]!.user)).toBe(live);
  expect(subtotalOf(products)).toBe(live ? 1200 : 2000);
});

test('the price of an accepted offer holds for 48 hours', () => {
  const [product] = closet(1, null, [[1000, 700]]);
  // Edited exactly 48 hours before the frozen time: one millisecond earlier the 700 holds, and at
  // the full 48 hours the selling price is back.
  const offer = { status: 'STATUS_LIVE', date_edited: '2026-01-03T12:00:00Z' } as OfferRecord;
  const offered: Priced = { ...product!, status: 'STATUS_LIVE', offers: [offer] };
  expect([-1, 0].map((later) => priceOf(offered, now.getTime() + later))).toEqual([700, 1000]);
});

test('the promotion of each closet in a cart is listed once', () => {
  // Closet 3 appears twice with another between, yet its two products must meet for the 2x1: 100
  // is free and 200 is paid. Closet 4's promotion has ended, so its 50 stays whole.
  const cart = [
    ...closet(7, 'TWENTY_PERCENT', [5, 12]),
    ...closet(3, 'TWO_FOR_ONE', [100]),
    ...closet(5, null, [1000]),
    ...closet(3, 'TWO_FOR_ONE', [200]),
    ...closet(4, 'FORTY_PERCENT', [50], '2025-12-31'),
  ];
  expect(getProductsPromotions(cart).map(({ id }) => id)).toEqual([70, 30]);
  expect(subtotalOf(cart)).toBe(4 + 9.6 + 200 + 1000 + 50);
});
