import type { Open } from './later';

/** The steps after a registration. */
export type WelcomeRoutes = Open<
  | 'ProfilePhoto'
  | 'SelectSize'
  | 'Brands'
  | 'FollowClosets'
  | 'SocialNetwork'
  | 'FacebookPages'
  | 'Rewards'
  | 'PersonalSetup'
>;
