import type { NewAlert, SavedSearchAlert } from '~/base/records/alert';
import { ask, type Asked } from '../core/ask';
import { list, optional, type Raw } from '../core/body';
import { alertsService } from './service';

const titled = (body: Raw<SavedSearchAlert[]>) => list(body, 'id', 'alias');

export const getAlerts = (user: number) => ask(() => alertsService.getAlerts(user), titled);

/**
 * `others` are the alerts that the user already has. If the response is lost, the new alert is found by its title,
 * because the server returns names in place of the ids that were sent.
 */
export const addAlert = (
  alert: NewAlert,
  others: readonly SavedSearchAlert[],
): Promise<Asked<object | null>> =>
  ask(() => alertsService.postAlert(alert), optional, [200, 201, 204], {
    of: `alert ${JSON.stringify(alert)}`,
    find: async () => {
      const now = titled((await alertsService.getAlerts(alert.user)).data);
      return now.find(({ id, alias }) => alias === alert.alias && !others.some((other) => other.id === id));
    },
  });

export async function saveAlert(alert: NewAlert): Promise<Asked<object | null>> {
  const { body: others, meta } = await getAlerts(alert.user);
  return others ? addAlert(alert, others) : { meta: meta! };
}

/** `user` is the id of the user who has the alert. */
export const deleteAlert = (user: number, id: number): Promise<Asked<unknown>> =>
  ask(() => alertsService.deleteAlert(id), undefined, undefined, {
    of: `no alert ${id}`,
    find: async () => {
      const left = titled((await alertsService.getAlerts(user)).data);
      return left.every((one) => one.id !== id);
    },
  });
