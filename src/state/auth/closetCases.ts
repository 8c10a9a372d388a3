import * as f from './accountFamilies';
import { begin, ended, noted, run, setRoles, type On } from './effects';
import type { AuthState } from './state';

/** Vacation and closing show at once and are undone when the server refuses. */
export function closetCases(on: On) {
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
  for (const { requested, done, errored, change, undo } of switches) {
    on.addCase(requested, (state, action) => {
      begin(state, action);
      change(state);
    });
    on.addCase(errored, ended(undo));
    on.addCase(
      done,
      ended((state, { payload }) => {
        setRoles(state, payload.roles ?? state.roles);
        state.isLoggedIn = true;
        state.signInPending = false;
      }),
    );
  }
  on.addCase(f.setDisabledUserBuying, ended(remove('ROLE_DISABLED')));

  run(on, [f.setUserPromotion, f.removeUserPromotion]);
  on.addCase(
    f.setUserPromotion.done,
    ended((state, { payload }) => {
      state.statsPrivate = { ...state.statsPrivate, promotion: payload.data };
    }),
  );
  on.addCase(
    f.removeUserPromotion.done,
    ended((state) => {
      state.statsPrivate = { ...state.statsPrivate, promotion: null };
    }),
  );
  on.addCase(
    f.holidayCheckPerformed,
    noted((state) => {
      state.lastHolidayCheck = Date.now();
    }),
  );
}
