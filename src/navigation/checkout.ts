import type { ShippingKind } from '../base/purchase/destinations';
import type { AddressRecord, CarrierBranchRecord, CarrierRecord } from '../base/records/shipping';
import type { Open } from './later';

/** Where the parcels go. */
type DestinationRoutes = {
  ShippingSelection:
    | {
        /** The buyer, when the purchase began with "COMPRAR YA". */
        userFromSinglePurchase?: number | null;
        /** Only this step is chosen anew. */
        editingStep?: number;
        /** Takes the place of the one that was chosen of its kind. */
        changedShipping?: AddressRecord;
      }
    | undefined;
  ShippingAddressList: {
    addressType: ShippingKind | CarrierRecord['name'];
    selectedCarrier?: CarrierRecord;
    /** She has none yet: the form for a new one opens at once. */
    emptyList?: boolean;
  };
  PickupOptions: undefined;
  CartShippingMethodAddAddress: undefined;
  CartShippingMethodCarrier: { carrier?: CarrierRecord };
  CartShippingMethodMap: { carrierId?: number };
  CartShippingMethodOffice: { method: CarrierBranchRecord };
  /** `isEditing`: an order was given up for this, and its shipping is chosen anew. */
  CartShippingMethodChange: { isEditing?: boolean } | undefined;
};

/** From the cart to the end of a purchase. */
export type CheckoutRoutes = Open<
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
  | 'CashMethod'
> &
  DestinationRoutes & {
    /** `userFromSinglePurchase` as on the page before. */
    ShippingSummary: { userFromSinglePurchase?: number | null } | undefined;
    CheckoutDetail: undefined;
    Discount: undefined;
    CheckoutPaymentMethod: { fromBuyNow?: boolean } | undefined;
  };
