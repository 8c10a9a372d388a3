import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { getOffsetDate } from '~/base/dates';
import { isSignedIn } from '~/state/auth/selectors';
import { useAppDispatch, useAppSelector } from '~/state/hooks';
import { getAllFollowedUsers, getFavouriteProductIds } from '~/state/profile/creators';
import * as f from '~/state/profile/families';
import type { AppState } from '~/state/store';

interface Sync {
  /** When the list was last changed on the server. */
  changed: (state: AppState) => string | null | undefined;
  /** When the list in the store was loaded. */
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

/** Loads a list again if the server reports a change that is newer than the list in the store. */
function useSync({ changed, synced, loading, load }: Sync) {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const serverTime = useAppSelector(changed);
  useEffect(() => {
    const state = store.getState();
    if (!state.auth.statsPrivate || !isSignedIn(state)) return;
    const local = synced(state);
    const old = !local || getOffsetDate(serverTime)?.isAfter(local);
    // Every button on a page uses this hook, but one request is enough for all.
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
export const useFavouriteIdsSync = (): void => useSync(favourites);

const sets = new WeakMap<readonly f.Identified[], Set<number>>();
/** Keeps the ids as a `Set`, because every heart on a page looks for its product at each change of the store. */
function holds(list: readonly f.Identified[], id: number): boolean {
  let ids = sets.get(list);
  if (!ids) sets.set(list, (ids = new Set(list.map((one) => one.id))));
  return ids.has(id);
}
/** Re-renders the component only when the value changes for this product. */
export const useIsFavourite = (productId: number): boolean =>
  useAppSelector(({ profile }) => holds(profile.favouriteProductsIds, productId));
