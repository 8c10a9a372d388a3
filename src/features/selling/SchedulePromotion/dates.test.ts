/*
 * Checks the limits of `whyNot` to the minute, on both sides of some of them, and which message
 * wins when two apply.
 */
import { whyNot } from './dates';

const HOUR = 60;
const DAY = 24 * HOUR;
const now = new Date(2026, 4, 10, 12);
/**
 * Counts minutes from a fixed `now`, which is also passed to `whyNot`, so the real clock has no
 * influence.
 */
const after = (minutes: number) => new Date(now.getTime() + minutes * 60_000);

test.each([
  ['5 days ahead and 3 days long', 5 * DAY, 8 * DAY, undefined],
  ['one day long, from now on', 0, DAY, undefined],
  ['later than in 5 days', 5 * DAY + 1, 7 * DAY, /próximos 5 días$/],
  ['over before it starts', 2 * DAY, DAY, /anterior a la fecha de finalización$/],
  ['over as it starts', DAY, DAY, /menos de 24hs$/],
  ['too short, and in the past', -1, DAY - 2, /menos de 24hs$/],
  ['too long', HOUR, HOUR + 3 * DAY + 1, /más de 72hs$/],
  ['in the past', -1, DAY, /anterior a hoy$/],
])('a promotion %s', (_, start, end, message) => {
  const said = whyNot(after(start), after(end), now);
  if (message) expect(said).toMatch(message);
  else expect(said).toBeUndefined();
});
