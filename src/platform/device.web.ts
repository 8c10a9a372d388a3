import { version } from './version.json';

export const appVersion = (): string => version;
export const fingerprint = (): string | null => null;
