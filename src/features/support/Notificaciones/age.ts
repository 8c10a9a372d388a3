import { getOffsetDate } from '~/base/dates';
import dayjs from '~/base/dayjs';
import { counted } from '~/base/texts';

const ago = (count: number, unit: string) => `Hace ${counted(count, unit)}`;

/** Returns a text such as "Hace 2 horas", or "Hace 0 minutos" if the phone's clock is slow. */
export function ageOf(date: string | null | undefined, now = dayjs()): string {
  const moment = getOffsetDate(date);
  if (!moment) return '';
  const since = (unit: 'minute' | 'hour' | 'day' | 'week') => Math.max(0, now.diff(moment, unit));
  if (since('day') > 7) return ago(since('week'), 'semana');
  if (since('day') > 0) return ago(since('day'), 'día');
  if (since('hour') > 0) return ago(since('hour'), 'hora');
  return ago(since('minute'), 'minuto');
}
