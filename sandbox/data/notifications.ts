import type { NotificationRecord } from '~/base/records/notifications';
import { stamp } from '../core/clock';
import type { Market, Notification, User } from './model';
import { productMedia, userMedia } from './photos';
import { send } from './pins';

export const pesos = (value: number) => `$${value.toLocaleString('es-AR')}`;

type Told = Pick<Notification, 'as' | 'title' | 'body' | 'link'> &
  Partial<Pick<Notification, 'by' | 'about' | 'image'>>;

/**
 * Notifies a user in the app and by a push message. Nobody is notified of what the seeds make up, because it
 * happened before the market opened.
 */
export function tell(market: Market, user: User, told: Told, at = new Date()) {
  if (!market.opened || at < market.opened) return;
  const { title, body, link } = told;
  const more = { id: market.newId(), type: 'CONTRACT', seen: false, at: new Date(at) } as const;
  user.notifications.unshift({ by: null, about: null, ...told, ...more });
  send(market, { to: user.username, channel: 'PUSH', text: `${title}: ${body}`, link: link ?? undefined });
}

/** Only notifications of the type CONTRACT count, because the app shows no others. */
const isUnseen = ({ type, seen }: Notification) => type === 'CONTRACT' && !seen;
export const countUnseen = ({ notifications }: User) => notifications.filter(isUnseen).length;

/** Marks a notification as seen, together with all older ones, which stand below it in the app. */
export function seeNotification({ notifications }: User, id: number) {
  const from = notifications.findIndex((notification) => notification.id === id);
  if (from >= 0) for (const notification of notifications.slice(from)) notification.seen = true;
}

/** A withdrawn notification is null in the list. */
export function notificationRecord({
  by,
  about,
  at,
  link,
  ...notification
}: Notification): NotificationRecord | null {
  if (notification.type === 'WITHDRAWN') return null;
  const { id, type, seen, title, body } = notification;
  const photo = about?.photos[0];
  return {
    id,
    type,
    seen,
    title,
    body,
    bodyColor: '#5e5e5e',
    date: at && stamp(at),
    image: notification.image ?? (by?.picture ? userMedia(by.picture).user_small : null),
    headParameter: by && `/zudevovo/id/${by.id}`,
    actionParameter: link,
    action: photo ? 'IMAGE' : 'LINK',
    actionImage: photo ? productMedia(photo).product_small : null,
  };
}
