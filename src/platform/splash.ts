import { hide, preventAutoHideAsync } from 'expo-splash-screen';
import type { Splash } from './splash.types';

let hidden: () => void;
/** The first screen stands: what it doesn't need may load now. */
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
