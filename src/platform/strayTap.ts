/** How long something counts as having just come, in milliseconds. */
export const MOMENT = 350;
/** The second half of a double tap falls no farther from the first. */
export const FINGER = 60;
/** Who has tapped so lately made it come, and may know where to tap next. */
export const LATELY = 1000;

export interface Tap {
  x: number;
  y: number;
  time: number;
}

/** Whether a tap was meant for what lay there before something else came. */
export function isStray(tap: Tap, before: Tap, came: number): boolean {
  if (tap.time - came > MOMENT) return false;
  return came - before.time > LATELY || Math.hypot(tap.x - before.x, tap.y - before.y) < FINGER;
}
