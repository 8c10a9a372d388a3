/*
 * Links the route names of the checkout to functions that load the modules of their pages.
 * Importing the table loads none of these modules: a page, with whatever it imports, is evaluated
 * when its function is first called, and later calls get the same module from the cache of
 * `require`. `paymentFailure` works alike but stays outside the table, and its cast gives callers
 * the types of the module, which a bare `require` doesn't know.
 */
import type { CheckoutRoutes } from '~/navigation/checkout';
import type { Screens } from '~/navigation/routes';

/** Not a screen, because it is shown over all screens. It is loaded in the same way as they are. */
export const paymentFailure = () =>
  require('./paying/PaymentFailure') as typeof import('./paying/PaymentFailure');

/**
 * The keys are the names that `navigate`, `openNew` and `backTo` receive, so a renamed key needs
 * the same change in those calls and in `CheckoutRoutes`. `satisfies` checks the table against
 * these routes without widening its own type.
 */
export const checkoutScreens = {
  // The paths are written out as literals because the bundler collects modules by reading the
  // `require` calls. It couldn't follow a path put together at run time.
  CheckoutDetail: () => require('./CheckoutDetail'),
  Discount: () => require('./Discount'),
  ShippingSummary: () => require('./ShippingSummary'),
  CheckoutPaymentMethod: () => require('./CheckoutPaymentMethod'),
  CheckoutPaymentMethodTransfer: () => require('./transfer/CheckoutPaymentMethodTransfer'),
  CheckoutPaymentMethodTransferInReview: () => require('./transfer/CheckoutPaymentMethodTransferInReview'),
  CheckoutPaymentMethodCash: () => require('./cash/CheckoutPaymentMethodCash'),
  CashMethod: () => require('./cash/CashMethod'),
  PaymentDataTransfer: () => require('./transfer/PaymentDataTransfer'),
  PaymentDataRapipago: () => require('./cash/PaymentDataRapipago'),
  ShippingSelection: () => require('./shipping/ShippingSelection'),
  ShippingAddressList: () => require('./shipping/ShippingAddressList'),
  PickupOptions: () => require('./shipping/PickupOptions'),
  CartShippingMethodAddAddress: () => require('./shipping/CartShippingMethodAddAddress'),
  CartShippingMethodCarrier: () => require('./shipping/CartShippingMethodCarrier'),
  CartShippingMethodMap: () => require('./shipping/CartShippingMethodMap'),
  CartShippingMethodOffice: () => require('./shipping/CartShippingMethodOffice'),
  CartShippingMethodChange: () => require('./unused/CartShippingMethodChange'),
  CheckoutPaymentMethodCreditCard: () => require('./cards/CheckoutPaymentMethodCreditCard'),
  SecurityCodeScreen: () => require('./cards/SecurityCodeScreen'),
  AddCreditCardScreen: () => require('./cards/AddCreditCardScreen'),
  AddCardWebView: () => require('./cards/AddCardWebView'),
  InstallmentsScreen: () => require('./cards/InstallmentsScreen'),
  CreditCardReviewScreen: () => require('./cards/CreditCardReviewScreen'),
  CheckoutPaymentMethodAccountCreditMPWebView: () =>
    require('./gateway/CheckoutPaymentMethodAccountCreditMPWebView'),
  CheckoutPaymentMethodAccountCreditMPPolling: () =>
    require('./gateway/CheckoutPaymentMethodAccountCreditMPPolling'),
  CheckoutPaymentMethodAccountCreditMP: () => require('./gateway/CheckoutPaymentMethodAccountCreditMP'),
  CheckoutPaymentMethodAccountCreditMPConfirm: () =>
    require('./unused/CheckoutPaymentMethodAccountCreditMPConfirm'),
  CheckoutPaymentMethodTransferConfirm: () => require('./unused/CheckoutPaymentMethodTransferConfirm'),
  CheckoutPaymentMethodCreditCardConfirmation: () =>
    require('./unused/CheckoutPaymentMethodCreditCardConfirmation'),
} satisfies Screens<keyof CheckoutRoutes>;
