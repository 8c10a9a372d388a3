/*
 * Checks canBeMonth with the date fixed in 2024, so the edges 1974 and 2024 hold in any year.
 */
import { canBeMonth } from './monthYear';

test.each([
  ['', true],
  ['1', true],
  ['5', false],
  ['00', false],
  ['12', true],
  ['13', false],
  ['03/1', true],
  ['03/1974', true],
  ['03/1973', false],
  ['12/2024', true],
  ['01/2025', false],
])('in 2024 the field accepts "%s": %s', (text, fits) =>
  expect(canBeMonth(text, new Date(2024, 5))).toBe(fits),
);
