/*
 * Maps each route of the welcome steps to a function that requires its screen, so a module is
 * loaded when its function is called, not with this map.
 */
import type { Screens } from '~/navigation/routes';
import type { WelcomeRoutes } from '~/navigation/welcome';

export const welcomeScreens: Screens<keyof WelcomeRoutes> = {
  ProfilePhoto: () => require('./ProfilePhoto'),
  PersonalSetup: () => require('./PersonalSetup'),
  SelectSize: () => require('./SelectSize'),
  Brands: () => require('./Brands'),
  FollowClosets: () => require('./FollowClosets'),
  SocialNetwork: () => require('./SocialNetwork'),
  FacebookPages: () => require('./FacebookPages'),
  Rewards: () => require('./Rewards'),
};
