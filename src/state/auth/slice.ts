import { createReducer } from '@reduxjs/toolkit';
import { track } from '../core/track';
import * as account from './accountCases';
import * as closet from './closetCases';
import * as payout from './payoutCases';
import * as prompt from './promptCases';
import * as signIn from './signInCases';
import { initialAuth, type AuthState } from './state';

const loading = [
  ...signIn.loading,
  ...account.loading,
  ...closet.loading,
  ...payout.loading,
  ...prompt.loading,
];
const named = [...signIn.named, ...account.named, ...closet.named, ...payout.named, ...prompt.named];

/** Who is signed in, what she may do, and what the flows around her account remember. */
export const authSlice = createReducer(initialAuth, (on) => {
  signIn.cases(on);
  account.cases(on);
  closet.cases(on);
  payout.cases(on);
  prompt.cases(on);
  track(on, { loading }, named);
});

const { user, username, roles, isLoggedIn, registerSuccess, signInPending } = initialAuth;
const nobody = { user, username, roles, isLoggedIn, registerSuccess, signInPending };

/** What is kept of the slice, once it is read back; null when the kept sign-in is not this user's. */
export function wakeAuth(
  kept: Partial<AuthState>,
  signedIn: { token: string; user: number } | null,
): AuthState | null {
  // A request that ran when the app was closed is over.
  const auth = { ...initialAuth, ...kept, token: null, loading: false, status: null };
  if (auth.user === null || auth.signInPending) return { ...auth, ...nobody };
  return signedIn?.user === auth.user && signedIn.token ? { ...auth, token: signedIn.token } : null;
}
