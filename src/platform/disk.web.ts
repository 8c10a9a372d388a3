import type { Disk } from './disk.types';

// Other programs on this origin share its local storage, so the app's keys have a prefix.
const ours = 'zof.';

export const disk: Disk & { clear(): Promise<void> } = {
  read: async (key) => localStorage.getItem(ours + key),
  write: async (key, value) => localStorage.setItem(ours + key, value),
  drop: async (key) => localStorage.removeItem(ours + key),
  clear: async () => {
    const keys = Array.from({ length: localStorage.length }, (_, i) => localStorage.key(i) ?? '');
    keys.filter((key) => key.startsWith(ours)).forEach((key) => localStorage.removeItem(key));
  },
};
