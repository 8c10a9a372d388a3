import { createReducer } from '@reduxjs/toolkit';
import { action, family } from '../core/family';

/** The state of the server, and the versions of the app that it supports. The spelling is the server's. */
export interface AppVersionInfo {
  'maintainance-app'?: boolean;
  'min-app-version'?: string;
  'recommended-app-version'?: string;
  /** Whether users can sign in with a social network. */
  social_login?: boolean;
}

interface AppInfoState {
  maintainance: boolean | null;
  minAppVersion: string | null;
  recommendedAppVersion: string | null;
  /** When the user last closed the dialog that recommends an update. */
  lastUpdateCheck: string | null;
}
const initial: AppInfoState = {
  maintainance: null,
  minAppVersion: null,
  recommendedAppVersion: null,
  lastUpdateCheck: null,
};

export const appVersions = family<{ payload: { data: AppVersionInfo } }>()(
  'APP::GET_APP_VERSIONS_REQUESTED',
  'APP::GET_APP_VERSIONS_SUCCESSFULL',
  'APP::GET_APP_VERSIONS_ERRORED',
);
const lastUpdateCheck = action<{ date: string }>()('APP::SET_LAST_UPDATE_CHECK');
export const setLastUpdateCheck = () => lastUpdateCheck({ date: new Date().toISOString() });

export const appSlice = createReducer(initial, (on) => {
  on.addCase(appVersions.done, (state, { payload: { data } }) => {
    state.maintainance = data['maintainance-app'] ?? null;
    state.minAppVersion = data['min-app-version'] ?? null;
    state.recommendedAppVersion = data['recommended-app-version'] ?? null;
  });
  on.addCase(lastUpdateCheck, (state, { date }) => {
    state.lastUpdateCheck = date;
  });
});
