import { address, query } from '~/base/address';
import type { AlertFrequency, NewAlert, SavedSearchAlert } from '~/base/records/alert';
import { ApiClient } from '../core/client';
import { getHeaders } from '../core/session';

export const alertsService = {
  postAlert: (alert: NewAlert) => ApiClient.post<object | null>('/alerts', alert, getHeaders()),
  getAlerts: (userId: number | null) =>
    ApiClient.get<SavedSearchAlert[]>(address`/users/${userId}/alerts`, getHeaders()),
  putAlert: (alertId: number, frequency: AlertFrequency) =>
    ApiClient.post<unknown>(
      address`/alerts/${alertId}/frequencies` + query({ frequency }),
      undefined,
      getHeaders(),
    ),
  deleteAlert: (alertId: number) => ApiClient.delete<unknown>(address`/alerts/${alertId}`, getHeaders()),
};
