import * as SecureStore from 'expo-secure-store';
import type { Disk } from './disk.types';

/** The system's own safe for what nobody else may read. */
export const secret: Disk = {
  read: (key) => SecureStore.getItemAsync(key),
  write: (key, value) => SecureStore.setItemAsync(key, value),
  drop: (key) => SecureStore.deleteItemAsync(key),
};
