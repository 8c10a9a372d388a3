import type { Action, ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { initialAuth, type AuthState } from './state';

export type On = ActionReducerMapBuilder<AuthState>;
type Effect<A> = (state: AuthState, action: A) => void;
interface Types {
  requested: { type: string };
  done: { type: string };
  errored: { type: string };
}

export const note: Effect<Action> = (state, { type }) => {
  state.status = type;
};
export const begin: Effect<Action> = (state, action) => {
  note(state, action);
  state.loading = true;
};
export const end: Effect<Action> = (state, action) => {
  note(state, action);
  state.loading = false;
};

const and =
  (first: Effect<Action>) =>
  <A extends Action>(then: Effect<A>): Effect<A> =>
  (state, action) => {
    first(state, action);
    then(state, action);
  };
export const noted = and(note);
export const begun = and(begin);
export const ended = and(end);

/** The request has ended; what its action carries under this name is taken over. */
export const take = <Name extends keyof AuthState>(name: Name) =>
  ended<Action & Pick<AuthState, Name>>((state, action) => {
    Object.assign(state, { [name]: action[name] });
  });

/** Requests whose start and failure leave no trace but that they run or ran. */
export const run = (on: On, families: Pick<Types, 'requested' | 'errored'>[]) =>
  families.forEach(({ requested, errored }) => on.addCase(requested.type, begin).addCase(errored.type, end));
/** The same for requests that change nothing here when they succeed either. */
export const follow = (on: On, families: Types[]) => {
  run(on, families);
  families.forEach(({ done }) => on.addCase(done.type, end));
};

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
