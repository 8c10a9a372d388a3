/*
 * Lists a member's notices in pages and marks one of them as seen. `ALL` keeps both roles, and the
 * filter runs before the paging so that pages hold only the role asked for.
 */
import { member } from '../core/call';
import { oneOf } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { noticeRecord, seeNotice } from '../data/notices';

export const notices = [
  member(
    'GET /communication/users/{user}/notifications',
    { query: { ...paging, as: oneOf('ALL', 'BUYER', 'SELLER') } },
    ({ me, query }) =>
      pageOf(
        me.notices.filter(({ as }) => query.as === 'ALL' || query.as === as),
        query,
      ).map(noticeRecord),
  ),
  member('POST /communication/notifications/{id}/seens', {}, ({ me, path }) => {
    seeNotice(me, path.id);
    return {};
  }),
];
