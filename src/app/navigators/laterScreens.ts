import type { ComponentType } from 'react';
import { accountScreens } from '~/features/account/screens';
import { catalogueScreens } from '~/features/catalogue/screens';
import { checkoutScreens } from '~/features/checkout/screens';
import { orderScreens } from '~/features/orders/screens';
import { partnerScreens } from '~/features/partner/screens';
import { sellingScreens } from '~/features/selling/screens';
import { signInScreens } from '~/features/signin/screens';
import { supportScreens } from '~/features/support/screens';
import { welcomeScreens } from '~/features/signin/welcome/screens';
import type { ScreenName, Screens } from '~/navigation/routes';
import type { firstScreens } from './screens';

export { cartActionSheet } from '~/features/catalogue/screens';
export { paymentFailure } from '~/features/checkout/screens';
export const publishingResult = () => require('../overlays/PublishingResult') as { default: ComponentType };

/**
 * In a browser these screens are in a file of their own, which is loaded after the first page is shown.
 * If the type check misses a screen here, add it to the `screens.ts` of its area.
 */
export const laterScreens: Screens<Exclude<ScreenName, keyof typeof firstScreens>> = {
  ...accountScreens,
  ...catalogueScreens,
  ...checkoutScreens,
  ...orderScreens,
  ...partnerScreens,
  ...sellingScreens,
  ...signInScreens,
  ...supportScreens,
  ...welcomeScreens,
};
