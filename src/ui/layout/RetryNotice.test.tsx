/*
 * Checks that the notice retries by itself when the network returns. The test gives the global
 * object the events and the `navigator.onLine` that a browser has, and puts the originals back
 * after each test.
 */
import { act, render } from '@testing-library/react-native';
import { RetryNotice } from './RetryNotice';

const page = new EventTarget();
const { addEventListener, removeEventListener, navigator } = globalThis;
let onLine = true;
beforeEach(() => {
  // Bound to `page`, because the methods of an `EventTarget` need it as `this`.
  globalThis.addEventListener = page.addEventListener.bind(page);
  globalThis.removeEventListener = page.removeEventListener.bind(page);
  // A getter, so that code which reads `onLine` later gets the current state of the variable.
  const value = Object.defineProperty({}, 'onLine', { get: () => onLine });
  Object.defineProperty(globalThis, 'navigator', { configurable: true, value });
});
afterEach(() => {
  Object.defineProperty(globalThis, 'navigator', { configurable: true, value: navigator });
  Object.assign(globalThis, { addEventListener, removeEventListener });
});
/**
 * The flag changes before the event is sent, so a listener that reads `navigator.onLine` finds the
 * new state.
 */
const network = (now: boolean) =>
  act(async () => {
    onLine = now;
    page.dispatchEvent(new Event(now ? 'online' : 'offline'));
  });

test('a failed request is sent again when the network is back, and only once however often the system reports it', async () => {
  const retry = jest.fn();
  onLine = false;
  const { unmount } = render(<RetryNotice onRetry={retry} />);
  await network(true);
  // The network was already back, so this second report must not retry again.
  await network(true);
  expect(retry).toHaveBeenCalledTimes(1);
  await network(false);
  await network(true);
  expect(retry).toHaveBeenCalledTimes(2);
  await network(false);
  unmount();
  await network(true);
  expect(retry).toHaveBeenCalledTimes(2);
});
