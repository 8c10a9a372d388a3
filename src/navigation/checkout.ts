import type { Open } from './later';

/** From the cart to the end of a purchase. */
export type CheckoutRoutes = { CheckoutDetail: undefined } & Open<
  | 'CartShippingMethodChange'
  | 'CartShippingMethodOffice'
  | 'CartShippingMethodCarrier'
  | 'CartShippingMethodMap'
  | 'CartShippingMethodAddAddress'
  | 'CheckoutPaymentMethodAccountCreditMP'
  | 'CheckoutPaymentMethodAccountCreditMPWebView'
  | 'CheckoutPaymentMethodAccountCreditMPPolling'
  | 'CheckoutPaymentMethodAccountCreditMPConfirm'
  | 'CheckoutPaymentMethodCash'
  | 'CheckoutPaymentMethodCreditCard'
  | 'CheckoutPaymentMethodCreditCardConfirmation'
  | 'CheckoutPaymentMethodTransfer'
  | 'CheckoutPaymentMethodTransferConfirm'
  | 'CheckoutPaymentMethodTransferInReview'
  | 'AddCreditCardScreen'
  | 'AddCardWebView'
  | 'InstallmentsScreen'
  | 'CreditCardReviewScreen'
  | 'SecurityCodeScreen'
  | 'ShippingSelection'
  | 'ShippingAddressList'
  | 'CashMethod'
  | 'PickupOptions'
> & {
    /** `userFromSinglePurchase` is the buyer, when the purchase began with "COMPRAR YA". */
    ShippingSummary: { userFromSinglePurchase?: number | null } | undefined;
    Discount: undefined;
    CheckoutPaymentMethod: { fromBuyNow?: boolean } | undefined;
  };
