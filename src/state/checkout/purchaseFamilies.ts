import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type { purchaseOf } from '~/base/purchase/sellers';
import { action, family } from '../core/family';

type Purchase = ReturnType<typeof purchaseOf>;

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
export const getFreeShippingCampaigns = family<{ payload: FreeShippingCampaign[] }>()(
  'FREE_SHIPPING_CAMPAIGNS_REQUESTED',
  'FREE_SHIPPING_CAMPAIGNS_RETRIEVED',
  'FREE_SHIPPING_CAMPAIGNS_FAILED',
);

export const resetState = action()('CHECKOUT::RESET_STATE');
export const setProductsBySeller = action<{ payload: Purchase['productsBySellers'] }>()(
  'CHECKOUT::SET_PRODUCTS_BY_SELLER',
);
export const setAllSellers = action<{ payload: Purchase['allSellers'] }>()('CHECKOUT::SET_ALL_SELLERS');
export const setSellersIds = action<{ payload: number[] }>()('CHECKOUT::SET_SELLERS_IDS');
export const setTotal = action<{ payload: number }>()('CHECKOUT::SET_TOTAL');
export const setCompleteProducts = action<{ payload: Purchase['completeProducts'] }>()(
  'CHECKOUT::SET_COMPLETE_PRODUCTS',
);
export const setVipId = action<{ payload: number | null }>()('CHECKOUT::SET_VIP_ID');

export const toggleCartActionSheet = action<{ open: boolean }>()('CHECKOUT::TOGGLE_CART_ACTION_SHEET');
