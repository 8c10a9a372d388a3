/*
 * Begins a purchase in the store, opens and closes the action sheet of the cart, and loads the two
 * welcome campaigns. Beginning a purchase needs no request: one thunk dispatches a row of plain
 * actions, each of which fills one part of the state. The campaigns come from the server, and
 * their bodies pass through `record` before they are stored.
 */
import type { ProductRecord, SellerSummary } from '~/base/records/product';
import { record } from '../core/body';
import { creator } from '../core/request';
import type { AppThunk } from '../store';
import * as f from './families';
import { checkoutService } from './service';

/** Begins a purchase: whatever was left of the one before is gone. */
export const saveCheckoutInfo =
  (
    productsBySeller: Record<number, f.SellerCheckoutGroup>,
    allSellers: SellerSummary[],
    sellersIds: number[],
    total: number,
    completeProducts: ProductRecord[],
    vipId: number | null = null,
  ): AppThunk =>
  (dispatch) => {
    // Has to come first, as it would otherwise wipe what the actions below store.
    dispatch(f.resetState());
    // Drops the keys and keeps the groups as an array. `Object.values` goes through integer keys
    // in ascending order, which need not be the order of `sellersIds`.
    dispatch(f.setProductsBySeller({ payload: Object.values(productsBySeller) }));
    dispatch(f.setAllSellers({ payload: allSellers }));
    dispatch(f.setSellersIds({ payload: sellersIds }));
    dispatch(f.setTotal({ payload: total }));
    dispatch(f.setCompleteProducts({ payload: completeProducts }));
    dispatch(f.setVipId({ payload: vipId }));
  };

export const openCartActionSheet = () => f.toggleCartActionSheet({ open: true });
export const closetCartActionSheet = () => f.toggleCartActionSheet({ open: false });

// Gifts for a first purchase and a first sale. There may be none.
export const getWelcomeBuyerCampaign = creator(f.getWelcomeBuyerCampaign, () => ({
  call: checkoutService.getWelcomeBuyerCampaign,
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: true,
}));
export const getWelcomeSellerCampaign = creator(f.getWelcomeSellerCampaign, () => ({
  call: checkoutService.getWelcomeSellerCampaign,
  expect: 200,
  done: (body) => ({ payload: record(body) }),
  dialog: true,
}));
