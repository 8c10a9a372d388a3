/*
 * Keeps the roles of an account in step with pausing, closing and opening its closet, and stores
 * its promotion. Each row of a table pairs a request with the change made when it starts and the
 * reverse made when it fails. On success the roles from the server replace that guess. The roles
 * are written through `setRoles`, so that both copies stay equal.
 */
import type { SliceCases } from '../core/sliceOf';
import * as f from './accountFamilies';
import { setRoles } from './effects';
import type { AuthState } from './state';

const add = (role: string) => (state: AuthState) => setRoles(state, [...state.roles, role]);
const remove = (role: string) => (state: AuthState) =>
  setRoles(
    state,
    state.roles.filter((one) => one !== role),
  );
const switches = [
  { ...f.setHolidays, change: add('ROLE_VACATION'), undo: remove('ROLE_VACATION') },
  { ...f.disableHolidays, change: remove('ROLE_VACATION'), undo: add('ROLE_VACATION') },
  { ...f.setDisabledUser, change: add('ROLE_DISABLED'), undo: remove('ROLE_DISABLED') },
  { ...f.disableDisabledUser, change: remove('ROLE_DISABLED'), undo: add('ROLE_DISABLED') },
];

/** Pausing or closing the closet changes the store at once, and is undone if the request fails. */
export const closet: SliceCases<AuthState> = {
  cases: (on) => {
    for (const { requested, done, errored, change, undo } of switches) {
      on.addCase(requested, change);
      on.addCase(errored, undo);
      on.addCase(done, (state, { payload }) => {
        setRoles(state, payload.roles ?? state.roles);
        // Opening a closed account again also completes its sign-in: until then it has a token,
        // but `isLoggedIn` is false and `signInPending` true.
        state.isLoggedIn = true;
        state.signInPending = false;
      });
    }
    // This refusal is an action of its own, not `setDisabledUser.errored`, so the role added at
    // the start must be taken away here too.
    on.addCase(f.setDisabledUserBuying, remove('ROLE_DISABLED'));
    on.addCase(f.setUserPromotion.done, (state, { payload }) => {
      state.statsPrivate = { ...state.statsPrivate, promotion: payload.data };
    });
    on.addCase(f.removeUserPromotion.done, (state) => {
      state.statsPrivate = { ...state.statsPrivate, promotion: null };
    });
  },
  flags: { loading: [...switches, f.setDisabledUserBuying, f.setUserPromotion, f.removeUserPromotion] },
};
