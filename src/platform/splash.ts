import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

let hidden: () => void;
/** Resolves when the first screen is shown. Libraries that it doesn't need wait for this before they load. */
export const firstScreen = new Promise<void>((resolve) => {
  hidden = resolve;
});

export const splash: Splash = {
  hold: () => void preventAutoHideAsync().catch(() => undefined),
  hide: () => {
    hide();
    hidden();
  },
};
