/*
 * Checks the search of products, closets and saved alerts against a running sandbox. The whole
 * catalogue is fetched once into "all", and most expectations are worked out from it with plain
 * filters and counts, so the tests name few fixed ids or totals. The tests share one sandbox,
 * which is stopped at the end. The alert test also writes to it, and its steps build on each
 * other.
 */
import type { SavedSearchAlert } from '../src/base/records/alert';
import type { BrandRecord, CategoryNode, ClosetSearch } from '../src/base/records/catalogue';
import type { ProductRecord, ProductSearch } from '../src/base/records/product';
import { trySandbox } from './testing';

let sandbox: Awaited<ReturnType<typeof trySandbox>>;
let all: ProductRecord[];
// Can use "search", declared further down, because the callback runs after the module has been
// evaluated. The catalogue must fit in one page of 1000, or the expectations built from "all"
// would be too small.
beforeAll(async () => {
  sandbox = await trySandbox();
  all = (await search('pageSize=1000')).items;
});
afterAll(() => sandbox.stop());

const search = async (query: string) => (await sandbox.ask<ProductSearch>(`GET /products?${query}`)).body;
const ids = (products: { id: number }[]) => products.map(({ id }) => id);
/**
 * Compares as numbers, since sort without a comparator goes by text and puts 10 before 9. The
 * sorting test uses it for prices and likes too.
 */
const byId = (a: number, b: number) => a - b;

test('every category of the menus has products', async () => {
  expect(all.length).toBeGreaterThan(90);
  expect(new Set(all.map(({ user }) => user.id)).size).toBeGreaterThan(12);
  const { body: tree } = await sandbox.ask<CategoryNode[]>('GET /categories/tree');
  // A disabled subcategory takes its leaves with it, even those that are enabled themselves. The
  // sets must be equal, so the test also fails when a product sits in a leaf that the menus don't
  // show.
  const shown = tree
    .flatMap((top) => top.sub_categories.filter((sub) => !sub.disabled_shop))
    .flatMap((sub) => sub.sub_sub_categories.filter((leaf) => !leaf.disabled_shop));
  expect(new Set(all.map((one) => one.sub_sub_category.id))).toEqual(new Set(shown.map(({ id }) => id)));
  expect(new Set(all.map(({ condition }) => condition)).size).toBe(4);
});

/**
 * Both "query" and "fits" are functions because the table of cases is built before beforeAll has
 * filled "all"; reading a product while building it would fail.
 */
type Case = [name: string, query: () => string, fits: (product: ProductRecord) => boolean];
/**
 * Both products may share a brand; the query then repeats one id and the expectation still holds.
 */
const brands = () => [all[0]!.brand.id, all[5]!.brand.id];
const size = () => all[3]!.size.id;
/**
 * Takes the category from a product that has it, so at least one product must be in "Mujer".
 */
const women = () =>
  all
    .map(({ sub_sub_category }) => sub_sub_category.sub_category.category)
    .find(({ name }) => name === 'Mujer')!;

// In each row "fits" states in code what the query asks for. Values of one filter are
// alternatives, while different filters must all hold: brand A with sizes 3 and 4 fits a product
// of brand A in either size, but no other brand. Both price limits are inclusive, so 5000 and
// 15000 fit. The cases whose "fits" returns false expect an empty result.
test.each<Case>([
  ['everything', () => '&sort=&query=', () => true],
  [
    'several brands',
    () =>
      brands()
        .map((id) => `brand[]=${id}`)
        .join('&'),
    (one) => brands().includes(one.brand.id),
  ],
  [
    'a brand and a size',
    () => `brand[]=${brands()[0]}&size[]=${size()}&size[]=${all[0]!.size.id}`,
    (one) => one.brand.id === brands()[0] && [size(), all[0]!.size.id].includes(one.size.id),
  ],
  [
    'a category, two conditions and a price',
    () =>
      `category[]=${women().id}&condition[]=CONDITION_USED&condition[]=CONDITION_LIKE_NEW&minPrice=5000&maxPrice=15000`,
    (one) =>
      one.sub_sub_category.sub_category.category.name === 'Mujer' &&
      ['CONDITION_USED', 'CONDITION_LIKE_NEW'].includes(one.condition) &&
      one.final_price >= 5000 &&
      one.final_price <= 15000,
  ],
  [
    'closet kinds and promotions',
    () => 'role[]=ROLE_PREMIUM&role[]=ROLE_VIP&promo[]=THIRTY_PERCENT',
    () => false,
  ],
  ['a promotion', () => 'promo[]=TWO_FOR_ONE', ({ user }) => user.promotion?.type === 'TWO_FOR_ONE'],
  ['resellers', () => 'subTypes[]=ROLE_RESELLER', ({ user }) => user.roles.includes('ROLE_RESELLER')],
  [
    'words in another order, gender and number',
    () => `query=${encodeURIComponent('ROJAS  remera para mujer')}`,
    (one) =>
      one.title.startsWith('Remer') &&
      (one.color?.name === 'Rojo' || one.title.includes('Rojo')) &&
      one.sub_sub_category.sub_category.category.name === 'Mujer',
  ],
  ['an unknown word', () => 'query=%25%20qwerty', () => false],
])('finds by %s, and counts what it found', async (_name, query, fits) => {
  // Ids are compared sorted because the order of the results isn't the subject here.
  const wanted = all.filter(fits);
  const { items, total, facets } = await search(`pageSize=1000&${query()}`);
  expect(ids(items).sort(byId)).toEqual(ids(wanted).sort(byId));
  expect(total).toBe(wanted.length);

  // Leaves out null and undefined, so a product without a colour or a promotion adds to no count.
  // The values 3, 3 and null give { '3': 2 }.
  const count = (values: (string | number | null | undefined)[]) => {
    const counts: Record<string, number> = {};
    for (const value of values) if (value != null) counts[value] = (counts[value] ?? 0) + 1;
    return counts;
  };
  // Counts cover the products found, not the whole catalogue. A product with two tags counts once
  // under each, so the tag counts can add up to more than the total.
  expect(facets).toMatchObject({
    brand: count(wanted.map(({ brand }) => brand.id)),
    size: count(wanted.map((one) => one.size.id)),
    condition: count(wanted.map(({ condition }) => condition)),
    role: count(wanted.map(({ user }) => user.type)),
    promo: count(wanted.map(({ user }) => user.promotion?.type)),
    tags: count(wanted.flatMap(({ tags }) => tags.map(({ id }) => id))),
    color: count(wanted.map(({ color }) => color?.id)),
  });
});

