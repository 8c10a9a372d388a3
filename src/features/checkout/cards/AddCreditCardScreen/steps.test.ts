/*
 * Checks how expiry dates are formatted, and until when a card is valid.
 */
import { asExpiry, isInDate } from './steps';

test.each([
  ['7', '7'],
  ['07', '07'],
  ['072', '07/2'],
  ['07/29', '07/29'],
  ['07/2029', '07/29'],
  ['07 / 29', '07/29'],
  ['07/20', '07/20'],
])('an expiry date that is typed or pasted as %j becomes %j', (typed, expiry) => {
  expect(asExpiry(typed)).toBe(expiry);
});

test.each([
  ['05/28', true],
  ['04/28', false],
  ['12/27', false],
  ['01/68', true],
  ['01/69', false],
  ['13/29', false],
  ['00/29', false],
])('on the last evening of May 2028 a card that expires %s is valid: %s', (expiry, isGood) => {
  // `Date` counts months from 0, so 4 is May. "05/28" expires when June 1 begins, one minute
  // later.
  expect(isInDate(expiry, new Date(2028, 4, 31, 23, 59))).toBe(isGood);
});
