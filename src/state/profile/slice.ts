import { createReducer } from '@reduxjs/toolkit';
import { track } from '../core/track';
import * as f from './families';
import { socialCases } from './socialCases';
import { initialProfile } from './state';

export const profileSlice = createReducer(initialProfile, (on) => {
  socialCases(on);
  on.addCase(f.cleanProfileStatus, (state) => {
    state.status = null;
  });
  track(
    on,
    {
      loading: [f.getFollowed, f.getFollowers, f.getAllFollowed, f.addToFavourites, f.removeFromFavourites],
      loadingProducts: [f.getFavouriteProducts],
      favouriteProductsLoading: [f.getFavouriteProductIds],
    },
    [...Object.values(f.followUser), ...Object.values(f.unfollowUser)],
  );
});
