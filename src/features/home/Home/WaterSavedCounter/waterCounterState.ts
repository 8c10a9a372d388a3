import dayjs from '~/base/dayjs';
import type { WaterRecord } from '~/base/records/home';

/** How long each figure stands, in milliseconds. */
export const TICK = 2000;
const TICKS_PER_HOUR = 3_600_000 / TICK;

/** The litres to show at this time, and whether they still grow: for an hour at most, and by whole litres only. */
export function waterCounterState({ total, hourly, moment }: WaterRecord, now: number) {
  const end = total + hourly;
  const step = Math.floor(hourly / TICKS_PER_HOUR);
  // A clock that is slow takes nothing away.
  const ticks = Math.max(0, Math.floor((now - dayjs(moment.date).valueOf()) / TICK));
  const value = step ? total + ticks * step : end;
  return { value, grows: value < end };
}
