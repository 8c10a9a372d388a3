import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { initialAuth, type AuthState } from './state';

export type On = ActionReducerMapBuilder<AuthState>;

/** Nobody is signed in. */
export const forget = (state: AuthState) => {
  const { token, user, username, roles } = initialAuth;
  Object.assign(state, { token, user, username, roles });
};

/** The roles stand in two places, which always agree. */
export const setRoles = (state: AuthState, roles: string[]) => {
  state.roles = roles;
  state.userDetails.roles = roles;
};
