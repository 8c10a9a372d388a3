/*
 * Builds the requests about saved-search alerts and returns the client's promises as they are, so
 * judging the status and the body is left to callers such as `ask`.
 */
import { address, query } from '~/base/address';
import type { AlertFrequency, NewAlert, SavedSearchAlert } from '~/base/records/alert';
import { member } from '../core/member';

export const alertsService = {
  postAlert: (alert: NewAlert) => member.post<object | null>('/alerts', alert),
  getAlerts: (userId: number | null) => member.get<SavedSearchAlert[]>(address`/users/${userId}/alerts`),
  // Sends a POST without a body: the frequency travels in the query string.
  putAlert: (alertId: number, frequency: AlertFrequency) =>
    member.post<unknown>(address`/alerts/${alertId}/frequencies` + query({ frequency })),
  deleteAlert: (alertId: number) => member.delete<unknown>(address`/alerts/${alertId}`),
};
