/*
 * Asks the server's heartbeat which versions it supports and opens or closes dialogs accordingly.
 * `getAppVersions` brings the answer into the store, and `checkAppVersion` reads it back from
 * there, so the state has to be read after that dispatch has finished.
 */
import { MINUTE, stillRuns } from '~/base/dates';
import { versionCompare } from '~/base/versions';
import { appVersion } from '~/platform/device';
import { optional } from '../core/body';
import { creator } from '../core/request';
import { addTypeModal, removeTypeModal } from '../modal/slice';
import type { AppThunk } from '../store';
import { heartbeatService } from './service';
import { appVersions } from './slice';

const getAppVersions = creator(appVersions, () => ({
  call: heartbeatService.getAppVersions,
  expect: 200,
  // An empty body counts as an empty answer, which sets all three values in the state to null.
  done: (body) => ({ payload: { data: optional(body) ?? {} } }),
}));

/**
 * Without a wanted version nothing is too old, so null never opens a dialog.
 */
const isOlder = (installed: string, wanted: string | null) =>
  Boolean(wanted) && versionCompare(installed, wanted) === -1;

/** Opens the dialog for maintenance or for an update of the app if the server asks for it. */
export const checkAppVersion = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // After a failed heartbeat the state holds old values, so the dialogs stay as they are.
  if (!appVersions.done.match(await dispatch(getAppVersions()))) return;
  const installed = appVersion();
  const { maintainance, minAppVersion, recommendedAppVersion, lastUpdateCheck } = getState().app;
  dispatch((maintainance ? addTypeModal : removeTypeModal)({ payload: 'maintainance' }));
  if (isOlder(installed, minAppVersion)) {
    dispatch(addTypeModal({ payload: 'mustUpdate' }));
  } else if (isOlder(installed, recommendedAppVersion)) {
    // Only the advised update can be put off, for two days; the required one is shown at every
    // check.
    const putOff = stillRuns(lastUpdateCheck, 48 * 60 * MINUTE);
    if (!putOff) dispatch(addTypeModal({ payload: 'update' }));
  }
};
