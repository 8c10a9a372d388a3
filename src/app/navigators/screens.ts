import type { ScreenName, Screens } from '~/navigation/routes';

/** The screens that the app may need at the start. All others are in `laterScreens.ts`. */
export const firstScreens = {
  Home: () => require('~/features/home/Home'),
  Vender: () => require('./SellTabRedirect'),
  Offline: () => require('../overlays/Offline'),
} satisfies Partial<Screens<ScreenName>>;
