/*
 * Defines the actions that begin a choice and fill it with products, and the requests for
 * campaigns. `saveCheckoutInfo` sends `resetState` and then `setPurchase` with the same fresh id.
 */
import type { CampaignRecord, FreeShippingCampaign } from '~/base/records/home';
import type { purchaseOf } from '~/base/purchase/sellers';
import { action, family } from '../core/family';

/** For the actions that belong to a choice. */
export interface OfChoice {
  /**
   * The key in the `choices` of the checkout state. Reducers made with `inChoice` ignore an id
   * that has no entry there.
   */
  choiceId: number;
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
export const getFreeShippingCampaigns = family<{ payload: FreeShippingCampaign[] }>()(
  'FREE_SHIPPING_CAMPAIGNS_REQUESTED',
  'FREE_SHIPPING_CAMPAIGNS_RETRIEVED',
  'FREE_SHIPPING_CAMPAIGNS_FAILED',
);

/** Begins a choice that has nothing of another one. */
export const resetState = action<OfChoice>()('CHECKOUT::RESET_STATE');
/**
 * Also sent for an existing choice: `purchaseNow` replaces its products after loading them again.
 */
export const setPurchase = action<OfChoice & { payload: ReturnType<typeof purchaseOf> }>()(
  'CHECKOUT::SET_PURCHASE',
);

export const toggleCartActionSheet = action<{ open: boolean }>()('CHECKOUT::TOGGLE_CART_ACTION_SHEET');
