import { sliceOf } from '../core/sliceOf';
import { account } from './accountCases';
import { closet } from './closetCases';
import { payout } from './payoutCases';
import { prompt } from './promptCases';
import { signIn } from './signInCases';
import { initialAuth, type AuthState } from './state';

/** The signed-in user: her token, roles and account, and what the app remembers about her. */
export const authSlice = sliceOf(initialAuth, [signIn, account, closet, payout, prompt]);

const { user, username, roles, isLoggedIn, registerSuccess, signInPending } = initialAuth;
const { lastRoute, lastRouteParams } = initialAuth;
/** The fields that are reset if nobody is signed in. The page to return to after a sign-in may be days old. */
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

/** Makes the slice from its saved fields and the saved token. Null if the token is missing or another user's. */
export function wakeAuth(
  kept: Partial<AuthState>,
  signedIn: { token: string; user: number } | null,
): AuthState | null {
  // After a restart no request is running, and the user has already seen the last error.
  const auth = { ...initialAuth, ...kept, token: null, loading: false, withError: false };
  if (auth.signInAgain === 'renewed') auth.signInAgain = null;
  if (auth.user === null || auth.signInPending) return { ...auth, ...nobody };
  return signedIn?.user === auth.user && signedIn.token ? { ...auth, token: signedIn.token } : null;
}

/** The slice after a member has signed in again in another browser tab. */
export const renew = (auth: AuthState, token: string): AuthState => ({
  ...auth,
  token,
  signInPending: false,
  signInAgain: auth.signInAgain && 'renewed',
});
