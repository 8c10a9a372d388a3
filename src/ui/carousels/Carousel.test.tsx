/*
 * Checks which arrows `Carousel` shows at each place and where a press on one scrolls to. Nothing
 * is laid out in these tests, so scroll events are made by hand and the arrows are recognised by
 * their accessible names.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { ZofText } from '../text';
import { Carousel } from './Carousel';

const STEP = 100;

const draw = (count: number, inSight?: number) => (
  <Carousel
    items={Array.from({ length: count }, (_, id) => ({ id }))}
    step={STEP}
    inSight={inSight}
    renderItem={({ item }) => <ZofText>{item.id}</ZofText>}
  />
);

/**
 * A `getAll` query would throw where no arrow is expected, this one gives an empty list.
 */
const arrows = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel as string);
const scrollTo = (x: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
    nativeEvent: {
      contentOffset: { x, y: 0 },
      contentSize: { width: 1000, height: 100 },
      layoutMeasurement: { width: 180, height: 100 },
    },
  });

// `seen[place]` lists the arrows expected at that place. With 4 items and 3 in sight the right
// arrow needs a place below 4 - 3 = 1, so it shows only at 0.
test.each([
  { count: 0, seen: [[]] },
  { count: 1, seen: [[]] },
  { count: 2, seen: [['Siguiente'], ['Anterior']] },
  { count: 3, seen: [['Siguiente'], ['Anterior', 'Siguiente'], ['Anterior']] },
  { count: 3, inSight: 3, seen: [[]] },
  { count: 4, inSight: 3, seen: [['Siguiente'], ['Anterior']] },
])('$count items of which $inSight fit: arrows only where more items follow', ({ count, inSight, seen }) => {
  render(draw(count, inSight));
  seen.forEach((labels, place) => {
    scrollTo(place * STEP);
    expect(arrows()).toEqual(labels);
  });
});

test('an arrow scrolls to the start of an item, also of one that was added later', () => {
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(() => {});
  render(draw(2));
  // 96 / 100 rounds to place 1, so the left arrow aims at (1 - 1) * 100 = 0. Without the rounding
  // it would aim at -4.
  scrollTo(STEP - 4);
  act(() => fireEvent.press(screen.getByRole('button', { name: 'Anterior' })));
  expect(scroll).toHaveBeenLastCalledWith({ offset: 0, animated: true });
  screen.rerender(draw(5));
  // The mocked scroll moved nothing, so the place is still 1 and the target is 200.
  act(() => fireEvent.press(screen.getByRole('button', { name: 'Siguiente' })));
  expect(scroll).toHaveBeenLastCalledWith({ offset: 2 * STEP, animated: true });
  scroll.mockRestore();
});
