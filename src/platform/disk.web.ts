import type { Disk } from './disk.types';

// The page's origin may hold other things: ours are known by their prefix.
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
