/*
 * Checks the two stages of a typed date: `canBeDate` accepts beginnings and overlooks the length
 * of the month, then `isoDayOf` refuses days that don't exist, such as 29/02/2023.
 */
import { canBeDate, isoDayOf } from './deliveryDate';

test.each([
  ['', true],
  ['3', true],
  ['32', false],
  ['00', false],
  ['4', false],
  ['31/1', true],
  ['31/2', false],
  ['31/13', false],
  ['31/12/2', true],
  ['31/12/18', false],
  ['31/12/21', false],
  ['31/04/2024', true],
])('the field accepts "%s": %s', (text, fits) => expect(canBeDate(text)).toBe(fits));

test('a date is sent as a day of the calendar', () => {
  expect(['05/03/2024', '29/02/2024', '29/02/2023', '31/04/2024', '05/03/202'].map(isoDayOf)).toEqual([
    '2024-03-05',
    '2024-02-29',
    undefined,
    undefined,
    undefined,
  ]);
});
