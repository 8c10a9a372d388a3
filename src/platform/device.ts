import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceFacts } from './device.types';
import { version } from './version.json';

/** The installed app's version, dotted numbers. */
export const appVersion = (): string => Application.nativeApplicationVersion ?? version;

/** What tells one phone from another of the same kind; nothing where the system has no such thing. */
export const fingerprint = (): string | null => Device.osBuildFingerprint;

export const onIOS = Platform.OS === 'ios';
/** The system's name, as the server knows it. */
export const os: string = Platform.OS;

export const deviceFacts = (): DeviceFacts => ({
  brand: Device.brand,
  deviceId: Device.modelId ?? Device.modelName,
  systemName: Device.osName,
  systemVersion: Device.osVersion,
  type: Device.DeviceType[Device.deviceType ?? Device.DeviceType.UNKNOWN],
});
