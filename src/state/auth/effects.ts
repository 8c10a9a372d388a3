import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { initialAuth, type AuthState } from './state';

export type On = ActionReducerMapBuilder<AuthState>;

/** Removes the user and her token. */
export const forget = (state: AuthState) => {
  const { token, user, username, roles } = initialAuth;
  Object.assign(state, { token, user, username, roles });
};

/** The roles are in two fields of the state. Change them only here, so that both stay the same. */
export const setRoles = (state: AuthState, roles: string[]) => {
  state.roles = roles;
  state.userDetails.roles = roles;
};
