import type { KeepAtHand } from './atHand.types';

// Pictures came with the app.
export const keepAtHand: KeepAtHand = () => undefined;
