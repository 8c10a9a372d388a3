import type { Permissions } from './permission.types';

/** A browser asks nobody: the user hands over each file herself. */
export const permissions: Permissions = {
  isAllowed: async () => true,
  ask: async () => true,
  openSettings: async () => undefined,
};
