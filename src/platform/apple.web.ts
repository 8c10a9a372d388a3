/*
 * Reports Apple sign-in as unsupported in browsers; calling it anyway rejects.
 */
import type { Apple } from './apple.types';

export const apple: Apple = {
  isSupported: async () => false,
  signIn: async () => {
    throw new Error('no Apple sign-in in a browser');
  },
};
