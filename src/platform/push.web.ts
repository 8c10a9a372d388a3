/*
 * Imitates push messages in a browser: permission counts as given, and in a sandbox build calls
 * are recorded for tests and simulated notifications reach the listener.
 */
import type { Push } from './push.types';
import { isTried, onReceived, recordForTests } from './recorded.web';

export const push: Push = {
  permitted: async () => true,
  askPermission: async () => true,
  token: async () => (isTried() ? 'browser' : ''),
  giveUpToken: async () => recordForTests('push token given up'),
  onToken: () => () => undefined,
  subscribe: (topic) => recordForTests('subscribe', topic),
  unsubscribe: (topic) => recordForTests('unsubscribe', topic),
  launchedBy: async () => undefined,
  onOpened: (listener) => onReceived('notification', listener),
};
