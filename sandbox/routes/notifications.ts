/*
 * Lists a member's notifications, for one role or for `ALL`, and marks one as seen. The choice by
 * role comes before the paging, so offsets count within the chosen role and not within the whole
 * list.
 */
import { member } from '../core/call';
import { oneOf } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { notificationRecord, seeNotification } from '../data/notifications';

export const notifications = [
  member(
    'GET /communication/users/{user}/notifications',
    { query: { ...paging, as: oneOf('ALL', 'BUYER', 'SELLER') } },
    ({ me, query }) =>
      pageOf(
        me.notifications.filter(({ as }) => query.as === 'ALL' || query.as === as),
        query,
      ).map(notificationRecord),
  ),
  member('POST /communication/notifications/{id}/seens', {}, ({ me, path }) => {
    seeNotification(me, path.id);
    return {};
  }),
];
