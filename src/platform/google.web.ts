import type { Google } from './google.types';

export const google: Google = {
  signIn: async () => {
    throw new Error('no Google sign-in in a browser');
  },
  signOut: async () => undefined,
};
