import type { Copies } from './copies.types';

/** A browser keeps them no longer than the page. */
export const copies: Copies = { clear: async () => undefined };
