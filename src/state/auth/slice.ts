import { sliceOf } from '../core/sliceOf';
import { account } from './accountCases';
import { closet } from './closetCases';
import { payout } from './payoutCases';
import { prompt } from './promptCases';
import { signIn } from './signInCases';
import { initialAuth, type AuthState } from './state';

/** Who is signed in, what she may do, and what the flows around her account remember. */
export const authSlice = sliceOf(initialAuth, [signIn, account, closet, payout, prompt]);

const { user, username, roles, isLoggedIn, registerSuccess, signInPending } = initialAuth;
const { lastRoute, lastRouteParams } = initialAuth;
/** Nor does she come back to a page of days ago when she signs in. */
const nobody = {
  user,
  username,
  roles,
  isLoggedIn,
  registerSuccess,
  signInPending,
  lastRoute,
  lastRouteParams,
};

/** What is kept of the slice, once it is read back; null when the kept sign-in is not this user's. */
export function wakeAuth(
  kept: Partial<AuthState>,
  signedIn: { token: string; user: number } | null,
): AuthState | null {
  // A request that ran when the app was closed is over, and so is a failure of which the user was told.
  const auth = { ...initialAuth, ...kept, token: null, loading: false, withError: false };
  if (auth.user === null || auth.signInPending) return { ...auth, ...nobody };
  return signedIn?.user === auth.user && signedIn.token ? { ...auth, token: signedIn.token } : null;
}
