import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { initialAuth, type AuthState } from './state';

export type On = ActionReducerMapBuilder<AuthState>;

/** Removes the user and her token. */
export const forget = (state: AuthState) => {
  const { token, user, username, roles } = initialAuth;
  Object.assign(state, { token, user, username, roles });
};

/**
 * Sets the roles in both fields that have them. The two can differ for a moment, because a sign-in sets only `roles`,
 * and `userDetails` is loaded after it.
 */
export const setRoles = (state: AuthState, roles: string[]) => {
  state.roles = roles;
  state.userDetails.roles = roles;
};
