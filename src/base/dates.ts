import type { ConfigType, Dayjs } from 'dayjs';
import dayjs from './dayjs';
import { terms } from './terms';
import { counted } from './texts';

/**
 * A date in the phone's time zone. Null if it is missing or invalid, because dayjs would read a missing date
 * as today.
 */
export function getOffsetDate(date: ConfigType): Dayjs | null {
  const day = dayjs(date || null);
  return day.isValid() ? day : null;
}

const written = (date: ConfigType, pattern: string): string => getOffsetDate(date)?.format(pattern) ?? '';

// "In words" means that the month has its name.

/** "05/01/2026", or "05/01" without the year */
export const formatDate = (date: ConfigType, withYear = true): string =>
  written(date, withYear ? 'DD/MM/YYYY' : 'DD/MM');
/** "5/01" */
export const formatDayAndMonth = (date: ConfigType): string => written(date, 'D/MM');
/** "5 ene 2026" */
export const formatDateInWords = (date: ConfigType): string => written(date, 'D MMM YYYY');
/** "05 ene 2026" */
export const formatPaddedDateInWords = (date: ConfigType): string => written(date, 'DD MMM YYYY');
/** "09:05 hs" */
export const formatTimeString = (date: ConfigType): string => written(date, 'HH:mm [hs]');
/** "05 ene 2026 · 09:05hs" */
export const formatFullDatetime = (date: ConfigType): string => written(date, 'DD MMM YYYY [·] HH:mm[hs]');
/** "05/01 a las 9:05hs." */
export const formatDayAndTime = (date: ConfigType): string => written(date, 'DD/MM [a las] H:mm[hs.]');
/** "5 ene a las 9:05 hs." */
export const formatDayAndTimeInWords = (date: ConfigType): string =>
  written(date, 'D MMM [a las] H:mm [hs.]');

/**
 * For a day without a time, such as a birthday: "07/11/90". It is read in UTC, so that it is the same in
 * every time zone.
 */
export const formatUtcDate = (date: ConfigType): string =>
  getOffsetDate(date)?.toISOString().slice(2, 10).split('-').reverse().join('/') ?? '';

/** The first and the last second of a month on the phone's own clock, in Unix time; months count from 1. */
export function secondsOfMonth(year: number, month: number): { first: number; last: number } {
  const start = dayjs(new Date(year, month - 1));
  return { first: start.unix(), last: start.endOf('month').unix() };
}

/** How long ago in words: "5 minutos", "1 hora". */
export function lastConnection(from: ConfigType, to: ConfigType = new Date()): string {
  const seconds = dayjs(to).diff(from || null) / 1000;
  const minutes = seconds / 60;
  const hours = minutes / 60;
  const days = hours / 24;
  if (seconds < 60) return 'menos de un minuto';
  if (minutes < 60) return counted(Math.round(minutes), 'minuto');
  if (hours < 24) return counted(Math.round(hours), 'hora');
  if (days < 30) return counted(Math.round(days), 'día');
  return 'mas de 30 días';
}

/** "5 mins" within the last day, later the date and time. */
export function lastSeen(date: ConfigType): string | null {
  const seen = getOffsetDate(date);
  if (!seen) return null;
  return seen.add(1, 'day').isAfter(dayjs()) ? seen.fromNow(true) : seen.format('D MMM YYYY HH:mm [hs]');
}

export const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/**
 * Whether fewer than `span` milliseconds have passed since `start`. False if `start` lies in the future,
 * because the phone's clock was set back then.
 */
export function stillRuns(start: ConfigType, span: number): boolean {
  const age = Date.now() - dayjs(start || null).valueOf();
  return age >= 0 && age < span;
}

/**
 * The time that is left to answer an offer. It is never more than the whole time, even if the phone's clock is wrong.
 */
function timeLeft(start: Dayjs): string {
  const span = terms.hoursOfOffer * HOUR;
  const left = Math.min(span, Math.max(0, start.valueOf() + span - Date.now()));
  if (left < HOUR) return `${Math.ceil(left / MINUTE)} min`;
  const days = left > 24 * HOUR ? Math.floor(left / (24 * HOUR)) : 0;
  const hours = `${Math.floor(left / HOUR) - days * 24} hs`;
  if (!days) return hours;
  return `${days} ${days === 1 ? 'día' : 'días'} y ${hours}`;
}

/** Components use `TimeToAnswer`, which counts down. */
export function getTimeToAnswer(
  start: ConfigType,
  kind: 'live' | 'pending' | 'offer_accepted' | 'offer_pending',
): string {
  const from = getOffsetDate(start);
  if (!from) return '';
  switch (kind) {
    case 'live':
      return `Quedan ${timeLeft(from)}`;
    case 'pending':
      return `${timeLeft(from)} para responder`;
    case 'offer_accepted':
      return `Disponible por ${timeLeft(from)}`;
    case 'offer_pending':
      return `Quedan ${timeLeft(from)} para responder`;
    default:
      return '';
  }
}
