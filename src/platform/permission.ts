/*
 * Checks and requests access to the camera and the photos, through React Native on Android and
 * through the image picker on iOS. Both variants have the same two methods, and the platform
 * decides at load time which one `permissions` gets.
 */
import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import { Linking, PermissionsAndroid, Platform } from 'react-native';
import type { Permissions } from './permission.types';

const { READ_MEDIA_IMAGES, READ_EXTERNAL_STORAGE, CAMERA } = PermissionsAndroid.PERMISSIONS;
/**
 * Android 13 (API level 33) split the storage permission: version 33 uses READ_MEDIA_IMAGES,
 * version 32 still READ_EXTERNAL_STORAGE.
 */
const onAndroid = {
  camera: CAMERA,
  photos: Number(Platform.Version) >= 33 ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE,
};

const android: Pick<Permissions, 'isAllowed' | 'ask'> = {
  isAllowed: (what) => PermissionsAndroid.check(onAndroid[what]),
  // A refusal can also come back as "never_ask_again", so the code compares with "granted" alone.
  ask: async (what) => (await PermissionsAndroid.request(onAndroid[what])) === 'granted',
};
const ios: typeof android = {
  isAllowed: async (what) =>
    (await (what === 'camera' ? getCameraPermissionsAsync() : getMediaLibraryPermissionsAsync())).granted,
  ask: async (what) =>
    (await (what === 'camera' ? requestCameraPermissionsAsync() : requestMediaLibraryPermissionsAsync()))
      .granted,
};

export const permissions: Permissions = {
  ...(Platform.OS === 'ios' ? ios : android),
  openSettings: () => Linking.openSettings(),
};
