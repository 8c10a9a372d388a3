/*
 * Checks that slashes follow the mask while the date is still incomplete, and that surplus digits
 * are dropped.
 */
import { writeDate } from './writeDate';

test.each([
  ['032', 'MM/YYYY', '03/2'],
  ['03/', 'MM/YYYY', '03'],
  ['03/20245', 'MM/YYYY', '03/2024'],
  ['', 'MM/YYYY', ''],
  ['05032', 'DD/MM/YYYY', '05/03/2'],
  ['050320249', 'DD/MM/YYYY', '05/03/2024'],
])('%s in a field for %s is written as %s', (typed, mask, written) =>
  expect(writeDate(typed, mask)).toBe(written),
);
