import { action, family } from '../core/family';
import { sliceOf } from '../core/sliceOf';

/** What the server says of itself and of the versions of the app; its spelling. */
export interface AppVersionInfo {
  'maintainance-app'?: boolean;
  'min-app-version'?: string;
  'recommended-app-version'?: string;
  /** Whether one may sign in through the social networks. */
  social_login?: boolean;
}

export interface AppInfoState {
  maintainance: boolean | null;
  minAppVersion: string | null;
  recommendedAppVersion: string | null;
  currentAppVersion: string | null;
  status: string | null;
  loading: boolean;
  /** When the user last put off the update. */
  lastUpdateCheck: string | null;
}
const initial: AppInfoState = {
  maintainance: null,
  minAppVersion: null,
  recommendedAppVersion: null,
  currentAppVersion: null,
  status: null,
  loading: false,
  lastUpdateCheck: null,
};

export const appVersions = family<{ payload: { data: AppVersionInfo } }>()(
  'APP::GET_APP_VERSIONS_REQUESTED',
  'APP::GET_APP_VERSIONS_SUCCESSFULL',
  'APP::GET_APP_VERSIONS_ERRORED',
);
const currentAppVersion = action<{ version: string }>()('APP::SET_CURRENT_APP_VERSION');
export const setCurrentAppVersion = (version: string) => currentAppVersion({ version });
const lastUpdateCheck = action<{ date: string }>()('APP::SET_LAST_UPDATE_CHECK');
export const setLastUpdateCheck = () => lastUpdateCheck({ date: new Date().toISOString() });

export const appSlice = sliceOf(initial, [
  {
    cases: (on) => {
      on.addCase(appVersions.done, (state, { payload: { data } }) => {
        state.maintainance = data['maintainance-app'] ?? null;
        state.minAppVersion = data['min-app-version'] ?? null;
        state.recommendedAppVersion = data['recommended-app-version'] ?? null;
      });
      on.addCase(currentAppVersion, (state, { version }) => {
        state.currentAppVersion = version;
      });
      on.addCase(lastUpdateCheck, (state, { date }) => {
        state.lastUpdateCheck = date;
      });
    },
    flags: { loading: [appVersions] },
    named: [currentAppVersion],
  },
]);
