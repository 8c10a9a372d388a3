import type { purchaseOf } from '~/base/purchase/sellers';
import { freshKey } from '~/navigation/freshKey';
import { list, record } from '../core/body';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './purchaseFamilies';
import { checkoutService } from './service';

/** Replaces the products of a choice, for example after their prices were loaded again. */
export const setPurchase = (choiceId: number, purchase: ReturnType<typeof purchaseOf>) =>
  f.setPurchase({ choiceId, payload: purchase });

/** Begins a new purchase. Returns the id of its choice, for the pages where the buyer goes on with it. */
export const saveCheckoutInfo =
  (purchase: ReturnType<typeof purchaseOf>): AppThunk<number> =>
  (dispatch) => {
    const choiceId = freshKey();
    dispatch(f.resetState({ choiceId }));
    dispatch(setPurchase(choiceId, purchase));
    return choiceId;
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
