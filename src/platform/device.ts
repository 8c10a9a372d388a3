import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';
import type { DeviceFacts } from './device.types';
import { version } from './version.json';

/** The version of the installed app, such as "1.2.0". */
export const appVersion = (): string => Application.nativeApplicationVersion ?? version;

/** Identifies the build of Android that the phone runs. Null on iOS. */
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
