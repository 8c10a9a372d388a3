/*
 * Hands data of the signed-in user from the store to components deep in the tree, and holds a
 * separate context with the flag of a running sign-in. Components without a provider above them
 * get the default values.
 */
import { createContext, useMemo, type ReactNode } from 'react';
import type { PrivateStatsRecord, UserRecord } from '~/base/records/account';
import { useAppSelector } from '~/state/hooks';
import type { Identified } from '~/state/profile/families';
import { useFavouriteIdsSync } from './useIdsSync';

interface User {
  favourites: Identified[];
  statsPrivate: Partial<PrivateStatsRecord>;
  userDetails: Partial<UserRecord>;
}
const nobody: User = { favourites: [], statsPrivate: {}, userDetails: {} };

/** The signed-in user's data, for components deep inside a page. */
export const UserContext = createContext(nobody);

export function UserProvider({ children }: { children: ReactNode }) {
  const favourites = useFavouriteIdsSync();
  // Falls back to the one object in `nobody`, because a new `{}` at each render would defeat the
  // memo below and re-render all consumers.
  const statsPrivate = useAppSelector(({ auth }) => auth.statsPrivate) ?? nobody.statsPrivate;
  const userDetails = useAppSelector(({ auth }) => auth.userDetails);
  const value = useMemo(
    () => ({ favourites, statsPrivate, userDetails }),
    [favourites, statsPrivate, userDetails],
  );
  return <UserContext value={value}>{children}</UserContext>;
}

/** Whether a sign-in is running. The sign-in pages set it. */
export const LoggingInContext = createContext({
  isLoggingIn: false,
  // Without a provider a call has no effect.
  toggleIsLoggingIn: (_running: boolean) => {},
});
