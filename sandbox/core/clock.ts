import { type Field, text } from './fields';
import { refuse } from './refuse';

const HOUR = 60 * 60 * 1000;
const ARGENTINA = -3 * HOUR;

/** Formats a date for a response, in the time zone of Argentina. */
export const stamp = (moment: Date) =>
  new Date(moment.getTime() + ARGENTINA).toISOString().replace('Z', '-03:00');

const units: Record<string, number> = { m: HOUR / 60, h: HOUR, d: 24 * HOUR };

/** Reads a duration such as "30m", "48h" or "7d" and returns milliseconds. */
export const span: Field<number> = (value, name) => {
  const [, amount, unit = ''] = /^(\d{1,5})([mhd])$/.exec(text(value, name).trim()) ?? [];
  if (!amount) throw refuse(400, `${name} must be like "30m", "48h" or "7d"`);
  return Number(amount) * units[unit]!;
};

/**
 * Moves every Date inside `stored` back by `by` milliseconds. Dates kept as strings, such as birth dates,
 * stay.
 */
export function age(stored: object, by: number) {
  // The loop adds to the set that it iterates over, so it reaches nested objects too, each once.
  const found = new Set([stored]);
  for (const one of found) {
    if (one instanceof Date) one.setTime(one.getTime() - by);
    if (ArrayBuffer.isView(one)) continue;
    const inside = one instanceof Map || one instanceof Set ? [...one] : Object.values(one);
    for (const value of inside) if (value && typeof value === 'object') found.add(value);
  }
}

/** Adds working days to a date and keeps its time of day. */
export function afterWorkingDays(start: Date, days: number): Date {
  const day = new Date(start.getTime() + ARGENTINA);
  for (let left = days; left > 0;) {
    day.setUTCDate(day.getUTCDate() + 1);
    if (day.getUTCDay() % 6) left -= 1;
  }
  return new Date(day.getTime() - ARGENTINA);
}
