/*
 * Checks the looping pager with fake timers and a window-wide page for each of A, B and C. The
 * scroll area doesn't really scroll here: the tests read the calls of its scrollTo and report the
 * end of a swipe themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions } from 'react-native';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { ZofText } from '~/ui/text';
import { LoopingPager } from './LoopingPager';

const { width } = Dimensions.get('window');
/**
 * The index is the place in the scroll area, so the real pages have the places 1 to 3 and the
 * copies 0 and 4.
 */
const pages = ['copy of C', 'A', 'B', 'C', 'copy of A'];
const pager = (inView = true) => (
  <LoopingPager
    count={3}
    every={5000}
    inView={inView}
    render={(i, isCopy) => <ZofText>{`${isCopy ? 'copy of ' : ''}${'ABC'[i]}`}</ZofText>}
  />
);

// The timers must be fake before the pager is rendered, since it starts its interval then.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
function drawn() {
  const area = screen.UNSAFE_getByType(ScrollArea);
  const { scrollTo } = area.find(({ instance }) => instance?.scrollTo).instance as { scrollTo: jest.Mock };
  // Forgets the scroll that the pager makes when it is first laid out.
  scrollTo.mockClear();
  return { area, scrollTo };
}

test('pages turn in a loop, by themselves and by swiping, but not during a touch or out of view', () => {
  render(pager());
  expect(screen.getAllByText(/[ABC]/).map(({ props }) => props.children as string)).toEqual(pages);
  const { area, scrollTo } = drawn();
  /** The pages to which the pager has scrolled since the last call. "jumps" is without an animation. */
  const moves = () => {
    const all = scrollTo.mock.calls.map(([to]) => to as { x: number; animated: boolean });
    scrollTo.mockClear();
    // Dividing the offset by the width gives the place: twice the width is place 2, "B".
    return all.map(({ x, animated }) => `${animated ? 'turns' : 'jumps'} to ${pages[x / width]}`);
  };
  const swipeTo = (place: number) =>
    fireEvent(area, 'momentumScrollEnd', { nativeEvent: { contentOffset: { x: place * width } } });

  // Three turns in 15 seconds. The third starts at C, so the pager first jumps to the copy before
  // A and then turns to A, which makes four moves.
  wait(15_000);
  expect(moves()).toEqual(['turns to B', 'turns to C', 'jumps to copy of C', 'turns to A']);
  swipeTo(0);
  expect(moves()).toEqual(['jumps to C']);
  swipeTo(4);
  expect(moves()).toEqual(['jumps to A']);

  // The touch comes 4 of 5 seconds into the interval. After it the count starts anew: 4 seconds
  // bring nothing, the fifth turns the page.
  wait(4000);
  fireEvent(area, 'touchStart');
  wait(20_000);
  expect(moves()).toEqual([]);
  fireEvent(area, 'touchEnd');
  wait(4000);
  expect(moves()).toEqual([]);
  wait(1000);
  expect(moves()).toEqual(['turns to B']);

  screen.rerender(pager(false));
  // Drops the scroll caused by the change of inView, which is not a turn.
  moves();
  wait(20_000);
  expect(moves()).toEqual([]);
});

test('no page turns while one has the focus of the keyboard', () => {
  render(pager());
  const { scrollTo } = drawn();
  // The target answers yes to any selector, which makes the focus count as one by keyboard.
  fireEvent(screen.getByText('A'), 'focus', { target: { matches: () => true } });
  wait(20_000);
  expect(scrollTo).not.toHaveBeenCalled();
  fireEvent(screen.getByText('A'), 'blur');
  wait(5000);
  expect(scrollTo).toHaveBeenCalled();
});

test('no page turns if the system is set to reduce motion', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValueOnce(true);
  render(pager());
  // Lets the promise with the setting resolve before the time moves on.
  await act(async () => {});
  const { scrollTo } = drawn();
  wait(20_000);
  expect(scrollTo).not.toHaveBeenCalled();
});