// The key turns each sort into an ascending one: likes of 9, 5 and 2 become -9, -5 and -2. For
// "relevance" and "new" it is a constant 0, so those rows check just that paging neither loses nor
// repeats a product.
test.each<[sort: string, key: (product: ProductRecord) => number]>([
  ['price_asc', (one) => one.final_price],
  ['price_desc', (one) => -one.final_price],
  ['likes', (one) => -one.count_favourite],
  ['relevance', () => 0],
  ['new', () => 0],
])('pages sorted by %s hold every product once', async (sort, key) => {
  const pages: ProductRecord[] = [];
  // Rounds up to include the last, partly filled page: 95 products need three pages of 40.
  for (let page = 1; page <= Math.ceil(all.length / 40); page += 1) {
    const { items, facets } = await search(`pageSize=40&page=${page}&sort=${sort}&getFacets=0`);
    expect(facets).toBeUndefined();
    pages.push(...items);
  }
  expect(ids(pages).sort(byId)).toEqual(ids(all).sort(byId));
  const keys = pages.map(key);
  expect(keys).toEqual([...keys].sort(byId));
});

test('favourites are listed newest first, by search and by user', async () => {
  // Signs in to learn the id, since the seeds fix keys but not ids.
  const { id } = await sandbox.signIn('popular');
  const { items } = await search(`pageSize=100&sort=added_favorites_desc&added_favorites[]=${id}`);
  const { body } = await sandbox.ask<ProductRecord[]>(`GET /users/${id}/favourite?offset=0&pageSize=100`);
  // Keeps the comparison below from passing on two empty or very short lists. The ids there stay
  // unsorted, because their order is what is tested.
  expect(items.length).toBeGreaterThan(40);
  expect(ids(items)).toEqual(ids(body));
});

test('closets are found by kind, promotion, followers and name', async () => {
  const find = async (query: string) => (await sandbox.ask<ClosetSearch>(`GET /users?${query}`)).body;
  const everyone = await find('pageSize=500&sort=popular');
  // Makes sure that one page holds every closet, as the counts below are taken from it.
  expect(everyone.items).toHaveLength(everyone.total);
  const fans = everyone.items.map(({ followers_total }) => followers_total);
  expect(fans).toEqual([...fans].sort((a, b) => b - a));
  const premium = everyone.items.filter(({ type }) => type === 'ROLE_PREMIUM').length;
  expect(everyone.facets.role.ROLE_PREMIUM).toBe(premium);
  // The total must count all matches, although the page holds a single one.
  expect(await find('role[]=ROLE_PREMIUM&pageSize=1')).toMatchObject({ total: premium });
  // Uses the highest number of followers as the minimum, so it relies on one closet being ahead of
  // all others.
  expect(await find(`minFollowers=${fans[0]}`)).toMatchObject({ total: 1 });
  expect(await find('query=EVA.cero')).toMatchObject({ items: [{ username: 'eva.cero', products: [] }] });
});

test('an alert needs its own title and filters, and comes back with the names of its filters', async () => {
  const me = await sandbox.signIn('newcomer');
  const { body: brands } = await sandbox.ask<BrandRecord[]>('GET /brands');
  // Mixes brands with empty values of several kinds: an empty text, 0 and null. The empty category
  // comes back as an empty object.
  const filters = { category: '', brand: [brands[2]!.id, brands[1]!.id], followings: 0, minPrice: null };
  const save = async (alias: string, brand = filters.brand) =>
    (await me.ask('POST /alerts', { user: me.id, alias, frequency: 24, filters: { ...filters, brand } }))
      .status;
  const alerts = async () => (await me.ask<SavedSearchAlert[]>('GET /users/{user}/alerts')).body;

  // These three calls depend on their order. The second reuses the title of the first, and the
  // third its brands in reverse under a new title, which still counts as the same filters.
  expect(await save('Marcas')).toBe(200);
  expect(await save('Marcas', [])).toBe(410);
  expect(await save('Las mismas', [...filters.brand].reverse())).toBe(409);
  const [saved] = await alerts();
  // The brands come back as 1 and 2 although they were sent as 2 and 1.
  expect(saved).toMatchObject({
    frequency: 24,
    filters: { category: {}, brand: [{ name: brands[1]!.name }, { name: brands[2]!.name }], role: [] },
  });

  const other = await sandbox.signIn('seller');
  // Another member gets 404 rather than 403. The list read after the change of frequency shows
  // that the alert is still there.
  expect((await other.ask(`DELETE /alerts/${saved!.id}`)).status).toBe(404);
  await me.ask(`POST /alerts/${saved!.id}/frequencies?frequency=168`);
  expect(await alerts()).toEqual([{ ...saved, frequency: 168 }]);
  await me.ask(`DELETE /alerts/${saved!.id}`);
  expect(await alerts()).toEqual([]);
});
