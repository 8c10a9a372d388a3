import type { Purchase, purchaseOf } from '~/base/purchase/sellers';
import type { SellerShippingChoice } from '~/base/purchase/shipping';
import type { PaymentOptionsRecord } from '~/base/records/checkout';
import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type { OrderGroupRecord } from '~/base/records/order';
import type { CouponRecord, DiscountCampaign, PromotionEstimate } from '~/base/records/promotion';
import type { AddressRecord, CarrierBranchRecord, ShippingEstimateEntry } from '~/base/records/shipping';
import type { Discounts } from './discountFamilies';
import type { PaymentAmounts, PaymentChoice } from './paymentFamilies';
import type { ChosenDestinations } from './shippingFamilies';

/** One purchase, from the cart or "COMPRAR YA" until it is paid. */
export interface CheckoutState extends Purchase, Omit<ReturnType<typeof purchaseOf>, keyof Purchase> {
  status: string | null;
  loading: boolean;

  /** The buyer's saved destinations, the newest first, and the offices where one may collect. */
  shippingMethods: AddressRecord[];
  pickupOptions: CarrierBranchRecord[];
  shippingMethodSelected: ChosenDestinations;
  /** What it costs to send the products of the step in view, for each destination that was asked for. */
  shippingMultiEstimate: ShippingEstimateEntry[];
  /** By seller: the branch that was chosen. */
  storesEstimatePayload: Record<number, { storeId?: number }>;
  /** One for each step that was confirmed. */
  shippingList: SellerShippingChoice[];
  /** Null until the summary has added them up. */
  totalShippingEstimate: number | null;

  promotionEstimate: PromotionEstimate;
  /** The estimate is that of the shipments as they are chosen now. */
  promotionsKnown: boolean;
  promotionsTotal: number;
  discounts: Discounts;
  campaigns: DiscountCampaign[];
  coupons: CouponRecord[];

  /** As the server made it; all later calls go by its id. */
  order: OrderGroupRecord | null;
  /** It was made earlier and is paid now. */
  fromMyPurchases: boolean;
  /** Null while they are asked for. */
  paymentMethods: PaymentOptionsRecord | null;
  paymentMethodSelected: PaymentChoice;
  paymentMethodAmount: PaymentAmounts;
  orderConfirmation: OrderGroupRecord | null;
  /** The server is being asked to take the payment: nobody may let go of the purchase now. */
  isConfirming: boolean;
  /** What the server said of the last purchase or payment that it refused. */
  error: unknown;

  welcomeBuyerCampaign: Partial<CampaignRecord>;
  welcomeSellerCampaign: Partial<CampaignRecord>;
  freeShippingCampaigns: FreeShippingCampaign[];
  /** The sheet that follows an addition to the cart. */
  cartActionSheetOpen: boolean;
}

export const noDestinations: ChosenDestinations = { oca: null, ca: null, address: null, office: null };

export const initialCheckout: CheckoutState = {
  status: null,
  loading: false,
  completeProducts: [],
  productsBySellers: [],
  allSellers: [],
  sellersIds: [],
  vipId: null,
  total: 0,
  shippingMethods: [],
  pickupOptions: [],
  shippingMethodSelected: noDestinations,
  shippingMultiEstimate: [],
  storesEstimatePayload: {},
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
  error: null,
  welcomeBuyerCampaign: {},
  welcomeSellerCampaign: {},
  freeShippingCampaigns: [],
  cartActionSheetOpen: false,
};
