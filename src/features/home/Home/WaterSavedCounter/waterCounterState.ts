import dayjs from '~/base/dayjs';
import type { WaterRecord } from '~/base/records/home';

/** How often the number changes, in milliseconds. */
export const TICK = 2000;
const TICKS_PER_HOUR = 3_600_000 / TICK;

/**
 * Returns the litres to show at the time `now`, and whether the number still grows. It grows by whole litres, and for
 * one hour at most.
 */
export function waterCounterState({ total, hourly, moment }: WaterRecord, now: number) {
  const end = total + hourly;
  const step = Math.floor(hourly / TICKS_PER_HOUR);
  // The phone's clock may be slow: then the number doesn't grow yet, but it never falls below `total`.
  const ticks = Math.max(0, Math.floor((now - dayjs(moment.date).valueOf()) / TICK));
  const value = step ? total + ticks * step : end;
  return { value, grows: value < end };
}
