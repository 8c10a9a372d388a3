import type { KeepAtHand } from './atHand.types';

/** The browser may drop an image from its memory when nothing refers to it. */
const kept: HTMLImageElement[] = [];

export const keepAtHand: KeepAtHand = (picture) => {
  if (!globalThis.Image) return;
  const image = new Image();
  image.src = String((picture as { uri: string }).uri);
  kept.push(image);
};
