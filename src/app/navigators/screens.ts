import type { ScreenLoader, ScreenName, Screens } from '~/navigation/routes';

/** The screens that don't exist yet: their routes open one plain page. The list shrinks until it is gone. */
export const missing = [
] as const satisfies readonly ScreenName[];

/** What the app may need at once. All other screens stand in `laterScreens.ts`. */
export const firstScreens = {
  Home: () => require('~/features/home/Home'),
  Vender: () => require('./SellTabRedirect'),
  Offline: () => require('../overlays/Offline'),
} satisfies Partial<Screens<ScreenName>>;

export const placeholder: ScreenLoader = () => require('./Placeholder');
