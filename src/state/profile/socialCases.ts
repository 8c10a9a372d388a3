/*
 * Writes the results of finished requests about follows, favourites and offers into the profile
 * state. The first page of a list replaces what was there and later pages are added, while follows
 * and favourites change their id lists directly. `socialUpdateRequired` links these cases:
 * following or unfollowing sets it, and a first page without a filter clears it. The `flags` name
 * the requests that belong to each loading field.
 */
import dayjs from '~/base/dayjs';
import { withPage } from '../core/paging';
import type { SliceCases } from '../core/sliceOf';
import * as f from './families';
import type { ProfileState } from './state';
import { without } from './tabs';

/**
 * Gives text and not a date object, so that the state stays plain data.
 */
const now = () => dayjs().format();

/** The users whom the signed-in user follows, her followers, her favourite products and her offers. */
export const social: SliceCases<ProfileState> = {
  cases: (on) => {
    on.addCase(f.getFollowed.done, (state, { payload: { users, totals, append, narrowed } }) => {
      state.followedUsers = withPage(state.followedUsers, users, append);
      state.socialTotals = totals;
      // Only a first page decides this. A page that is added must not clear the flag, because the
      // user may have followed somebody since the first one.
      if (!append) state.socialUpdateRequired = narrowed;
    });
    on.addCase(f.getFollowers.done, (state, { payload: { users, totals, append } }) => {
      state.followerUsers = withPage(state.followerUsers, users, append);
      state.socialTotals = totals;
    });
    on.addCase(f.getAllFollowed.done, (state, { payload }) => {
      state.allFollowedUsers = payload;
      state.socialLastSync = now();
      // The loaded pages of closets may be older than this list, so they have to be loaded again.
      state.socialUpdateRequired = true;
    });
    on.addCase(f.followUser.done, (state, { payload }) => {
      state.loading = false;
      // Only the id is known here, not the closet's record, so `followedUsers` can't be completed
      // and is marked for loading instead.
      state.allFollowedUsers.push({ id: payload });
      state.socialUpdateRequired = true;
    });
    on.addCase(f.unfollowUser.done, (state, { payload }) => {
      state.loading = false;
      state.allFollowedUsers = without(state.allFollowedUsers, payload);
      state.socialUpdateRequired = true;
    });

    on.addCase(f.getFavouriteProductIds.done, (state, { payload }) => {
      state.favouriteProductsIds = payload;
      state.favouriteProductsLastSync = now();
    });
    on.addCase(f.addToFavourites.done, (state, { payload }) => {
      state.favouriteProductsIds.push({ id: payload });
    });
    on.addCase(f.removeFromFavourites.done, (state, { payload }) => {
      state.favouriteProductsIds = without(state.favouriteProductsIds, payload);
    });

    on.addCase(f.getMyOffers.done, (state, { payload: { offers, append } }) => {
      state.offers = withPage(state.offers, offers, append);
    });

    on.addCase(f.cleanProfileStatus, (state) => {
      state.status = null;
    });
  },
  flags: {
    loading: [
      f.getFollowed,
      f.getFollowers,
      f.getAllFollowed,
      f.addToFavourites,
      f.removeFromFavourites,
      f.getMyOffers,
    ],
    favouriteProductsLoading: [f.getFavouriteProductIds],
  },
};
