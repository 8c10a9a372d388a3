import type { Permissions } from './permission.types';

/** A browser needs no permissions, because the user chooses each file herself. */
export const permissions: Permissions = {
  isAllowed: async () => true,
  ask: async () => true,
  openSettings: async () => undefined,
};
