/*
 * Runs the toast overlay against a real store with fake timers and checks what is on screen at
 * chosen moments. The waits follow the course of a toast: 400 ms in, 4000 ms of rest, 400 ms out
 * and 500 ms of pause, 5300 ms in all. With others behind it, it is 400 ms in and 1000 ms of rest.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type ViewStyle } from 'react-native';
import { Provider } from 'react-redux';
import { ToastOverlay } from '.';
import { navigate } from '~/navigation/navigation';
import { logoutDone } from '~/state/auth/signInFamilies';
import { addToFavourites } from '~/state/profile/families';
import { showToast } from '~/state/settings/slice';
import { configureStore } from '~/state/store';

jest.mock('~/navigation/navigation', () => ({ navigate: jest.fn() }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start() {
  const store = configureStore();
  // Sends all messages within one `act`, so the first toast already sees the others behind it when
  // its course is chosen.
  const say = (...messages: string[]) =>
    act(() => messages.forEach((message) => void store.dispatch(showToast({ message, type: 'error' }))));
  render(
    <Provider store={store}>
      <ToastOverlay />
    </Provider>,
  );
  return { store, say };
}
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const shown = () => screen.queryAllByText(/./).map(({ props }) => props.children as string);
/** How far the toast still is from its final position. */
function away(): number {
  // Climbs from the text to the first ancestor with a transform, which is the moving box.
  for (let box = screen.getAllByText(/./)[0]; box; box = box.parent!) {
    const style = StyleSheet.flatten(box.props.style as ViewStyle | undefined);
    if (Array.isArray(style?.transform)) return (style.transform as { translateX: number }[])[0]!.translateX;
  }
  throw new Error('no toast');
}

test('a toast slides in, stays and slides out', () => {
  const { store, say } = start();
  say('uno');
  expect(away()).toBeGreaterThan(300);
  wait(450);
  expect(away()).toBe(0);
  // 4350 ms have passed, just before the slide out begins at 4400. The next waits reach 4850, when
  // it is out, and 5450, when it has left the queue.
  wait(3900);
  expect(away()).toBe(0);
  wait(500);
  expect(away()).toBeGreaterThan(300);
  wait(600);
  expect([shown(), store.getState().settings.toastQueue]).toEqual([[], []]);
});

test('a toast with others behind it makes room after a second; a later toast slides in again', () => {
  const { say } = start();
  say('uno', 'dos');
  wait(1350);
  expect(shown()).toEqual(['uno']);
  // At 1500 ms "uno" has gone after its 1400. The offset is still 0, so "dos" takes its place
  // without sliding.
  wait(150);
  expect([shown(), away()]).toEqual([['dos'], 0]);
  wait(2000);
  // "dos" chose the long course while it was alone, and a toast that comes later doesn't shorten
  // it. It ends at about 6700 ms; at 7000 "tres" is still sliding in.
  say('tres');
  wait(2000);
  expect(shown()).toEqual(['dos']);
  wait(1500);
  expect(shown()).toEqual(['tres']);
  expect(away()).toBeGreaterThan(0);
});

test('"VER" opens the favourites; the toast behind it stays for its whole time', () => {
  const { store, say } = start();
  act(() => void store.dispatch(addToFavourites.done({ payload: 1 })));
  say('dos');
  wait(500);
  fireEvent.press(screen.getByRole('button', { name: 'VER' }));
  expect(navigate).toHaveBeenCalledWith('Favourites');
  expect([shown(), store.getState().profile.status]).toEqual([['dos'], null]);
  wait(4300);
  expect(shown()).toEqual(['dos']);
  wait(1200);
  expect(shown()).toEqual([]);
});

test('a sign-out ends the toast on screen; the next one has its whole time', () => {
  const { store, say } = start();
  say('uno');
  wait(1000);
  act(() => void store.dispatch(logoutDone()));
  expect(shown()).toEqual([]);
  say('uno');
  // Counted from the second toast: 4300 ms is within its 5300, 5500 is past it.
  wait(4300);
  expect(shown()).toEqual(['uno']);
  wait(1200);
  expect(shown()).toEqual([]);
});
