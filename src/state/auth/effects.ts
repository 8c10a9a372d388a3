import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { isSignedIn } from './selectors';
import { initialAuth, type AuthState } from './state';

export type On = ActionReducerMapBuilder<AuthState>;

/**
 * Removes the user and her token when somebody tries to sign in. A member who signs in again stays until it has worked,
 * because her pages are still open.
 */
export const forget = (state: AuthState) => {
  if (isSignedIn({ auth: state })) return;
  const { token, user, username, roles, signInPending } = initialAuth;
  Object.assign(state, { token, user, username, roles, signInPending });
};

/** Stores who has signed in, with her new token. */
export const enter = (state: AuthState, person: Partial<AuthState>) => {
  Object.assign(state, person);
  if (state.signInAgain) state.signInAgain = 'renewed';
};

/**
 * Sets the roles in both fields that have them. The two can differ for a moment, because a sign-in sets only `roles`,
 * and `userDetails` is loaded after it.
 */
export const setRoles = (state: AuthState, roles: string[]) => {
  state.roles = roles;
  state.userDetails.roles = roles;
};
