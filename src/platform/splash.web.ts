import type { Splash } from './splash.types';

/** Stands in the page itself, so that it is there before any script. */
export const splash: Splash = {
  hold: () => undefined,
  hide: () => globalThis.document?.getElementById('splash')?.remove(),
};
