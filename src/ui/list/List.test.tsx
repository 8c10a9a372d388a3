/*
 * Checks when `List` requests the next page, offers a retry, draws its rows again and shows the
 * picture for an empty list. Nothing is really laid out here: the tests send the scroll, size and
 * layout events themselves, and play the parent by rendering again with other rows or another
 * `loading`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { List } from './List';
import { ZofText } from '../text';

/**
 * Each call makes new objects, so rows with the same ids are equal but not identical. A test that
 * depends on identity has to keep one array.
 */
const rows = (count: number) => Array.from({ length: count }, (_, id) => ({ id }));

const draw = (count: number, loading: boolean, onEndReached: () => void) => (
  <List
    testID="list"
    data={rows(count)}
    loading={loading}
    onEndReached={onEndReached}
    renderItem={({ item }) => <ZofText>{item.id}</ZofText>}
  />
);

/** A scroll event of a list that is 1000 high, of which 100 are visible. */
const at = (y: number) => ({
  nativeEvent: {
    contentOffset: { x: 0, y },
    contentSize: { width: 100, height: 1000 },
    layoutMeasurement: { width: 100, height: 100 },
  },
});

describe('each page is requested once, near the end of the list', () => {
  const more = jest.fn();
  const list = () => screen.getByTestId('list');
  // Lets a second pass, after which the next scroll event counts as a new scroll instead of the
  // rest of the last one.
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  // The clock is faked before the list renders, so that timers it starts run on the fake clock.
  // `more` is shared by these tests, so its calls are cleared each time.
  beforeEach(() => {
    jest.useFakeTimers();
    more.mockClear();
    render(draw(10, false, more));
  });
  afterEach(() => jest.useRealTimers());

  test('after a scroll by the user', () => {
    // The end is reached at 900, where 900 + 100 visible make 1000. At 700 there are still 200
    // below, too many for a request; at 870 only 30 are left and at 900 none, and these two events
    // together make one request.
    fireEvent(list(), 'scrollBeginDrag', at(700));
    expect(more).toHaveBeenCalledTimes(0);
    fireEvent.scroll(list(), at(870));
    fireEvent.scroll(list(), at(900));
    expect(more).toHaveBeenCalledTimes(1);

    // While the page loads, scrolling back and forth requests nothing.
    screen.rerender(draw(10, true, more));
    fireEvent(list(), 'scrollBeginDrag', at(100));
    fireEvent.scroll(list(), at(900));
    expect(more).toHaveBeenCalledTimes(1);

    // Neither does a scroll that continues when the page arrives, nor a list that becomes shorter.
    screen.rerender(draw(20, false, more));
    fireEvent.scroll(list(), at(901));
    wait();
    // The position goes back from 901 to 900, as it does when content shrinks, so even after the
    // wait this isn't a scroll towards the end. The last test of this group goes forward from 900
    // to 950 and does get a request.
    fireEvent.scroll(list(), at(900));
    expect(more).toHaveBeenCalledTimes(1);
    fireEvent(list(), 'scrollBeginDrag', at(900));
    expect(more).toHaveBeenCalledTimes(2);
  });

  test('after a failure the next scroll requests the page again', () => {
    fireEvent(list(), 'scrollBeginDrag', at(900));
    // A failure looks like this to the list: `loading` goes on and off again while the number of
    // rows stays 10.
    screen.rerender(draw(10, true, more));
    screen.rerender(draw(10, false, more));
    expect(more).toHaveBeenCalledTimes(1);
    fireEvent(list(), 'scrollBeginDrag', at(900));
    expect(more).toHaveBeenCalledTimes(2);
  });

  test('after a scroll by a screen reader, which has no drag event', () => {
    fireEvent.scroll(list(), at(900));
    expect(more).toHaveBeenCalledTimes(1);
    screen.rerender(draw(20, false, more));
    wait();
    fireEvent.scroll(list(), at(950));
    expect(more).toHaveBeenCalledTimes(2);
  });
});

test('rows that leave space on the screen request the next page without a scroll, also after a refresh', () => {
  const more = jest.fn();
  const measure = (height: number) => fireEvent(screen.getByTestId('list'), 'contentSizeChange', 100, height);
  render(draw(10, false, more));
  // The visible area is 500 high. Ten rows take 400 and leave space, so a page is requested, but
  // once, although the size is reported twice. Twenty rows take 800 and fill the area. Back at ten
  // rows, as after a refresh, the same 400 must request again.
  fireEvent(screen.getByTestId('list'), 'layout', { nativeEvent: { layout: { width: 100, height: 500 } } });
  measure(400);
  measure(400);
  expect(more).toHaveBeenCalledTimes(1);
  screen.rerender(draw(20, false, more));
  measure(800);
  expect(more).toHaveBeenCalledTimes(1);
  screen.rerender(draw(10, false, more));
  measure(400);
  expect(more).toHaveBeenCalledTimes(2);
});

test('a page that failed can be requested again at the end of the list', () => {
  const retry = jest.fn();
  const draw = (loading: boolean) => (
    <List data={rows(3)} loading={loading} onRetry={retry} renderItem={() => null} />
  );
  render(draw(false));
  fireEvent.press(screen.getByRole('button', { name: 'Reintentar' }));
  expect(retry).toHaveBeenCalledTimes(1);
  // Once the page is requested again, the button has to go until the result is known.
  screen.rerender(draw(true));
  expect(screen.queryByText('Reintentar')).toBeNull();
});

test('when the list re-renders, only the rows that changed do', () => {
  const items = rows(40);
  const renderItem = jest.fn(({ item }: { item: { id: number } }) => <ZofText>{item.id}</ZofText>);
  // `onScroll` is a new function in each render, so the list can't skip rendering as a whole, and
  // the rows have to be spared one by one. In two columns, 20 lines hold all 40 items, so the
  // first render draws each item once.
  const drawGrid = (data: typeof items) => (
    <List data={data} numColumns={2} initialNumToRender={20} renderItem={renderItem} onScroll={() => {}} />
  );
  render(drawGrid(items));
  expect(renderItem).toHaveBeenCalledTimes(40);
  screen.rerender(drawGrid(items));
  expect(renderItem).toHaveBeenCalledTimes(40);
  // `with` copies the array and replaces one entry. The new object has the same id, so it is the
  // identity that counts: 40 + 1 = 41 calls, and the other item in the same line isn't drawn
  // again.
  screen.rerender(drawGrid(items.with(7, { id: 7 })));
  expect(renderItem).toHaveBeenCalledTimes(41);
});

test('the picture for an empty list is shown only when the list has been loaded', () => {
  const empty = () => screen.queryByLabelText('Por acá no hay nada todavía');
  const renderItem = () => null;
  // Without data nothing is known yet, and an empty array may still be filled while `loading` is
  // set. Only an empty array without `loading` means that there is nothing.
  render(<List data={undefined} renderItem={renderItem} />);
  expect(empty()).toBeNull();
  screen.rerender(<List data={[]} loading renderItem={renderItem} />);
  expect(empty()).toBeNull();
  screen.rerender(<List data={[]} renderItem={renderItem} />);
  expect(empty()).not.toBeNull();
});
