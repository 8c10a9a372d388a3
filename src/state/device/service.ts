import { address } from '~/base/address';
import type { DeviceRecord } from '~/base/records/account';
import { member } from '../core/member';

/** The phone on which the app is running. */
export interface DeviceInfo {
  user: number | null;
  /** The id of this installation in the attribution service. Null while that service is off. */
  adjustId: string | null;
  os: string;
  osVersion: string;
  appVersion: string;
}

export const deviceService = {
  getUserDevices: (userId: number | null) => member.get<DeviceRecord[]>(address`/users/${userId}/devices`),
  createDevice: (info: DeviceInfo & { deviceToken: string | null }) =>
    member.post<DeviceRecord>('/devices', info),
  patchDevice: (id: number, changes: Partial<Pick<DeviceInfo, 'osVersion' | 'appVersion'>>) =>
    member.patch<DeviceRecord>(address`/devices/${id}`, changes),
  patchDeviceToken: (id: number, body: { deviceToken: string | null }) =>
    member.patch<DeviceRecord>(address`/devices/${id}/token`, body),
};
