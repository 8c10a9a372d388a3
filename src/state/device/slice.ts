import { createReducer } from '@reduxjs/toolkit';
import type { DeviceRecord } from '~/base/records/account';
import { action } from '../core/family';

export const SAVE_USER_DEVICE_LIST = 'DEVICES::SAVE_USER_DEVICE_LIST';
export const SAVE_USER_DEVICE = 'DEVICES::SAVE_USER_DEVICE';

const deviceListSaved = action<{ deviceList: DeviceRecord[] }>()(SAVE_USER_DEVICE_LIST);
const deviceSaved = action<{ device: DeviceRecord }>()(SAVE_USER_DEVICE);

export const saveDeviceList = (deviceList: DeviceRecord[]) => deviceListSaved({ deviceList });
export const saveDevice = (device: DeviceRecord) => deviceSaved({ device });

interface DeviceState {
  status: string | null;
  /** All phones of the user, this one last. */
  userDevices: DeviceRecord[];
  /** This installation, as the server knows it; empty until it does. */
  currentDevice: Partial<DeviceRecord>;
}
const initial: DeviceState = { status: null, userDevices: [], currentDevice: {} };

export const deviceSlice = createReducer(initial, (on) => {
  on.addCase(deviceListSaved, (state, { type, deviceList }) => {
    state.status = type;
    state.userDevices = deviceList;
  });
  on.addCase(deviceSaved, (state, { type, device }) => {
    const others = state.userDevices.filter(({ adjust_id }) => adjust_id !== device.adjust_id);
    return { status: type, userDevices: [...others, device], currentDevice: device };
  });
});
