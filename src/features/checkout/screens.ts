import type { CheckoutRoutes } from '~/navigation/checkout';
import type { Screens } from '~/navigation/routes';

export const checkoutScreens = {} satisfies Partial<Screens<keyof CheckoutRoutes>>;
