/*
 * Answers the questions about app and device in a browser with constants, the bundled version and
 * the browser's user agent.
 */
import type { DeviceFacts } from './device.types';
import { version } from './version.json';

export const appVersion = (): string => version;
export const fingerprint = (): string | null => null;

export const onIOS = false;
export const os = 'web';

export const deviceFacts = (): DeviceFacts => ({
  brand: null,
  deviceId: null,
  systemName: 'Web',
  systemVersion: globalThis.navigator?.userAgent ?? null,
  type: 'BROWSER',
});
