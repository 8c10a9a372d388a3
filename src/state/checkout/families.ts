/*
 * Ties type strings to payload shapes for the requests of two welcome campaigns and for plain
 * actions that carry a purchase split by seller. None of these actions has a choice id, so a
 * reducer can't tell from one which choice it concerns.
 */
import type { CampaignRecord } from '~/base/records/home';
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import { action, family } from '../core/family';

/** One seller's share of a purchase. */
export interface SellerCheckoutGroup {
  sellerId: number;
  /** The closet's kind: products of VIPs and celebrities travel together. */
  type?: string | null;
  /** By their ids. */
  products: number[];
  /** The sum of their selling prices. */
  totalsBySeller: number;
}

export const getWelcomeBuyerCampaign = family<{ payload: CampaignRecord }>()(
  'WELCOME_BUYER_CAMPAIGN_REQUESTED',
  'WELCOME_BUYER_CAMPAIGN_RETRIEVED',
  'WELCOME_BUYER_CAMPAIGN_FAILED',
);
export const getWelcomeSellerCampaign = family<{ payload: CampaignRecord }>()(
  'WELCOME_SELLER_CAMPAIGN_REQUESTED',
  'WELCOME_SELLER_CAMPAIGN_RETRIEVED',
  'WELCOME_SELLER_CAMPAIGN_FAILED',
);

export const resetState = action()('CHECKOUT::RESET_STATE');
/**
 * A group whose products 4 and 9 sell at 300 and 450 has `products` [4, 9] and `totalsBySeller`
 * 750. The full records travel in `setCompleteProducts`.
 */
export const setProductsBySeller = action<{ payload: SellerCheckoutGroup[] }>()(
  'CHECKOUT::SET_PRODUCTS_BY_SELLER',
);
export const setAllSellers = action<{ payload: SellerSummary[] }>()('CHECKOUT::SET_ALL_SELLERS');
export const setSellersIds = action<{ payload: number[] }>()('CHECKOUT::SET_SELLERS_IDS');
export const setTotal = action<{ payload: number }>()('CHECKOUT::SET_TOTAL');
export const setCompleteProducts = action<{ payload: ProductRecord[] }>()('CHECKOUT::SET_COMPLETE_PRODUCTS');
export const setVipId = action<{ payload: number | null }>()('CHECKOUT::SET_VIP_ID');

/**
 * Carries the wanted state, so the sender needn't know the present one.
 */
export const toggleCartActionSheet = action<{ open: boolean }>()('CHECKOUT::TOGGLE_CART_ACTION_SHEET');
