import { canBeMonth, writeMonth } from './monthYear';

test.each([
  ['032', '03/2'],
  ['03/', '03'],
  ['03/20245', '03/2024'],
  ['', ''],
])('%s is written as %s', (typed, written) => expect(writeMonth(typed)).toBe(written));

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
])('in 2024 %s may stand in the field: %s', (text, fits) =>
  expect(canBeMonth(text, new Date(2024, 5))).toBe(fits),
);
