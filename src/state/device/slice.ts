/*
 * Holds the user's device records, and separately the one of this phone. Registration saves the
 * list when it had to fetch it, and then the single record, which updates both fields at once.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { DeviceRecord } from '~/base/records/account';
import { action } from '../core/family';

/**
 * The records lie directly on the action, not under `payload`, and the reducer reads them from
 * there.
 */
const deviceListSaved = action<{ deviceList: DeviceRecord[] }>()('DEVICES::SAVE_USER_DEVICE_LIST');
const deviceSaved = action<{ device: DeviceRecord }>()('DEVICES::SAVE_USER_DEVICE');

export const saveDeviceList = (deviceList: DeviceRecord[]) => deviceListSaved({ deviceList });
export const saveDevice = (device: DeviceRecord) => deviceSaved({ device });

interface DeviceState {
  /** All phones of the user, this one last. */
  userDevices: DeviceRecord[];
  /** The server's record of this phone. Empty until the phone is registered. */
  currentDevice: Partial<DeviceRecord>;
}
const initial: DeviceState = { userDevices: [], currentDevice: {} };

export const deviceSlice = createReducer(initial, (on) => {
  on.addCase(deviceListSaved, (state, { deviceList }) => {
    state.userDevices = deviceList;
  });
  on.addCase(deviceSaved, (state, { device }) => {
    // Saving A into the list A, B gives B, A: the old record goes and the new one is last.
    const others = state.userDevices.filter(({ adjust_id }) => adjust_id !== device.adjust_id);
    return { userDevices: [...others, device], currentDevice: device };
  });
});
