/*
 * Tests how the app reacts to a lost connection: when a toast comes, when the offline page opens,
 * and where its retry button leads. A small navigator with the real offline page and the real hook
 * runs on fake timers. The browser's network state is replaced by a flag and an event target,
 * which the tests change by hand. Toasts are counted in the queue of a fresh store, and pages are
 * read from the shared navigation ref.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import Offline from '.';
import { currentRoute, navigate, navigationRef } from '~/navigation/navigation';
import { configureStore } from '~/state/store';
import { useCheckOffline } from './useCheckOffline';

const Stack = createNativeStackNavigator();
const Page = () => null;

/**
 * The hook runs beside the navigator but inside the container and the store's provider, which
 * `start` sets up.
 */
function Pages() {
  useCheckOffline();
  return (
    <Stack.Navigator>
      <Stack.Screen name="Home" component={Page} />
      <Stack.Screen name="Help" component={Page} />
      <Stack.Screen name="Politics" component={Page} />
      <Stack.Screen name="Offline" component={Offline} />
    </Stack.Navigator>
  );
}

const page = new EventTarget();
/**
 * Saved before the first replacement, so that `afterEach` can put the real ones back.
 */
const { addEventListener, removeEventListener, navigator } = globalThis;
let online = true;
beforeEach(() => {
  jest.useFakeTimers();
  online = true;
  globalThis.addEventListener = page.addEventListener.bind(page);
  globalThis.removeEventListener = page.removeEventListener.bind(page);
  // The getter reads `online` at each access, so a test changes the state by assigning the
  // variable.
  Object.defineProperty(globalThis, 'navigator', {
    configurable: true,
    value: Object.defineProperty({}, 'onLine', { get: () => online }),
  });
});
afterEach(() => {
  jest.useRealTimers();
  Object.defineProperty(globalThis, 'navigator', { configurable: true, value: navigator });
  Object.assign(globalThis, { addEventListener, removeEventListener });
});

async function start() {
  const store = configureStore();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Pages />
      </NavigationContainer>
    </Provider>,
  );
  // Lets effects and timers that are due at once finish before the test goes on.
  await wait(0);
  // Returns a function, because the count has to be read anew at each step.
  return { toasts: () => store.getState().settings.toastQueue.length };
}
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * Sets the flag before the event, so a listener that reads `navigator.onLine` sees the new state.
 */
const network = (now: boolean) =>
  act(() => {
    online = now;
    page.dispatchEvent(new Event(now ? 'online' : 'offline'));
  });
/**
 * Returns the page that is really shown, which differs from `name` when the offline page steps in.
 */
const open = async (name: 'Home' | 'Help' | 'Politics') => {
  await act(async () => navigate(name));
  return currentRoute()?.name;
};

test('a short gap says nothing; a long one a toast, and the next change of page opens the offline page once', async () => {
  const { toasts } = await start();
  network(false);
  await wait(2000);
  network(true);
  // The gap lasted 2000 ms. Waiting on shows that the return of the network has cancelled the
  // pending toast.
  await wait(5000);
  expect([toasts(), await open('Help')]).toEqual([0, 'Help']);

  network(false);
  await wait(2900);
  expect(toasts()).toBe(0);
  // A repeated event must not restart the wait: 2900 + 200 = 3100 ms since the first one are
  // enough for the toast, though only 200 ms have passed since this one.
  network(false);
  await wait(200);
  expect([toasts(), currentRoute()?.name]).toEqual([1, 'Help']);
  expect(await open('Politics')).toBe('Offline');
  // Still offline, but the offline page has already been shown for this gap, so the change goes
  // through.
  expect(await open('Help')).toBe('Help');

  network(true);
  expect(await open('Home')).toBe('Home');
  network(false);
  await wait(3000);
  // The queue still holds the first toast, so the second gap makes it 2. The offline page may open
  // again, because the network was back in between.
  expect([toasts(), await open('Help')]).toEqual([2, 'Offline']);
});

test('without network at the start the toast comes at once', async () => {
  // Set before rendering, so the hook finds no network when it mounts, and no event is needed.
  online = false;
  const { toasts } = await start();
  expect([toasts(), currentRoute()?.name]).toEqual([1, 'Home']);
  await wait(5000);
  // Still 1: the long wait doesn't add a second toast for the same gap.
  expect(toasts()).toBe(1);
});

// The first list is opened over "Home" before the offline page. The target is therefore the page
// directly below it: "Home" for an empty list, "Help" after opening "Help".
test.each([
  [[], 'Home'],
  [['Help'], 'Help'],
] as const)('"Reintentar" with %p underneath leads to %s', async (pages, target) => {
  await start();
  for (const name of pages) await open(name);
  await act(async () => navigate('Offline'));
  const button = () => screen.getByRole('button', { name: 'Reintentar' });
  const retry = () => act(async () => fireEvent.press(button()));

  // Changes the flag without an event, so only the press on the button can notice it.
  online = false;
  await retry();
  await wait(2100);
  expect(currentRoute()?.name).toBe('Offline');
  online = true;
  await retry();
  await wait(1900);
  // The button is busy at 1900 ms, and at 1900 + 200 = 2100 ms the page has closed. The failed
  // attempt above gets the same 2100 ms.
  expect(button()).toBeBusy();
  await wait(200);
  expect(currentRoute()?.name).toBe(target);
});
