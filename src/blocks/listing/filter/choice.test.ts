/*
 * Tests the rules of the product filter as pure functions, without rendering. Most tests start
 * with `opened`, apply touches with `pressed` or prices with `typed` and `priced`, and pass the
 * server's next counts to `answered`. They then compare the filters, which are what the search
 * uses, and the offered options, which are what the user sees.
 */
import type { ProductFilterState } from '~/base/filters';
import { answered, canMakeAlert, opened, pressed, priced, settled, typed, type Choice } from './choice';
import { closetFilterKind, type FilterField } from './filters';

type Facets = NonNullable<Choice['facets']>;
/** The server's counts, by section: { size: [38, 40] }. */
const counts = (found: Partial<Record<keyof Facets, (string | number)[]>>) =>
  Object.fromEntries(
    Object.entries(found).map(([name, ids]) => [name, Object.fromEntries(ids.map((id) => [id, 1]))]),
  ) as unknown as Facets;

/**
 * The ids become object keys and so arrive as text: size 38 is `{ size: { '38': 1 } }`. Each count
 * is 1, as these tests only look at which ids are present.
 */
const all = counts({
  brand: [10, 12],
  size: [38, 40],
  condition: ['CONDITION_USED', 'CONDITION_LIKE_NEW'],
  role: ['ROLE_VIP'],
  subTypes: ['ROLE_SOLIDARY'],
  promo: ['TWO_FOR_ONE'],
  shipping: ['OCA'],
  tags: [1],
  color: [5, 6],
});
/**
 * Applies the touches from left to right, each to the result of the one before, with no response
 * in between.
 */
const press = (choice: Choice, ...touches: [FilterField, string | number][]) =>
  touches.reduce((held, [section, id]) => pressed(held, section, id), choice);
/**
 * Sorts and joins each set, so that the order of the ids doesn't matter. An empty section becomes
 * an empty text.
 */
const offers = ({ offered }: Choice) =>
  Object.fromEntries(Object.entries(offered).map(([section, ids]) => [section, [...ids].sort().join()]));

const everything: ProductFilterState = {
  query: 'saco',
  categoryId: '3',
  subCategories: ['31'],
  subSubCategories: ['311'],
  brands: [10],
  sizes: [38],
  tags: [1],
  colors: [5],
  subTypes: ['ROLE_SOLIDARY'],
  closetTypes: ['ROLE_VIP'],
  conditions: ['CONDITION_USED'],
  promoTypes: ['TWO_FOR_ONE'],
  shippingTypes: ['OCA'],
  minPrice: '100',
  users: 'followings',
};
/**
 * What a touch on a category or sub-category clears. Conditions, kinds of closets, promotions,
 * shipping, prices and the search text stay.
 */
const ofCategory = { subSubCategories: [], brands: [], sizes: [], tags: [], colors: [], subTypes: [] };

// The last column lists only what differs from `everything`. Ids are compared as text, so 3 takes
// back `'3'` and `'38'` takes back 38. A touch in `closetTypes` may land in another field:
// `ROLE_RESELLER` goes to `subTypes` and `followings` to `users`.
test.each<[string, [FilterField, string | number], ProductFilterState]>([
  ['another category', ['categoryId', '4'], { ...ofCategory, categoryId: '4', subCategories: [] }],
  ['the same category', ['categoryId', 3], { ...ofCategory, categoryId: '', subCategories: [] }],
  ['all categories', ['categoryId', 'all'], { ...ofCategory, categoryId: 'all', subCategories: [] }],
  ['another sub-category', ['subCategories', '32'], { ...ofCategory, subCategories: ['32'] }],
  ['the same sub-category', ['subCategories', '31'], { ...ofCategory, subCategories: [] }],
  ['one more size', ['sizes', 40], { sizes: [38, 40] }],
  ['a size again, as text', ['sizes', '38'], { sizes: [] }],
  ['a kind of closets', ['closetTypes', 'ROLE_PREMIUM'], { closetTypes: ['ROLE_VIP', 'ROLE_PREMIUM'] }],
  ['a lower kind', ['closetTypes', 'ROLE_RESELLER'], { subTypes: ['ROLE_SOLIDARY', 'ROLE_RESELLER'] }],
  ['the followed ones again', ['closetTypes', 'followings'], { users: '' }],
])('a touch on %s', (_, touch, change) => {
  const { filters } = press(opened(everything, all), touch);
  // `everything` has no `maxPrice`, and `opened` fills it in as an empty text.
  expect(filters).toEqual({ ...everything, maxPrice: '', ...change });
});

