import type { Push } from './push.types';
import { isTried, onReceived, record } from './recorded.web';

export const push: Push = {
  permitted: async () => true,
  askPermission: async () => true,
  token: async () => (isTried() ? 'browser' : ''),
  giveUpToken: async () => record('push token given up'),
  onToken: () => () => undefined,
  subscribe: (topic) => record('subscribe', topic),
  unsubscribe: (topic) => record('unsubscribe', topic),
  launchedBy: async () => undefined,
  onOpened: (listener) => onReceived('notification', listener),
};
