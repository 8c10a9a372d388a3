/*
 * Fills both fields of a report from `navigator.onLine`, when asked and at each `online` or
 * `offline` event.
 */
import type { Network, NetworkReport } from './network.types';

const now = (): NetworkReport => {
  // Only an explicit false means offline, so a missing `navigator` counts as online.
  const online = globalThis.navigator?.onLine !== false;
  return { isConnected: online, isInternetReachable: online };
};

export const network: Network = {
  ask: async () => now(),
  onReport: (listener) => {
    const report = () => listener(now());
    const events = ['online', 'offline'];
    events.forEach((event) => globalThis.addEventListener?.(event, report));
    return () => events.forEach((event) => globalThis.removeEventListener?.(event, report));
  },
};
