import type { Splash } from './splash.types';

export const splash: Splash = { hold: () => undefined, hide: () => undefined };
