import { getOffsetDate } from '~/base/dates';
import dayjs from '~/base/dayjs';
import type { NotificationRecord } from '~/base/records/notifications';

interface SectionMarker {
  type: 'SECTION';
  name: string;
}
export type NotificationItem = SectionMarker | NotificationRecord;

export const isMarker = (item: NotificationItem): item is SectionMarker => item.type === 'SECTION';
/** Notifications of other types aren't meant for the app. */
export const isShown = (notification: NotificationRecord | null): notification is NotificationRecord =>
  notification?.type === 'CONTRACT';

/** The sections in the order of the page. A notification belongs to the first one whose condition is true. */
const sections: [name: string, takes: (notification: NotificationRecord, now: dayjs.Dayjs) => boolean][] = [
  ['Nuevas', ({ seen }) => !seen],
  ['Hoy', ({ date }, now) => isOn(now, date)],
  ['Ayer', ({ date }, now) => isOn(now.subtract(1, 'day'), date)],
  ['Esta semana', ({ date }, now) => daysSince(date, now) <= 7],
  ['Este mes', ({ date }, now) => daysSince(date, now) < 31],
  ['Anteriores', () => true],
];

function isOn(day: dayjs.Dayjs, date: NotificationRecord['date']): boolean {
  const moment = getOffsetDate(date);
  return !!moment && moment.isAfter(day.startOf('day')) && moment.isBefore(day.endOf('day'));
}

function daysSince(date: NotificationRecord['date'], now: dayjs.Dayjs): number {
  const moment = getOffsetDate(date);
  return moment ? now.diff(moment, 'day') : Infinity;
}

/**
 * Adds the next page to the list. Each title appears only once. If a section is already in the list, its further
 * notifications go to the end of the list, so that no row moves while the user reads.
 */
export function groupNotificationsBySection(
  held: readonly NotificationItem[],
  page: readonly (NotificationRecord | null)[],
  now = dayjs(),
): NotificationItem[] {
  const known = new Set(held.map((item) => (isMarker(item) ? item.name : item.id)));
  let pool = page.filter(isShown).filter(({ id }) => !known.has(id) && known.add(id));
  const items = [...held];
  for (const [name, takes] of sections) {
    const group = pool.filter((notification) => takes(notification, now));
    pool = pool.filter((notification) => !group.includes(notification));
    if (group.length && !known.has(name)) items.push({ type: 'SECTION', name });
    items.push(...group);
  }
  return items;
}
