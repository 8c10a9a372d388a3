import * as SecureStore from 'expo-secure-store';
import type { Disk } from './disk.types';

// A message may start the app while the phone is locked. No backup takes it to another one.
const readable = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The system's own safe for what nobody else may read. */
export const secret: Disk = {
  read: (key) => SecureStore.getItemAsync(key),
  write: (key, value) => SecureStore.setItemAsync(key, value, readable),
  drop: (key) => SecureStore.deleteItemAsync(key),
};
