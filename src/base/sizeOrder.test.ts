/*
 * Checks the order of letter, number and named sizes.
 */
import { sortedSizes } from './sizeOrder';

// XXL ranks 1 + 2 = 3 and 3XL ranks 1 + 3 = 4; names that aren't numbers tie, so they keep their
// order.
test.each([
  ['34,36,38,40,35,37', '34,35,36,37,38,40'],
  ['L,3XL,XS,40,M,XXL,38,XXS,XL,S', 'XXS,XS,S,M,L,XL,XXL,3XL,38,40'],
  ['Único,10,0-3 meses,2,3-6 meses', '2,10,Único,0-3 meses,3-6 meses'],
])('%s come as %s', (given, wanted) => {
  const sizes = given.split(',').map((name) => ({ name }));
  expect(
    sortedSizes(sizes)
      .map(({ name }) => name)
      .join(),
  ).toBe(wanted);
});
