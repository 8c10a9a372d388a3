import type { CheckoutRoutes } from '~/navigation/checkout';
import type { Screens } from '~/navigation/routes';

export const checkoutScreens = {
  CheckoutDetail: () => require('./CheckoutDetail'),
  Discount: () => require('./Discount'),
  ShippingSummary: () => require('./ShippingSummary'),
  ShippingSelection: () => require('./ShippingSelection'),
  ShippingAddressList: () => require('./ShippingAddressList'),
  PickupOptions: () => require('./PickupOptions'),
  CartShippingMethodAddAddress: () => require('./CartShippingMethodAddAddress'),
  CartShippingMethodCarrier: () => require('./CartShippingMethodCarrier'),
  CartShippingMethodMap: () => require('./CartShippingMethodMap'),
  CartShippingMethodOffice: () => require('./CartShippingMethodOffice'),
  CartShippingMethodChange: () => require('./CartShippingMethodChange'),
} satisfies Partial<Screens<keyof CheckoutRoutes>>;
