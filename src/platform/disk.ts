/*
 * Hands each call to AsyncStorage with the key unchanged, so `clear` empties the whole store,
 * whoever wrote to it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import type { Disk } from './disk.types';

export const disk: Disk & { clear(): Promise<void> } = {
  read: (key) => AsyncStorage.getItem(key),
  write: (key, value) => AsyncStorage.setItem(key, value),
  drop: (key) => AsyncStorage.removeItem(key),
  clear: () => AsyncStorage.clear(),
};
