/*
 * Tests the rules of the date boxes without rendering them: which digits are accepted, what
 * leaving a box changes, and how a date is joined and split. The tables write the three boxes as
 * one text, which `parts` splits before each call.
 */
import { accepts, compose, leave, takeApart, type Part } from './rules';

/** Splits a text into the three boxes. In "31/0/" the day is complete, the month half typed and the year empty. */
const parts = (text: string) => {
  const [day = '', month = '', year = ''] = text.split('/');
  return { day, month, year };
};

// The third column is the whole new content of the box, not the key pressed. In the last row "8"
// passes only because it shortens "85"; as a first digit it would be refused.
test.each<[Part, string, string, boolean]>([
  ['day', '3//', '31', true],
  ['day', '3//', '32', false],
  ['day', '0//', '00', false],
  ['day', '3/04/', '31', false],
  ['day', '2/02/', '29', true],
  ['day', '1/00/', '12', false],
  ['month', '31/0/', '04', false],
  ['month', '31/0/', '05', true],
  ['month', '3/0/', '04', true],
  ['month', '00/1/', '12', true],
  ['month', '01/1/', '13', false],
  ['month', '00/0/', '00', false],
  ['year', '//', '3', false],
  ['year', '//', '2', true],
  ['year', '//1', '18', false],
  ['year', '//2', '21', false],
  ['year', '//2', '20', true],
  ['year', '//19', '198', true],
  ['year', '//1985', '3', false],
  ['year', '//85', '8', true],
])('the %s of %s becomes %s: %s', (part, before, digits, accepted) => {
  expect(accepts(part, digits, parts(before))).toBe(accepted);
});

// Month "00" has no number of days, so leaving the box keeps it and reports no misfit.
test.each<[Part, string, string, boolean]>([
  ['day', '7//', '07//', false],
  ['day', '0//', '00//', false],
  ['month', '31/2/1990', '31//1990', true],
  ['day', '31/04/', '31//', true],
  ['month', '29/2/', '29/02/', false],
  ['month', '31/0/', '31/00/', false],
])('leaving the %s of %s makes it %s', (part, before, after, misfit) => {
  const left = leave(part, parts(before));
  expect(compose(left)).toBe(after);
  expect(left.misfit).toBe(misfit);
});

test('a message about the month stays until a day or month is left that fits', () => {
  // February has no 31st, so the month is cleared here. Leaving the year then changes nothing, and
  // March fits the day again.
  const wrong = leave('month', parts('31/2/'));
  expect(leave('year', wrong).misfit).toBe(true);
  expect(leave('month', { ...wrong, month: '3' })).toMatchObject({ month: '03', misfit: false });
});

test('only a whole date is taken apart, and empty boxes make no date', () => {
  expect(takeApart('05/11/1990')).toEqual({ day: '05', month: '11', year: '1990' });
  // One character short of the ten that a whole date has.
  expect(takeApart('5/11/1990')).toBeNull();
  expect(compose(parts('//'))).toBe('');
});
