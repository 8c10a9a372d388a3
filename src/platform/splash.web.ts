import type { Splash } from './splash.types';

/** The picture is part of the HTML page, so that it shows before any script has loaded. */
export const splash: Splash = {
  hold: () => undefined,
  hide: () => globalThis.document?.getElementById('splash')?.remove(),
};
