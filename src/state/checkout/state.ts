import type { SellerCheckoutGroup } from '~/base/purchase/sellers';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { PaymentOptionsRecord } from '~/base/records/checkout';
import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type { OrderGroupRecord } from '~/base/records/order';
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import type { CouponRecord, DiscountCampaign, PromotionEstimate } from '~/base/records/promotion';
import type { AddressRecord, CarrierBranchRecord, ShippingEstimateEntry } from '~/base/records/shipping';
import type { Discounts } from './discountFamilies';
import type { PaymentAmounts, PaymentChoice } from './paymentFamilies';
import type { ChosenDestinations } from './shippingFamilies';

/**
 * One purchase, from the cart or "COMPRAR YA" until it is paid. The buyer chooses it, the server makes it, and she pays
 * it: each step has its own fields below, and leaves those of the steps before as they are.
 */
export interface CheckoutState {
  loading: boolean;

  // 1. What she chooses, until "Ir a pagar" under the summary. All sums here are the app's own.

  completeProducts: ProductRecord[];
  productsBySellers: SellerCheckoutGroup[];
  /** The seller of each product: one may come several times. */
  allSellers: SellerSummary[];
  /** Whose shipment is chosen apart; the first VIP or celebrity stands for all of them. */
  sellersIds: number[];
  /** What the products cost, before promotions and the discount. */
  total: number;

  /** Her saved destinations, the newest first, and the offices where one may collect. */
  shippingMethods: AddressRecord[];
  pickupOptions: CarrierBranchRecord[];
  shippingMethodSelected: ChosenDestinations;
  /** What it costs to send the products of the step in view, for each destination that was asked for. */
  shippingMultiEstimate: ShippingEstimateEntry[];
  /** One for each step that was confirmed. */
  shippingList: SellerShippingChoice[];
  /** What they cost together, before promotions; null while there is none. */
  totalShippingEstimate: number | null;

  /** What promotions take off the products and the shipping, and both together. */
  promotionEstimate: PromotionEstimate;
  promotionsTotal: number;
  /** The estimate is that of the shipments as they are chosen now. */
  promotionsKnown: boolean;
  /** What she can have taken off, and what she has chosen of it. */
  campaigns: DiscountCampaign[];
  coupons: CouponRecord[];
  discounts: Discounts;

  // 2. The purchase that is to be paid, as the server made it. From here on its `buying_total` is the sum.

  /** Made of what she chose, or earlier: then the fields above are about another purchase, or empty. */
  order: OrderGroupRecord | null;
  /** She has taken it up from her purchases, and not paid it yet. */
  fromMyPurchases: boolean;
  /** What can pay it. Null while that is asked for. */
  paymentMethods: PaymentOptionsRecord | null;
  paymentMethodSelected: PaymentChoice;
  /** The account money that she applies to it. */
  paymentMethodAmount: PaymentAmounts;
  /** The server is being asked to take the payment: nobody may let go of the purchase now. */
  isConfirming: boolean;

  // 3. Its payment was taken.

  /** The same purchase with its payment: paid, or waiting for the money. */
  orderConfirmation: OrderGroupRecord | null;

  // For everybody, whatever is bought.

  welcomeBuyerCampaign: Partial<CampaignRecord>;
  welcomeSellerCampaign: Partial<CampaignRecord>;
  freeShippingCampaigns: FreeShippingCampaign[];
  /** The sheet that follows an addition to the cart. */
  cartActionSheetOpen: boolean;
}

export const noDestinations: ChosenDestinations = { oca: null, ca: null, address: null, office: null };

export const initialCheckout: CheckoutState = {
  loading: false,
  completeProducts: [],
  productsBySellers: [],
  allSellers: [],
  sellersIds: [],
  total: 0,
  shippingMethods: [],
  pickupOptions: [],
  shippingMethodSelected: noDestinations,
  shippingMultiEstimate: [],
  shippingList: [],
  totalShippingEstimate: null,
  promotionEstimate: { value: 0, valueShipping: 0 },
  promotionsKnown: false,
  promotionsTotal: 0,
  discounts: {},
  campaigns: [],
  coupons: [],
  order: null,
  fromMyPurchases: false,
  paymentMethods: null,
  paymentMethodSelected: { useRefunds: false, useCredit: false },
  paymentMethodAmount: { refunds: 0, credit: 0, others: 0 },
  orderConfirmation: null,
  isConfirming: false,
  welcomeBuyerCampaign: {},
  welcomeSellerCampaign: {},
  freeShippingCampaigns: [],
  cartActionSheetOpen: false,
};
