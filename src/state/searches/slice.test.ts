/*
 * Feeds searches one after another through the reducer, beginning with its initial state, and
 * compares the list that is left.
 */
import { saveSearch } from './creators';
import { searchesSlice } from './slice';

const after = (...searches: string[]) =>
  searches.reduce(
    (state, text) => searchesSlice(state, saveSearch(text, 'closets')),
    searchesSlice.getInitialState(),
  );

// In the second row the list is e, d, c, b, a before "c" comes again: it is taken out and put in
// front, which gives c, e, d, b, a.
test.each([
  ['the sixth pushes out the oldest', ['a', 'b', 'c', 'd', 'e', 'f'], ['f', 'e', 'd', 'c', 'b']],
  ['a repeated one comes to the front', ['a', 'b', 'c', 'd', 'e', 'c'], ['c', 'e', 'd', 'b', 'a']],
  ['capitals and blanks count', ['Gap', 'gap', 'gap '], ['gap ', 'gap', 'Gap']],
])('recent searches: %s', (_, searches, closets) => {
  expect(after(...searches)).toMatchObject({ closets, products: [] });
});
