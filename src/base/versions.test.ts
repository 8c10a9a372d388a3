/*
 * Checks the order of versions, also with a part that isn't a number or none given.
 */
import { versionCompare } from './versions';

test.each([
  ['2.10.0', '2.9.5', 1],
  ['2.4', '2.4.0', -1],
  ['2.4.0', '2.4.0', 0],
  ['2.x.1', '2.0.0', 1],
  ['2.04', '2.4', 0],
  ['2.4.0', undefined, 1],
])('version %p against %p: %p', (a, b, result) => expect(versionCompare(a, b)).toBe(result));
