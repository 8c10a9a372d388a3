/*
 * In a window 800 high the middle is 400; five options at 500 give 500 - 5 * 45 = 275.
 */
import { popUpTop } from './place';

test.each([
  ['many options, upper half', 300, 6, 300],
  ['many options, lower half', 500, 6, 245],
  ['five options, lower half', 500, 5, 275],
  ['four options, lower half', 500, 4, 500],
  ['many options, exactly in the middle', 400, 20, 400],
])('%s', (_, fieldTop, options, top) => {
  expect(popUpTop(fieldTop, options, 800)).toBe(top);
});
