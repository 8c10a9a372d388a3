/*
 * Keeps the server's record of this installation in step with the phone. A record in the store
 * that belongs to this phone is updated; otherwise one is created, and if the server answers 409
 * the existing one is looked up in the user's list and updated. The resulting record goes through
 * `saveDevice`, so the next run can start from the store.
 */
import type { DeviceRecord } from '~/base/records/account';
import { appVersion, deviceFacts, os } from '~/platform/device';
import { devToolClient } from '~/platform/devTool';
import { list, record, type Raw } from '../core/body';
import type { Answer, Failure } from '../core/client';
import { createDeviceToken, getDeviceToken } from '../core/deviceToken';
import { getAdjustId } from '../core/marketing/attribution';
import { isOfSomebodyElse } from '../core/session';
import type { AppThunk } from '../store';
import { deviceService, type DeviceInfo } from './service';
import { saveDevice, saveDeviceList } from './slice';

/**
 * The token is read again after `createDeviceToken`, because its result isn't used here. What
 * comes back can still be null.
 */
async function neededToken(): Promise<string | null> {
  const stored = await getDeviceToken();
  if (!stored) await createDeviceToken();
  return stored ?? getDeviceToken();
}

/**
 * Spreading `false` adds no key, so only differing fields remain: a record with 17.0 and 5.1 on a
 * phone with 17.1 and 5.1 gives `{ osVersion: '17.1' }`.
 */
const changesOf = (device: DeviceRecord, { osVersion, appVersion }: DeviceInfo) => ({
  ...(device.os_version !== osVersion && { osVersion }),
  ...(device.app_version !== appVersion && { appVersion }),
});

/** Registers this phone with the server as one of the signed-in user's devices, or updates its record there. */
const register = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const adjustId = await getAdjustId();
  // Read after the wait for `adjustId`, so a sign-out during that wait ends the registration here.
  const { isLoggedIn, user } = getState().auth;
  if (!isLoggedIn) return;
  /** Reads a response. Throws if another user has signed in meanwhile. */
  const hers = <Body, Value>({ data }: Answer<Body>, read: (body: Raw<Body>) => Value): Value => {
    // Checked before the body is read, so a late response can't reach the store of the next user.
    if (isOfSomebodyElse(user)) throw new Error('another user is signed in');
    return read(data);
  };
  const osVersion = deviceFacts().systemVersion ?? '';
  const info: DeviceInfo = { user, adjustId, os, osVersion, appVersion: appVersion() };
  // A record without `adjust_id` counts as null, and so equals an `adjustId` that is null.
  const isThis = ({ adjust_id = null }: Partial<DeviceRecord>) => adjust_id === adjustId;

  async function update(known: DeviceRecord) {
    let device = known;
    // The token is sent if either side lacks it: the server's record or the phone.
    if (!device.device_token || !(await getDeviceToken())) {
      const deviceToken = await neededToken();
      device = hers(await deviceService.patchDeviceToken(device.id, { deviceToken }), record);
    }
    // Compared with the record that the token request may just have returned, not with `known`.
    const changes = changesOf(device, info);
    const same = Object.keys(changes).length === 0;
    // Saved even without changes, because `device` may come from the list and must become
    // `currentDevice`.
    dispatch(saveDevice(same ? device : hers(await deviceService.patchDevice(device.id, changes), record)));
  }
  async function findAndUpdate() {
    let { userDevices } = getState().device;
    // Only an empty list is fetched. It is saved before `update`, whose `saveDevice` then replaces
    // this phone's record in it.
    if (!userDevices.length) {
      userDevices = hers(await deviceService.getUserDevices(user), list);
      dispatch(saveDeviceList(userDevices));
    }
    const known = userDevices.find(isThis);
    if (known) await update(known);
  }

  const { currentDevice } = getState().device;
  // The check of `id` is needed because the initial empty record would match a null `adjustId`.
  if (currentDevice.id && isThis(currentDevice)) return update(currentDevice as DeviceRecord);
  const deviceToken = await neededToken();
  try {
    dispatch(saveDevice(hers(await deviceService.createDevice({ ...info, deviceToken }), record)));
  } catch (failure) {
    // 409 is the HTTP status for a conflict. The error thrown by `hers` has no such status and
    // goes on to the caller.
    if ((failure as Failure).status !== 409) throw failure;
    await findAndUpdate();
  }
};

/** Never rejects: after a failure the app tries again at the next sign-in or start. */
export const registerDeviceAfterLogin = (): AppThunk<Promise<void>> => async (dispatch) => {
  try {
    await dispatch(register());
  } catch (error) {
    // Of a failed request only the status is logged, because the failure contains the user's token.
    devToolClient.debug('device not registered:', error instanceof Error ? error : (error as Failure).status);
  }
};
