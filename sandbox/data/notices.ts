import type { NotificationRecord } from '~/base/records/notices';
import { stamp } from '../core/clock';
import type { Market, Notice, User } from './model';
import { productMedia, userMedia } from './photos';
import { send } from './pins';

export const pesos = (value: number) => `$${value.toLocaleString('es-AR')}`;

type Told = Pick<Notice, 'as' | 'title' | 'body' | 'link'> & Partial<Pick<Notice, 'by' | 'about' | 'image'>>;

/**
 * Notifies a user in the app and by a push message. Nobody is notified of what the seeds make up, because it
 * happened before the market opened.
 */
export function tell(market: Market, user: User, told: Told, at = new Date()) {
  if (!market.opened || at < market.opened) return;
  const { title, body, link } = told;
  const more = { id: market.newId(), type: 'CONTRACT', seen: false, at: new Date(at) } as const;
  user.notices.unshift({ by: null, about: null, ...told, ...more });
  send(market, { to: user.username, channel: 'PUSH', text: `${title}: ${body}`, link: link ?? undefined });
}

/** Only notices of the type CONTRACT count, because the app shows no others. */
const isUnseen = ({ type, seen }: Notice) => type === 'CONTRACT' && !seen;
export const countUnseen = ({ notices }: User) => notices.filter(isUnseen).length;

/** Marks a notice as seen, together with all older ones, which stand below it in the app. */
export function seeNotice({ notices }: User, id: number) {
  const from = notices.findIndex((notice) => notice.id === id);
  if (from >= 0) for (const notice of notices.slice(from)) notice.seen = true;
}

/** A withdrawn notice is null in the list. */
export function noticeRecord({ by, about, at, link, ...notice }: Notice): NotificationRecord | null {
  if (notice.type === 'WITHDRAWN') return null;
  const { id, type, seen, title, body } = notice;
  const photo = about?.photos[0];
  return {
    id,
    type,
    seen,
    title,
    body,
    bodyColor: '#5e5e5e',
    date: at && stamp(at),
    image: notice.image ?? (by?.picture ? userMedia(by.picture).user_small : null),
    headParameter: by && `/zudevovo/id/${by.id}`,
    actionParameter: link,
    action: photo ? 'IMAGE' : 'LINK',
    actionImage: photo ? productMedia(photo).product_small : null,
  };
}
