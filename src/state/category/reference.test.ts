/*
 * Runs the creators and the store against a sandbox server and reads the result from the state.
 * The first test covers simple lists that share one pattern, the others the category tree and the
 * brands and sizes of one kind of product. All of them check that a failed or malformed response
 * leaves the stored data in place.
 */
import { withSandbox } from '~/testing/sandbox';
import * as brand from '../brand/creators';
import { getColors } from '../colors/creators';
import { getSizes } from '../size/creators';
import { configureStore, type AppState } from '../store';
import { getTags } from '../tags/creators';
import { getBrandsAndSizes, retrieveCategories } from './creators';
import * as f from './families';

const sandbox = withSandbox();

test.each<[string, () => ReturnType<typeof getTags>, (state: AppState) => { name: string }[] | null]>([
  ['the category tree', retrieveCategories, ({ category }) => category.categoryStruct],
  ['brands', brand.getBrands, (state) => state.brand.brands],
  ['featured brands', brand.getFeaturedBrands, (state) => state.brand.featuredBrands],
  ['sizes', getSizes, ({ size }) => size.sizes],
  ['tags', getTags, ({ tags }) => tags.tags],
  ['colours', getColors, ({ colors }) => colors.colors],
])('loads %s, and keeps them when a later load fails', async (_, load, read) => {
  const { dispatch, getState } = configureStore();
  await dispatch(load());
  const list = read(getState());
  expect(list?.[0]?.name).toEqual(expect.any(String));
  // Requests fail only from here on, so `list` holds what the first load stored.
  await sandbox.answer('*', { status: 500 });
  await dispatch(load());
  // `toBe` compares by reference, so the failed load must leave the very same array in place, not
  // an equal copy.
  expect(read(getState())).toBe(list);
});

test('a response without a category tree is a failure and keeps the stored tree', async () => {
  const { dispatch, getState } = configureStore();
  const tree = [{ id: 'a', name: 'Mujer', sub_categories: [] }];
  // The 201 comes first because it stores the tree that the three bad answers after it must not
  // remove.
  const outcomes = [
    { status: 201, body: tree, type: f.retrieveCategories.done.type },
    { status: 200, body: '<html></html>', type: f.retrieveCategories.errored.type },
    { status: 200, body: { message: 'soon' }, type: f.retrieveCategories.errored.type },
    { status: 204, type: f.retrieveCategories.errored.type },
  ];
  for (const { type, ...answer } of outcomes) {
    await sandbox.answerOnce('/categories/tree', answer);
    expect(await dispatch(retrieveCategories())).toMatchObject({ type });
    expect(getState().category.categoryStruct).toEqual(tree);
  }
});

test('only the last requested brands and sizes are stored, and a failure keeps them', async () => {
  const { dispatch, getState } = configureStore();
  const lists = (name: string) => ({ brands: [{ id: 1, name }], sizes: [], tags: [] });
  const answer = (id: string, more: object) => sandbox.answerOnce(`/subsubcategories/${id}`, more);
  // Coats is requested first but answered 60 ms late, so its response arrives after that for shoes
  // and must be dropped.
  await answer('coats', { body: lists('coats'), delay: 60 });
  await answer('shoes', { body: lists('shoes') });
  await Promise.all(['coats', 'shoes'].map((id) => dispatch(getBrandsAndSizes(id))));
  const shoes = { brandsAndSizes: lists('shoes'), listsOf: 'shoes' };
  expect(getState().category).toMatchObject({ ...shoes, listsFailed: false });
  // Without `sizes` and `tags` the body fails the check in `readBrandsAndSizes`, so the lists for
  // shoes stay and only `listsFailed` changes.
  await answer('hats', { body: { brands: [] } });
  await dispatch(getBrandsAndSizes('hats'));
  expect(getState().category).toMatchObject({ ...shoes, listsFailed: true });
});
