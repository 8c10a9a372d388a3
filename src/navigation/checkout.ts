import type { ShippingKind } from '../base/purchase/destinations';
import type { CardIssuerRecord, CardRecord, PaymentMethodCode, WayToPay } from '../base/records/checkout';
import type { AddressRecord, CarrierBranchRecord, CarrierRecord } from '../base/records/shipping';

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

/** A card as it was typed. It goes to the gateway alone: no page after that one may be given its number or code. */
export interface NewCardForm {
  number: string;
  name: string;
  /** "MM/YY" */
  exp: string;
  code: string;
  dni: string;
  issuer?: CardIssuerRecord;
}

type CardRoutes = {
  CheckoutPaymentMethodCreditCard: undefined;
  AddCreditCardScreen: undefined;
  SecurityCodeScreen: { data: { card: CardRecord } };
  AddCardWebView: { data: NewCardForm | { card: CardRecord & { code: string } } };
  InstallmentsScreen: {
    /** What the gateway's page said, as JSON: the token of the card. */
    data: string;
    /** One of the two, or neither for a new card whose issuer is unknown. */
    userData: { issuer?: CardIssuerRecord; card?: CardRecord };
  };
  /** What became of a payment by card, or with account money alone. Without a word it is still open. */
  CreditCardReviewScreen: { data: { orderId: number; paidWithCredit?: boolean; cancelled?: boolean } };
};

type HostedRoutes = {
  CheckoutPaymentMethodAccountCreditMPWebView: { uri: string; payMethod: WayToPay };
  /** What the gateway's link says; `order` is the purchase. */
  CheckoutPaymentMethodAccountCreditMPPolling:
    { params?: { paymentStatus?: string; order?: string } } | undefined;
  CheckoutPaymentMethodAccountCreditMP: { orderId: string } | undefined;
};

type PaymentRoutes = {
  CheckoutPaymentMethod:
    | {
        /** The purchase began with "COMPRAR YA". */
        fromBuyNow?: boolean;
      }
    | undefined;
  CheckoutPaymentMethodTransfer: undefined;
  CheckoutPaymentMethodTransferInReview: undefined;
  CheckoutPaymentMethodCash: undefined;
  CashMethod: undefined;
};

/** Pages that ask once more. Nothing leads to them. */
type OlderRoutes = {
  CheckoutPaymentMethodAccountCreditMPConfirm: { payMethod: PaymentMethodCode };
  CheckoutPaymentMethodTransferConfirm: undefined;
  CheckoutPaymentMethodCreditCardConfirmation: {
    data: {
      installment: { installments: number; installment_amount: number; total_amount: number };
      userData: Pick<CardRecord, 'secure_thumbnail' | 'last_four_digits'>;
      cardData?: { token?: { last_four_digits?: string } };
    };
  };
};

/** From the cart to the end of a purchase. */
export type CheckoutRoutes = DestinationRoutes &
  PaymentRoutes &
  CardRoutes &
  HostedRoutes &
  OlderRoutes & {
    CheckoutDetail: undefined;
    /** `userFromSinglePurchase` as on the page before. */
    ShippingSummary: { userFromSinglePurchase?: number | null } | undefined;
    Discount: undefined;
  };
