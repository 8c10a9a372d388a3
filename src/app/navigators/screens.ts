import type { ScreenName, Screens } from '~/navigation/routes';

/** What the app may need at once. All other screens stand in `laterScreens.ts`. */
export const firstScreens = {
  Home: () => require('~/features/home/Home'),
  Vender: () => require('./SellTabRedirect'),
  Offline: () => require('../overlays/Offline'),
} satisfies Partial<Screens<ScreenName>>;
