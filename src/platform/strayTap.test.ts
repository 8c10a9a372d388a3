import { isStray } from './strayTap';

test.each([
  ['the second half of a double tap', { came: 1050, before: 1000, tap: 1200, way: 10 }, true],
  ['one that knows where to go on', { came: 1050, before: 1000, tap: 1200, way: 200 }, false],
  ['one at the same place, later', { came: 1050, before: 1000, tap: 1500, way: 0 }, false],
  ['one that was on its way when a dialog came', { came: 9000, before: 1000, tap: 9100, way: 200 }, true],
])('a tap meant for what lay there before: %s', (_, { came, before, tap, way }, stray) => {
  expect(isStray({ x: 100, y: 100 + way, time: tap }, { x: 100, y: 100, time: before }, came)).toBe(stray);
});
