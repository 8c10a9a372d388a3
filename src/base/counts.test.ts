/*
 * Checks the rounding, the limits between the suffixes, and counts given as text or null.
 */
import { formatFollowers } from './counts';

test.each([
  [0, 0, '0'],
  [999, 1, '999'],
  [1000, 1, '1k'],
  [1150, 1, '1.2k'],
  [1500, undefined, '2k'],
  [100_000, 1, '100k'],
  [2_300_000, 1, '2.3M'],
  ['1500', 1, '1.5k'],
  [null, 1, ''],
])('%p followers with %p decimals are %p', (count, digits, text) =>
  expect(formatFollowers(count, digits)).toBe(text),
);
