/*
 * Checks how notifications are sorted into titled sections and how their age is worded. Both
 * functions take the current time as an argument, so a fixed `now` makes the limits testable to
 * the second.
 */
import dayjs from '~/base/dayjs';
import type { NotificationRecord } from '~/base/records/notifications';
import { ageOf } from './age';
import { groupNotificationsBySection, type NotificationItem } from './sections';

const now = dayjs('2026-03-18T15:00:00');
/**
 * Seen by default, because an unseen one goes to "Nuevas" whatever its date.
 */
const notification = (id: number, date: string | null, special: Partial<NotificationRecord> = {}) => ({
  id,
  date,
  type: 'CONTRACT',
  seen: true,
  title: '',
  body: '',
  bodyColor: '',
  action: '',
  ...special,
});
/**
 * Reduces a list to titles and ids, so that the expected order can be read at a glance.
 */
const shown = (items: NotificationItem[]) => items.map((item) => ('name' in item ? item.name : item.id));

test('each notification stands in the first section that takes it', () => {
  const page = [
    notification(1, '2026-02-20T10:00:00', { seen: false }),
    notification(2, '2026-03-18T14:00:00'),
    notification(3, '2026-03-18T14:00:00', { type: 'CAMPAIGN' }),
    null,
    notification(4, '2026-03-18T00:00:00.000'),
    notification(5, '2026-03-17T23:59:00'),
    notification(6, '2026-03-10T16:00:00'),
    notification(7, '2026-03-10T15:00:00'),
    notification(8, '2026-02-15T15:00:01'),
    notification(9, '2026-02-15T15:00:00'),
    notification(10, null),
  ];
  // Number 1 is new although it is weeks old; the campaign and the null are dropped. Number 7 is
  // exactly 8 days old and just misses "Esta semana", and 9 is exactly 31 days old and misses
  // "Este mes", which 8 still reaches by one second. Without a date, 10 goes last.
  expect(shown(groupNotificationsBySection([], page, now))).toEqual([
    'Nuevas',
    1,
    'Hoy',
    2,
    'Ayer',
    5,
    'Esta semana',
    4,
    6,
    'Este mes',
    7,
    8,
    'Anteriores',
    9,
    10,
  ]);
});

test('a later page goes to the end: no title stands twice, and no notification either', () => {
  const first = groupNotificationsBySection(
    [],
    [notification(1, '2026-03-18T14:00:00'), notification(2, '2026-03-17T14:00:00')],
    now,
  );
  const next = [
    notification(2, '2026-03-17T14:00:00'),
    notification(3, '2026-03-18T13:00:00'),
    notification(4, '2026-01-01T13:00:00'),
  ];
  // Number 3 is from today, but the list has already reached "Ayer", so it is added there instead
  // of moving what the user has read past.
  expect(shown(groupNotificationsBySection(first, next, now))).toEqual([
    'Hoy',
    1,
    'Ayer',
    2,
    3,
    'Anteriores',
    4,
  ]);
});

// Units are cut off, not rounded: 119 minutes are 1 hour. A time two minutes ahead counts as 0.
// Seven days are still told in days, and from the eighth on it is weeks.
test.each([
  ['2026-03-18T14:59:30', 'Hace 0 minutos'],
  ['2026-03-18T15:02:00', 'Hace 0 minutos'],
  ['2026-03-18T14:59:00', 'Hace 1 minuto'],
  ['2026-03-18T13:01:00', 'Hace 1 hora'],
  ['2026-03-11T14:00:00', 'Hace 7 días'],
  ['2026-03-10T14:00:00', 'Hace 1 semana'],
  ['2026-03-04T14:00:00', 'Hace 2 semanas'],
  [null, ''],
])('%s is told as "%s"', (date, age) => {
  expect(ageOf(date, now)).toBe(age);
});
