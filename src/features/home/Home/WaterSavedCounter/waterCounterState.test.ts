/*
 * Adds an age to a fixed record time and passes the sum as `now`, so the result doesn't depend on
 * when the tests run.
 */
import { waterCounterState } from './waterCounterState';

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const counted = new Date(2027, 0, 1, 10).getTime();

// With 5399 litres an hour and 1800 ticks in it, the step is 2 (2.99 rounded down). After 3
// seconds one tick has passed, hence 202.
test.each([
  ['a litre at each tick', 1800, 60 * SECOND, 230, true],
  ['whole litres only', 5399, 3 * SECOND, 202, true],
  ['the last litre of the hour', 1800, HOUR, 2000, false],
  ['a record that is too old', 1800, 2 * HOUR, 3800, false],
  ['less than a litre at each tick', 900, 60 * SECOND, 1100, false],
  ['a clock that is slow', 1800, -HOUR, 200, true],
])('%s', (_, hourly, age, value, grows) => {
  const water = { total: 200, hourly, moment: { date: '2027-01-01 10:00:00.000000' } };
  expect(waterCounterState(water, counted + age)).toEqual({ value, grows });
});
