import { type Field, text } from './fields';
import { refuse } from './refuse';

const HOUR = 60 * 60 * 1000;
const ARGENTINA = -3 * HOUR;

/** A stored moment as answers carry it, in the time of Argentina. */
export const stamp = (moment: Date) =>
  new Date(moment.getTime() + ARGENTINA).toISOString().replace('Z', '-03:00');

const units: Record<string, number> = { m: HOUR / 60, h: HOUR, d: 24 * HOUR };

/** "30m", "48h" or "7d", in milliseconds. */
export const span: Field<number> = (value, name) => {
  const [, amount, unit = ''] = /^(\d{1,5})([mhd])$/.exec(text(value, name).trim()) ?? [];
  if (!amount) throw refuse(400, `${name} must be like "30m", "48h" or "7d"`);
  return Number(amount) * units[unit]!;
};

/** Makes every Date in `stored` that much older. Texts stay, so a birth date does too. */
export function age(stored: object, by: number) {
  // The set grows while it is walked through.
  const found = new Set([stored]);
  for (const one of found) {
    if (one instanceof Date) one.setTime(one.getTime() - by);
    if (ArrayBuffer.isView(one)) continue;
    const inside = one instanceof Map || one instanceof Set ? [...one] : Object.values(one);
    for (const value of inside) if (value && typeof value === 'object') found.add(value);
  }
}

/** So many working days later, at the same time of day. */
export function afterWorkingDays(start: Date, days: number): Date {
  const day = new Date(start.getTime() + ARGENTINA);
  for (let left = days; left > 0;) {
    day.setUTCDate(day.getUTCDate() + 1);
    if (day.getUTCDay() % 6) left -= 1;
  }
  return new Date(day.getTime() - ARGENTINA);
}
