import type { ShippingKind } from '../base/purchase/destinations';
import type {
  CardIssuerRecord,
  CardRecord,
  PaymentMethodCode,
  PaymentRecord,
  WayToPay,
} from '../base/records/checkout';
import type { AddressRecord, CarrierBranchRecord, CarrierRecord } from '../base/records/shipping';

/** What the buyer chooses on this page: which products, how they are sent, which discount. */
interface Choosing {
  choiceId: number;
}
interface Begun extends Choosing {
  /** The buyer's id, if the purchase began with "COMPRAR YA". */
  userFromSinglePurchase?: number | null;
}

/** The choice of where the parcels go. */
type DestinationRoutes = {
  ShippingSelection: Begun & {
    /** The index of the only step that the user wants to change. */
    editingStep?: number;
    /** A newly chosen destination. It replaces the chosen one of the same kind. */
    changedShipping?: AddressRecord;
  };
  ShippingAddressList: {
    addressType: ShippingKind | CarrierRecord['name'];
    selectedCarrier?: CarrierRecord;
    /** The user has no address of this kind yet, so the form for a new one opens at once. */
    emptyList?: boolean;
  };
  PickupOptions: undefined;
  CartShippingMethodAddAddress: undefined;
  CartShippingMethodCarrier: { carrier?: CarrierRecord };
  CartShippingMethodMap: { carrierId?: number };
  CartShippingMethodOffice: { method: CarrierBranchRecord };
};

/**
 * A new card as the user typed it. Only the payment gateway may get its number and code: no page after
 * `AddCardWebView` may have them in its params.
 */
export interface NewCardForm {
  number: string;
  name: string;
  /** "MM/YY" */
  exp: string;
  code: string;
  dni: string;
  issuer?: CardIssuerRecord;
}

/** The purchase that the page pays. */
interface Paying {
  groupId: number;
}

type CardRoutes = {
  CheckoutPaymentMethodCreditCard: Paying;
  AddCreditCardScreen: Paying;
  SecurityCodeScreen: Paying & { data: { card: CardRecord } };
  AddCardWebView: Paying & { data: NewCardForm | { card: CardRecord & { code: string } } };
  InstallmentsScreen: Paying & {
    /** The message from the gateway's page as JSON. It has the token of the card. */
    data: string;
    /** Either `issuer` or `card`, or neither for a new card whose issuer is unknown. */
    userData: { issuer?: CardIssuerRecord; card?: CardRecord };
  };
  /**
   * The result of a payment by card, or with account money only. If both flags are
   * false, the payment is still being processed.
   */
  CreditCardReviewScreen: { data: { orderId: number; paidWithCredit?: boolean; cancelled?: boolean } };
};

type HostedRoutes = {
  CheckoutPaymentMethodAccountCreditMPWebView: Paying & { uri: string; payMethod: WayToPay };
  /** The params come from the link with which the gateway returns to the app. `order` is the id of the purchase. */
  CheckoutPaymentMethodAccountCreditMPPolling:
    { params?: { paymentStatus?: string; order?: string } } | undefined;
  CheckoutPaymentMethodAccountCreditMP: { orderId: string } | undefined;
};

type PaymentRoutes = {
  CheckoutPaymentMethod: Paying & {
    /** The purchase began with "COMPRAR YA". */
    fromBuyNow?: boolean;
  };
  CheckoutPaymentMethodTransfer: Paying;
  CheckoutPaymentMethodTransferInReview: Paying;
  CheckoutPaymentMethodCash: Paying;
  CashMethod: Paying;
  /**
   * Explains how to pay `amount` for an earlier purchase. `orderId` is the id of a group, or of an order that
   * belongs to no group.
   */
  PaymentDataTransfer: { orderId: number; amount: number };
  PaymentDataRapipago: { orderId: number; amount: number; payment: PaymentRecord };
};

/** Nothing in the app opens these pages. */
type UnusedRoutes = {
  /** `isEditing`: an order was given up so that the user can choose its shipping again. */
  CartShippingMethodChange: Choosing & { isEditing?: boolean };
  CheckoutPaymentMethodAccountCreditMPConfirm: Paying & { payMethod: PaymentMethodCode };
  CheckoutPaymentMethodTransferConfirm: Paying;
  CheckoutPaymentMethodCreditCardConfirmation: Paying & {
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
  UnusedRoutes & {
    CheckoutDetail: undefined;
    ShippingSummary: Begun;
    Discount: Choosing;
  };
