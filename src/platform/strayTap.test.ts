/*
 * Feeds `isStray` two taps that differ only in time and, by `way`, in height. In the first row the
 * tap comes 150 ms after the page, within `MOMENT`, and 10 away, under `FINGER`.
 */
import { isStray } from './strayTap';

test.each([
  ['is the second half of a double tap', { came: 1050, before: 1000, tap: 1200, way: 10 }, true],
  ['is a quick tap at another place', { came: 1050, before: 1000, tap: 1200, way: 200 }, false],
  ['falls on the same place, but later', { came: 1050, before: 1000, tap: 1500, way: 0 }, false],
  ['falls just after a dialog has opened by itself', { came: 9000, before: 1000, tap: 9100, way: 200 }, true],
])('whether a tap is ignored that %s', (_, { came, before, tap, way }, stray) => {
  expect(isStray({ x: 100, y: 100 + way, time: tap }, { x: 100, y: 100, time: before }, came)).toBe(stray);
});
