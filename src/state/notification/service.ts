import { address, query } from '~/base/address';
import type { NotificationRecord } from '~/base/records/notifications';
import { member } from '../core/member';
import { getUser } from '../core/session';

export type NotificationAudience = 'ALL' | 'BUYER' | 'SELLER';

export const notificationService = {
  /** The user's notifications as a buyer, as a seller or as both. Some items of the list are null. */
  getNotifications: (as: NotificationAudience, offset: number, pageSize: number) =>
    member.get<(NotificationRecord | null)[]>(
      address`/communication/users/${getUser()}/notifications` + query({ as, offset, pageSize }),
    ),
  markAsSeen: (notificationId: number) =>
    member.post<unknown>(address`/communication/notifications/${notificationId}/seens`, {}),
};
