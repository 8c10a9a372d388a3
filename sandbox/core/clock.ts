const ARGENTINA = -3 * 60 * 60 * 1000;

/** A stored moment as answers carry it, in the time of Argentina. */
export const stamp = (moment: Date) =>
  new Date(moment.getTime() + ARGENTINA).toISOString().replace('Z', '-03:00');
