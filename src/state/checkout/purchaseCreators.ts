import type { purchaseOf } from '~/base/purchase/sellers';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './purchaseFamilies';
import { checkoutService } from './service';

/** Replaces the products of the purchase, for example after their prices were loaded again. */
export const setPurchase = (purchase: ReturnType<typeof purchaseOf>) => f.setPurchase({ payload: purchase });

/** Starts a new purchase. Nothing of the last one stays in the store. */
export const saveCheckoutInfo =
  (purchase: ReturnType<typeof purchaseOf>): AppThunk =>
  (dispatch) => {
    dispatch(f.resetState());
    dispatch(setPurchase(purchase));
  };

export const openCartActionSheet = () => f.toggleCartActionSheet({ open: true });
export const closetCartActionSheet = () => f.toggleCartActionSheet({ open: false });

// The campaigns for a first purchase and a first sale. If there is none, the request fails without an error dialog.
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
