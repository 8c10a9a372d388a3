import type { KeepAtHand } from './atHand.types';

// Nothing to do: on a phone the pictures are part of the installed app.
export const keepAtHand: KeepAtHand = () => undefined;
