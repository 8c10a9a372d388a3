import { getOffsetDate } from '~/base/dates';
import dayjs from '~/base/dayjs';

const counted = (count: number, unit: string) => `Hace ${count} ${unit}${count === 1 ? '' : 's'}`;

/** "Hace 2 horas", in whole units; a phone whose clock is behind says "Hace 0 minutos". */
export function ageOf(date: string | null | undefined, now = dayjs()): string {
  const moment = getOffsetDate(date);
  if (!moment) return '';
  const since = (unit: 'minute' | 'hour' | 'day' | 'week') => Math.max(0, now.diff(moment, unit));
  if (since('day') > 7) return counted(since('week'), 'semana');
  if (since('day') > 0) return counted(since('day'), 'día');
  if (since('hour') > 0) return counted(since('hour'), 'hora');
  return counted(since('minute'), 'minuto');
}
