import * as SecureStore from 'expo-secure-store';
import type { Disk } from './disk.types';

// Readable while the phone is locked, because a push message may start the app then. Not part of backups, so
// that it never gets to another phone.
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The system's encrypted storage. */
export const secret: Disk = {
  read: (key) => SecureStore.getItemAsync(key),
  write: (key, value) => SecureStore.setItemAsync(key, value, readable),
  drop: (key) => SecureStore.deleteItemAsync(key),
};
