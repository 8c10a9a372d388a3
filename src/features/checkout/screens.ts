import type { CheckoutRoutes } from '~/navigation/checkout';
import type { Screens } from '~/navigation/routes';

export const checkoutScreens = {
  CheckoutDetail: () => require('./CheckoutDetail'),
  Discount: () => require('./Discount'),
  ShippingSummary: () => require('./ShippingSummary'),
} satisfies Partial<Screens<keyof CheckoutRoutes>>;
