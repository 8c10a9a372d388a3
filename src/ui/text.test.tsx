/*
 * Checks which size wins between style and prop, and how a narrow window shrinks it.
 */
import type { StyleProp, TextStyle } from 'react-native';

/** Loads the module again for each width, because it measures the window only when it is loaded. */
const sizesAt = (width: number) => {
  let text!: typeof import('./text');
  jest.isolateModules(() => {
    // `Dimensions` has to come from the isolated registry, the one that `./text` loads from; a spy
    // on the outer copy wouldn't reach it.
    const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 640, scale: 2, fontScale: 1 });
    text = jest.requireActual('./text');
  });
  return (style: StyleProp<TextStyle>, size?: number) => text.textSize(style, size)?.fontSize;
};

// 17 * 0.8 = 13.6 is rounded to 14. A width of 320.4 is rounded to 320 and still counts as narrow.
test.each([
  [320, [12, 14, 10]],
  [320.4, [12, 14, 10]],
  [321, [15, 17, 13]],
])('in a window %d wide the font sizes 15, 17 and 13 become %j', (width, drawn) => {
  const size = sizesAt(width);
  expect([15, 17, 13].map((asked) => size(undefined, asked))).toEqual(drawn);
});

test.each<[string, StyleProp<TextStyle>, number | undefined, number | undefined]>([
  ['the last size of a list', [{ fontSize: 12 }, { color: 'red' }, { fontSize: 18 }], undefined, 18],
  ['the last that is not zero', [{ fontSize: 12 }, { fontSize: 0 }], 20, 12],
  ['a size in the style before the prop', { fontSize: 16 }, 20, 16],
  ['the prop when the style says zero', { fontSize: 0 }, 20, 20],
  ['no size at all', [{ color: 'red' }, null], undefined, undefined],
])('%s', (_, style, prop, drawn) => {
  // At 390 nothing shrinks, so the result is the chosen size itself.
  expect(sizesAt(390)(style, prop)).toBe(drawn);
});
