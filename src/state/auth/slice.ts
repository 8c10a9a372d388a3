import { createReducer } from '@reduxjs/toolkit';
import { accountCases } from './accountCases';
import { closetCases } from './closetCases';
import { payoutCases } from './payoutCases';
import { promptCases } from './promptCases';
import { initialAuth, type AuthState } from './state';
import { signInCases } from './signInCases';

/** Who is signed in, what she may do, and what the flows around her account remember. */
export const authSlice = createReducer(initialAuth, (on) => {
  signInCases(on);
  accountCases(on);
  closetCases(on);
  payoutCases(on);
  promptCases(on);
});

const { user, username, roles, isLoggedIn, registerSuccess, signInPending } = initialAuth;
const nobody = { user, username, roles, isLoggedIn, registerSuccess, signInPending };

/** What is kept of the slice, once it is read back; null when the kept sign-in is not this user's. */
export function wakeAuth(
  kept: Partial<AuthState>,
  signIn: { token: string; user: number } | null,
): AuthState | null {
  // A request that ran when the app was closed is over.
  const auth = { ...initialAuth, ...kept, token: null, loading: false, status: null };
  if (auth.user === null || auth.signInPending) return { ...auth, ...nobody };
  return signIn?.user === auth.user && signIn.token ? { ...auth, token: signIn.token } : null;
}
