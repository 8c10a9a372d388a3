import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getOffsetDate } from '~/base/dates';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getAllFollowedUsers, getFavouriteProductIds } from '~/state/profile/creators';
import * as f from '~/state/profile/families';
import type { AppState } from '~/state/store';

interface Sync {
  /** When the server's list changed, and when the copy here was loaded. */
  changed: (state: AppState) => string | null | undefined;
  synced: (state: AppState) => string | null;
  loading: (state: AppState) => boolean;
  load: typeof getAllFollowedUsers | typeof getFavouriteProductIds;
}
const followed: Sync = {
  changed: ({ auth }: AppState) => auth.statsPrivate?.users_following_last_updated,
  synced: ({ profile }: AppState) => profile.socialLastSync,
  loading: ({ profile }: AppState) => profile.loading,
  load: getAllFollowedUsers,
};
const favourites: Sync = {
  changed: ({ auth }) => auth.statsPrivate?.products_favourite_last_updated,
  synced: ({ profile }) => profile.favouriteProductsLastSync,
  loading: ({ profile }) => profile.favouriteProductsLoading,
  load: getFavouriteProductIds,
};

/** Loads a list again when the server tells of a change that is newer than the copy here. */
function useSync({ changed, synced, loading, load }: Sync) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const serverTime = useAppSelector(changed);
  useEffect(() => {
    const state = store.getState();
    if (!state.auth.statsPrivate || !isSignedIn(state)) return;
    const local = synced(state);
    const old = !local || getOffsetDate(serverTime)?.isAfter(local);
    // Many buttons ask at once: one request serves them all.
    const { requested, done, errored } = load;
    const asked =
      loading(state) || [requested, done, errored].some(({ type }) => type === state.profile.status);
    if (old && !asked) void dispatch(load());
  }, [serverTime, dispatch, store, synced, loading, load]);
}

/** The closets that the user follows. */
export function useFollowedUsersSync(): f.Identified[] {
  useSync(followed);
  return useAppSelector(({ profile }) => profile.allFollowedUsers);
}
/** The user's favourite products. */
export function useFavouriteIdsSync(): f.Identified[] {
  useSync(favourites);
  return useAppSelector(({ profile }) => profile.favouriteProductsIds);
}

const sets = new WeakMap<readonly f.Identified[], Set<number>>();
/** Every heart on a page asks at each change of the store. */
function holds(list: readonly f.Identified[], id: number): boolean {
  let ids = sets.get(list);
  if (!ids) sets.set(list, (ids = new Set(list.map((one) => one.id))));
  return ids.has(id);
}
/** Drawn anew only when it changes for this product. */
export const useIsFavourite = (productId: number): boolean =>
  useAppSelector(({ profile }) => holds(profile.favouriteProductsIds, productId));
