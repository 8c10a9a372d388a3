import { address } from '~/base/address';
import type { DeviceRecord } from '~/base/records/account';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

/** What the app tells of the phone it runs on. */
export interface DeviceInfo {
  user: number | null;
  /** The attribution service's name for this installation; null while it is off. */
  adjustId: string | null;
  os: string;
  osVersion: string;
  appVersion: string;
}

export const deviceService = {
  getDevice: (id: number) => ApiClient.get<DeviceRecord>(address`/devices/${id}`),
  getUserDevices: (userId: number | null) =>
    ApiClient.get<DeviceRecord[]>(address`/users/${userId}/devices`, getHeaders()),
  createDevice: (info: DeviceInfo & { deviceToken: string | null }) =>
    ApiClient.post<DeviceRecord>('/devices', info, getHeaders()),
  patchDevice: (id: number, changes: Partial<Pick<DeviceInfo, 'osVersion' | 'appVersion'>>) =>
    ApiClient.patch<DeviceRecord>(address`/devices/${id}`, changes, getHeaders()),
  patchDeviceToken: (id: number, body: { deviceToken: string | null }) =>
    ApiClient.patch<DeviceRecord>(address`/devices/${id}/token`, body, getHeaders()),
};
