import type { purchaseOf } from '~/base/purchase/sellers';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './purchaseFamilies';
import { checkoutService } from './service';

/** Replaces the products of the purchase, for example after their prices were read again. */
export const setPurchase = (purchase: ReturnType<typeof purchaseOf>) => f.setPurchase({ payload: purchase });

/** Begins a purchase: whatever was left of the one before is gone. */
export const saveCheckoutInfo =
  (purchase: ReturnType<typeof purchaseOf>): AppThunk =>
  (dispatch) => {
    dispatch(f.resetState());
    dispatch(setPurchase(purchase));
  };

export const openCartActionSheet = () => f.toggleCartActionSheet({ open: true });
export const closetCartActionSheet = () => f.toggleCartActionSheet({ open: false });

// Gifts for a first purchase and a first sale. There may be none.
export const getWelcomeBuyerCampaign = creator(f.getWelcomeBuyerCampaign, () => ({
  call: checkoutService.getWelcomeBuyerCampaign,
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: 'refusals',
}));
export const getWelcomeSellerCampaign = creator(f.getWelcomeSellerCampaign, () => ({
  call: checkoutService.getWelcomeSellerCampaign,
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: 'refusals',
}));
export const getFreeShippingCampaigns = creator(f.getFreeShippingCampaigns, () => ({
  call: checkoutService.getFreeShippingCampaigns,
  expect: 200,
  done: (body) => ({ payload: list(body) }),
  dialog: 'refusals',
}));
