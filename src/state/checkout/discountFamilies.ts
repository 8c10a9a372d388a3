import type {
  CouponRecord,
  DiscountCampaign,
  DiscountRecord,
  PromotionEstimate,
} from '~/base/records/promotion';
import { action, family } from '../core/family';
import type { OfChoice } from './purchaseFamilies';

/** The campaign or coupon that the buyer has applied. Empty if she has applied none. */
export interface Discounts {
  id?: number;
  /** A text with two decimals. */
  value?: string;
  /** The buyer had applied one, but has changed the shipping since, and doesn't know yet that it is gone. */
  isLost?: true;
}

export const getDiscount = family<OfChoice & { payload: DiscountRecord }>()(
  'CHECKOUT::GET_DISCOUNT_REQUESTED',
  'CHECKOUT::GET_DISCOUNT_SUCCESSFULL',
  'CHECKOUT::GET_DISCOUNT_ERRORED',
);
/** The discount is used up, or the purchase doesn't meet its conditions. */
export const discountOutOfStock = action<OfChoice>()('CHECKOUT::GET_DISCOUNT_OUT_OF_STOCK');
export const getCampaigns = family<OfChoice & { payload: DiscountCampaign[] }>()(
  'CHECKOUT::GET_CAMPAIGNS_REQUESTED',
  'CHECKOUT::GET_CAMPAIGNS_SUCCESSFULL',
  'CHECKOUT::GET_CAMPAIGNS_ERRORED',
);
export const setCampaignValues = action<OfChoice & { payload: Record<number, number> }>()(
  'CHECKOUT::SET_CAMPAIGN_VALUES',
);
export const getCoupons = family<{ payload: CouponRecord[] }>()(
  'CHECKOUT::GET_USER_COUPONS_REQUESTED',
  'CHECKOUT::GET_USER_COUPONS_SUCCESSFULL',
  'CHECKOUT::GET_USER_COUPONS_ERRORED',
);
export const calculatePromotionDiscount = family<OfChoice & { payload: PromotionEstimate }>()(
  'CHECKOUT::CALCULATE_PROMOTION_DISCOUNT_REQUESTED',
  'CHECKOUT::CALCULATE_PROMOTION_DISCOUNT_SUCCESSFUL',
  'CHECKOUT::CALCULATE_PROMOTION_DISCOUNT_ERRORED',
);
export const setDiscounts = action<OfChoice & { payload: Discounts }>()('CHECKOUT::SET_DISCOUNTS');
