/*
 * Stores the answers about closets in the user state. `search` leaves its cases to `filteredList`,
 * while `closets` keeps one entry for each closet under its user id. The payloads name that id, so
 * an answer lands in its own closet even if another one was opened meanwhile. The cases change the
 * Immer draft in place and return nothing.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { Id } from '~/base/address';
import { filteredList } from '../core/filteredList';
import { pageAfter, withAnswer, withPage } from '../core/paging';
import type { SliceCases } from '../core/sliceOf';
import * as f from './families';
import type { ClosetEntry, UserState } from './state';

type On = ActionReducerMapBuilder<UserState>;

/**
 * Creates and stores an empty entry at the first answer for a closet, so what a case writes to the
 * result is kept in the state.
 */
const entryOf = (state: UserState, userId: Id): ClosetEntry => (state.selectedCloset[userId] ??= {});

/** The search for closets. */
export const search: SliceCases<UserState> = {
  cases: filteredList('users', { ...f, get: f.getUsers, reset: f.resetUsers }),
  flags: { loadingUsers: [f.getUsers] },
};

function listCases(on: On) {
  on.addCase(f.getProductsOfUser.done, (state, { payload: { data, userId, append } }) => {
    const entry = entryOf(state, userId);
    const { products = {} } = entry;
    entry.products = { ...withAnswer(products, data, append), page: pageAfter(products.page, append) };
  });
  on.addCase(f.getUserFavouriteProducts.done, (state, { payload: { data, userId, append } }) => {
    const entry = entryOf(state, userId);
    // These go into the same `items` as the closet's own products. The spread keeps the other
    // fields, and also works while `products` is still undefined.
    entry.products = { ...entry.products, items: withPage(entry.products?.items, data, append) };
  });
  for (const { done } of [f.getUserFollowers, f.getUserFollowing]) {
    on.addCase(done, (state, { payload: { data, userId, append } }) => {
      const entry = entryOf(state, userId);
      const { items, pageUser } = entry.users ?? {};
      entry.users = { items: withPage(items, data.items, append), pageUser: pageAfter(pageUser, append) };
    });
  }
  on.addCase(f.getUserReceivedReviews.done, (state, { payload: { data, userId } }) => {
    const entry = entryOf(state, userId);
    // `true` appends each answer, also that of a first page; `saveReviews` below is what replaces
    // the list.
    entry.reviews = withPage(entry.reviews, data, true);
  });
  on.addCase(f.saveReviews, (state, { payload: { data, userId } }) => {
    entryOf(state, userId).reviews = data;
  });
}

/** The closets that the user has opened. */
export const closets: SliceCases<UserState> = {
  cases: (on) => {
    on.addCase(f.getUserInfo.done, (state, { payload: { data, userId } }) => {
      entryOf(state, userId).closet = data;
    });
    on.addCase(f.getUserPublicInfo.done, (state, { payload: { data, userId } }) => {
      entryOf(state, userId).publicInfo = data;
    });
    on.addCase(f.resetProductsOfUser, (state, { payload: { userId } }) => {
      state.selectedCloset[userId] = {};
    });
    on.addCase(f.saveFollowers, (state, { payload: { userId, followers } }) => {
      // Reads without `entryOf`, so no entry is created: before the public info has arrived there
      // is no count to change.
      const counts = state.selectedCloset[userId]?.publicInfo;
      if (counts) counts.total_followers = followers;
    });
    listCases(on);
  },
  flags: {
    loadingUsers: [f.getUserFollowers, f.getUserFollowing],
    loadingUserProducts: [f.getProductsOfUser, f.getUserFavouriteProducts],
    loading: [f.getUserId, f.getUserInfo, f.getUserPublicInfo],
  },
};
