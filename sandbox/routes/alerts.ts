/*
 * Lists, creates, changes and deletes the alerts stored on the signed-in user. Changing and
 * deleting go through ownAlert, which searches that user's list alone, so the id of somebody
 * else's alert is treated like an unknown one.
 */
import { member } from '../core/call';
import { filled, oneOf, record } from '../core/fields';
import { addAlert, alertFilters, alertRecord } from '../data/alerts';
import { found } from '../data/find';
import type { User } from '../data/model';

/**
 * Creating an alert and changing its frequency share this check, so both accept the same two
 * values.
 */
const frequency = oneOf(24, 168);
const ownAlert = ({ alerts }: User, wanted: number) => found(alerts.find(({ id }) => id === wanted));

export const alerts = [
  member('GET /users/{user}/alerts', {}, ({ me, market }) =>
    me.alerts.map((alert) => alertRecord(market, alert)),
  ),
  member(
    'POST /alerts',
    { body: { alias: filled, frequency, filters: record(alertFilters) } },
    ({ me, market, body }) => alertRecord(market, addAlert(market, me, body)),
  ),
  member('POST /alerts/{id}/frequencies', { query: { frequency } }, ({ me, market, path, query }) =>
    alertRecord(market, Object.assign(ownAlert(me, path.id), query)),
  ),
  member('DELETE /alerts/{id}', {}, ({ me, path }) => {
    // Looking the alert up first sends an unknown id through found; the filter alone would quietly
    // remove nothing.
    const gone = ownAlert(me, path.id);
    me.alerts = me.alerts.filter((alert) => alert !== gone);
  }),
];
