/** How long taps may be ignored after a page or a dialog has appeared, in milliseconds. */
export const MOMENT = 350;
/** How far the second half of a double tap can be from the first. */
export const FINGER = 60;
/**
 * If the user has tapped within this time, in milliseconds, her tap opened the page or dialog, and she may
 * already know where to tap next.
 */
export const LATELY = 1000;

interface Tap {
  x: number;
  y: number;
  time: number;
}

/**
 * Whether a tap was meant for what the user saw before a page or a dialog appeared. `before` is her previous
 * tap, `came` the time when the page or dialog appeared.
 */
export function isStray(tap: Tap, before: Tap, came: number): boolean {
  if (tap.time - came > MOMENT) return false;
  return came - before.time > LATELY || Math.hypot(tap.x - before.x, tap.y - before.y) < FINGER;
}
