import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { version } from './version.json';

/** The installed app's version, dotted numbers. */
export const appVersion = (): string => Application.nativeApplicationVersion ?? version;

/** What tells one phone from another of the same kind; nothing where the system has no such thing. */
export const fingerprint = (): string | null => Device.osBuildFingerprint;
