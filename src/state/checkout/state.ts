import type { SellerCheckoutGroup } from '~/base/purchase/sellers';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { PaymentOptionsRecord } from '~/base/records/checkout';
import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import type { CouponRecord, DiscountCampaign, PromotionEstimate } from '~/base/records/promotion';
import type { AddressRecord, CarrierBranchRecord } from '~/base/records/shipping';
import type { Discounts } from './discountFamilies';
import type { Chosen, FailedElsewhere, PaymentAmounts, PaymentChoice } from './paymentFamilies';
import type { ChosenDestinations } from './shippingFamilies';

/**
 * A purchase that the server has created, and how the buyer wants to pay it. What it costs is `group.buying_total`, not
 * one of the sums that the app computes while she still chooses.
 */
export interface PurchaseToPay {
  /** As it was last read. */
  group: OrderGroupRecord;
  /** The buyer has made it earlier, and pays it from "Mis compras". */
  fromMyPurchases: boolean;
  /** Missing if the purchase comes from "Mis compras". */
  chosen?: Chosen;
  /** What this purchase can be paid with. Null while the request runs. */
  paymentMethods: PaymentOptionsRecord | null;
  paymentMethodSelected: PaymentChoice;
  /** The account money that the buyer uses for this purchase. */
  paymentMethodAmount: PaymentAmounts;
}

/** What the buyer chooses until she presses "Ir a pagar" in the summary. The app computes these sums itself. */
export interface Choice {
  /** The pages of this choice get it as `choiceId`. */
  id: number;
  completeProducts: ProductRecord[];
  productsBySellers: SellerCheckoutGroup[];
  /** The seller of each product, so the same seller can appear more than once. */
  allSellers: SellerSummary[];
  /** One seller for each shipment. All VIPs and celebrities share one, under the id of the first of them. */
  sellersIds: number[];
  /** The price of the products, before promotions and the discount. */
  total: number;

  shippingMethodSelected: ChosenDestinations;
  /** The confirmed shipments. */
  shippingList: SellerShippingChoice[];
  /** What the confirmed shipments cost together, before promotions. Null while there are none. */
  totalShippingEstimate: number | null;

  /** What promotions take off the products (`value`) and off the shipping (`valueShipping`). */
  promotionEstimate: PromotionEstimate;
  /** Both together. */
  promotionsTotal: number;
  /** False as soon as products or shipments change, because the estimate has to be requested again then. */
  promotionsKnown: boolean;
  /** The campaigns for these products. */
  campaigns: DiscountCampaign[];
  /**
   * What each campaign takes off, by its id. Null until the server has said it for these products, shipments and
   * promotions.
   */
  campaignValues: Record<number, number> | null;
  /** The campaign or coupon that the buyer has applied. */
  discounts: Discounts;
}

/**
 * Purchases, from the cart or "COMPRAR YA" until they are paid. There are three steps: the buyer chooses what she buys,
 * the server creates the purchase, and the server accepts a payment. Each step writes only its own fields.
 */
export interface CheckoutState {
  loading: boolean;

  // Step 1: what the buyer chooses.

  /**
   * A notification may lead her from one "Tu compra" to the product page and the "Tu compra" of something else, and back.
   * So each of these pages gets the id of its choice (`choiceId`), and shows, changes and buys only that one.
   */
  choices: Record<number, Choice>;
  /** Her saved addresses and branches, newest first. */
  shippingMethods: AddressRecord[];
  /** The offices of the marketplace where she can collect her parcel. */
  pickupOptions: CarrierBranchRecord[];
  coupons: CouponRecord[];

  // Step 2: the purchases that the server has created.

  /**
   * By their ids. A notification may lead the buyer from the payment of one purchase to that of another and back, so each
   * page of a payment gets the id of its purchase, and uses only that one.
   */
  purchases: Record<number, PurchaseToPay>;
  /** A payment that has failed while the buyer was on another page, until she has read it. */
  failedElsewhere: FailedElsewhere | null;

  // Step 3: the server has accepted the payment.

  /** The last purchase whose payment was accepted. It is paid already, or waits for a transfer or for cash. */
  orderConfirmation: OrderGroupRecord | null;

  // These don't belong to a purchase.

  welcomeBuyerCampaign: Partial<CampaignRecord>;
  welcomeSellerCampaign: Partial<CampaignRecord>;
  freeShippingCampaigns: FreeShippingCampaign[];
  /** The sheet that opens after a product was added to the cart. */
  cartActionSheetOpen: boolean;
}

export const noDestinations: ChosenDestinations = { oca: null, ca: null, address: null, office: null };

export const initialChoice: Choice = {
  id: 0,
  completeProducts: [],
  productsBySellers: [],
  allSellers: [],
  sellersIds: [],
  total: 0,
  shippingMethodSelected: noDestinations,
  shippingList: [],
  totalShippingEstimate: null,
  promotionEstimate: { value: 0, valueShipping: 0 },
  promotionsKnown: false,
  promotionsTotal: 0,
  campaigns: [],
  campaignValues: null,
  discounts: {},
};

export const initialCheckout: CheckoutState = {
  loading: false,
  choices: {},
  shippingMethods: [],
  pickupOptions: [],
  coupons: [],
  purchases: {},
  orderConfirmation: null,
  failedElsewhere: null,
  welcomeBuyerCampaign: {},
  welcomeSellerCampaign: {},
  freeShippingCampaigns: [],
  cartActionSheetOpen: false,
};