test('the section that was just used keeps its options, the others show only what the list still has', () => {
  const before = opened({}, all);
  // An empty section and a missing one differ: `tags: []` leaves no tags to offer, while without
  // `color` the colors stay as they were.
  const left = counts({
    brand: [12],
    size: [38],
    condition: ['CONDITION_USED'],
    role: [],
    promo: [],
    tags: [],
  });
  const after = answered(press(before, ['sizes', 38]), left);
  expect(offers(after)).toEqual({
    brands: '12',
    sizes: '38,40',
    conditions: 'CONDITION_USED',
    closetTypes: '',
    promoTypes: '',
    tags: '',
    // The response had no counts for these two.
    shippingTypes: 'OCA',
    colors: '5,6',
  });
  // When nothing is chosen there any more, this section too shows only what the list still has.
  expect(offers(answered(press(after, ['sizes', 38]), left))).toMatchObject({ sizes: '38' });
});

test('while a brand is chosen the others are still offered, until the category changes', () => {
  const withBrand = answered(press(opened({}, all), ['brands', 10]), counts({ brand: [10], size: [38, 40] }));
  // Sizes are now the section used last and the response counts brand 10 alone, yet brand 12 stays
  // on offer because a brand is chosen.
  const withSize = answered(press(withBrand, ['sizes', 38]), counts({ brand: [10], size: [38] }));
  expect(offers(withSize)).toMatchObject({ brands: '10,12' });
  // The new category clears the chosen brand, so nothing holds the old options and 77 replaces
  // them.
  const inCategory = answered(press(withSize, ['categoryId', '4']), counts({ brand: [77] }));
  expect(offers(inCategory)).toMatchObject({ brands: '77' });
});

test('choices without products are removed, except in the section that was just used; all others stay visible', () => {
  const chosen = press(opened({ colors: [5], sizes: [38, 40] }, all), ['conditions', 'CONDITION_USED']);
  // Colors come back empty and lose 5. Sizes come back with 40 alone, yet 38 stays both chosen and
  // offered. The condition stays because it was touched last.
  const after = answered(chosen, counts({ size: [40], color: [], condition: [] }));
  expect(after.filters).toMatchObject({ colors: [], sizes: [38, 40], conditions: ['CONDITION_USED'] });
  expect(offers(after)).toMatchObject({ colors: '', sizes: '38,40' });
  // A response that belongs to no change removes nothing.
  expect(answered(after, counts({})).filters).toBe(after.filters);
});

test('prices count only while the minimum is below the maximum', () => {
  // Types a price and ends the editing. `typed` alone changes only the field here.
  const write = (choice: Choice, bound: 'minPrice' | 'maxPrice', text: string) =>
    priced(typed(choice, bound, text));
  const from500 = write(opened({}, all), 'minPrice', '$ 500');
  expect(from500.filters).toMatchObject({ minPrice: '500', maxPrice: '' });
  const below300 = write(from500, 'maxPrice', '300');
  // `toBe` asks for the same object, not an equal one: 300 is below the minimum of 500, so the
  // filters aren't touched, while the field keeps the text.
  expect(below300.filters).toBe(from500.filters);
  expect(below300.prices.maxPrice).toBe('300');
  expect(settled(below300).prices).toEqual({ minPrice: '500', maxPrice: '' });
  expect(write(below300, 'maxPrice', '1000').filters).toMatchObject({ minPrice: '500', maxPrice: '1000' });
  // The 300 was still waiting in its field. Once the minimum is emptied the range is possible, and
  // both prices count.
  expect(write(below300, 'minPrice', '').filters).toMatchObject({ minPrice: '', maxPrice: '300' });
});

// A category alone or with a sub-category isn't enough. A brand or some sub-sub-categories make
// the alert possible, also under `all`. The last row has a brand but no category.
test.each<[boolean, ProductFilterState]>([
  [false, { categoryId: '3' }],
  [true, { categoryId: '3', brands: [10] }],
  [true, { categoryId: 'all', brands: [10, 12] }],
  [true, { categoryId: '3', subCategories: ['31'], subSubCategories: ['311', '312'] }],
  [false, { categoryId: '3', subCategories: ['31'] }],
  [false, { brands: [10], promoTypes: ['TWO_FOR_ONE'], users: 'followings', minPrice: '100' }],
])('an alert can be made: %s for %j', (possible, filters) => {
  expect(canMakeAlert(opened(filters, all).filters)).toBe(possible);
});

test('in the filter of one closet, brands and sizes survive another category, and each typed digit of a price counts', () => {
  const inKids = press(opened(everything, all, closetFilterKind), ['categoryId', '4']);
  expect(inKids.filters).toEqual({
    ...everything,
    categoryId: '4',
    subCategories: [],
    subSubCategories: [],
    maxPrice: '',
  });
  // Empty counts for brands and sizes take nothing away here, and the filters stay the same
  // object.
  expect(answered(inKids, counts({ brand: [], size: [] })).filters).toBe(inKids.filters);
  expect(press(opened(everything, all, closetFilterKind), ['subCategories', '32']).filters).toMatchObject({
    subCategories: ['32'],
    subSubCategories: [],
    brands: [10],
  });
  // `typed` is enough here, without `priced`, and 5 counts although the minimum is 100.
  expect(typed(inKids, 'maxPrice', '5').filters).toMatchObject({ minPrice: '100', maxPrice: '5' });
});
