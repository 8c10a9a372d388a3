import type { Copies } from './copies.types';

/** Nothing to do: a browser drops such files when the page is closed. */
export const copies: Copies = { clear: async () => undefined };
