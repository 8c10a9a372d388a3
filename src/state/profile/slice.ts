import { createReducer, type Action } from '@reduxjs/toolkit';
import dayjs from '../../base/dayjs';
import * as f from './families';

export interface ProfileState {
  status: string | null;
  loading: boolean;
  /** Everyone the user follows, and when the list was loaded. */
  allFollowedUsers: f.Id[];
  socialLastSync: string | null;
  /** The same for her favourite products. */
  favouriteProductsIds: f.Id[];
  favouriteProductsLastSync: string | null;
  favouriteProductsLoading: boolean;
}
const initial: ProfileState = {
  status: null,
  loading: false,
  allFollowedUsers: [],
  socialLastSync: null,
  favouriteProductsIds: [],
  favouriteProductsLastSync: null,
  favouriteProductsLoading: false,
};

const now = () => dayjs().format();
const note = (state: ProfileState, { type }: Action) => {
  state.status = type;
};

export const profileSlice = createReducer(initial, (on) => {
  on.addCase(f.getAllFollowed.requested, (state, action) => {
    note(state, action);
    state.loading = true;
  });
  on.addCase(f.getAllFollowed.errored, (state, action) => {
    note(state, action);
    state.loading = false;
  });
  on.addCase(f.getAllFollowed.done, (state, action) => {
    note(state, action);
    state.loading = false;
    state.allFollowedUsers = action.payload;
    state.socialLastSync = now();
  });
  on.addCase(f.getFavouriteProductIds.requested, (state, action) => {
    note(state, action);
    state.favouriteProductsLoading = true;
  });
  on.addCase(f.getFavouriteProductIds.errored, (state, action) => {
    note(state, action);
    state.favouriteProductsLoading = false;
  });
  on.addCase(f.getFavouriteProductIds.done, (state, action) => {
    note(state, action);
    state.favouriteProductsLoading = false;
    state.favouriteProductsIds = action.payload;
    state.favouriteProductsLastSync = now();
  });
  on.addCase(f.addToFavourites.done, note);
  on.addCase(f.cleanProfileStatus, (state) => {
    state.status = null;
  });
});
