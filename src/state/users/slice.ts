import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { track } from '../core/track';
import { closetCases, searchCases } from './closetCases';
import * as f from './families';
import { initialUser, type UserState } from './state';

type On = ActionReducerMapBuilder<UserState>;

/** Other users' closets, and the signed-in user's cart with what a purchase needs to know. */
export const userSlice = createReducer(initialUser, (on) => {
  searchCases(on);
  closetCases(on);
  cartCases(on);
  accountCases(on);
  track(
    on,
    {
      loadingUsers: [f.getUsers, f.getUserFollowers, f.getUserFollowing],
      loadingUserProducts: [f.getProductsOfUser, f.getUserFavouriteProducts],
      loadingReviews: [f.getUserReceivedReviews],
      loadingCart: [f.getUserCart],
      loading: [
        f.getUserId,
        f.getUserInfo,
        f.getUserPublicInfo,
        f.addProductCart,
        f.deleteProductCart,
        f.cleanShoppingCart,
        f.getMultiCarriers,
        f.checkUserBlocked,
        f.getTickets,
        f.getUserProfiles,
        f.updatePersonId,
        f.getUserAfipInfo,
      ],
    },
    [f.saveFilters, f.saveSort, f.resetProductsOfUser],
  );
});

function cartCases(on: On) {
  for (const { done } of [f.getUserCart, f.deleteProductCart, f.cleanShoppingCart]) {
    on.addCase(done, (state, { payload }) => {
      state.cart = payload.cart;
    });
  }
  on.addCase(f.addProductCart.done, (state, { productId = null }) => {
    state.productId = productId;
  });
  on.addCase(f.getMultiCarriers.done, (state, { sellersCarriers }) => {
    state.sellersCarriers = sellersCarriers;
  });
}

function accountCases(on: On) {
  on.addCase(f.getTickets.done, (state, { payload }) => {
    state.tickets = payload;
  });
  on.addCase(f.getUserProfiles.done, (state, { userProfiles }) => {
    state.userProfiles = userProfiles;
  });
  on.addCase(f.getUserAfipInfo.done, (state, { afipInfo }) => {
    state.afipInfo = afipInfo;
  });
  for (const { errored } of [f.updatePersonId, f.getUserAfipInfo, f.getUserProfiles, f.checkUserBlocked]) {
    on.addCase(errored, (state, { error }) => {
      state.error = error;
    });
  }
  on.addCase(f.tagCreation, (state, { payload }) => {
    state.allowTagCreation = payload.value;
  });
}
