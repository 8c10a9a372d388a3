/*
 * Checks which coordinates survive parsing, and where the centre of the remaining pins lies.
 */
import { centreOf, placed } from './pins';

test('pins are read as the server writes them, and those without a place are left out', () => {
  // Null and empty texts parse to NaN, which fails the comparison with the limits; -3464 is a
  // number but beyond 90 degrees.
  const shown = placed([
    { title: 'texts', latitude: '-34.60', longitude: '-58.40' },
    { title: 'more than a number', latitude: ' -34.64° ', longitude: -58.44 },
    { title: 'none', latitude: null, longitude: undefined },
    { title: 'half', latitude: '', longitude: '-58.4' },
    { title: 'not on earth', latitude: '-3464', longitude: '-58.4' },
  ]);
  expect(shown.map(({ pin }) => pin.title)).toEqual(['texts', 'more than a number']);
  const centre = centreOf(shown.map(({ place }) => place));
  expect(centre.latitude).toBeCloseTo(-34.62);
  expect(centre.longitude).toBeCloseTo(-58.42);
  // Without places the sum 0 is divided by 1, not by 0, which would give NaN.
  expect(centreOf([])).toEqual({ latitude: 0, longitude: 0 });
});
