/** A tile's photo, for a window of this width with two tiles side by side. */
export const photoHeight = (windowWidth: number): number => Math.round(1.25 * (windowWidth / 2 - 34));
