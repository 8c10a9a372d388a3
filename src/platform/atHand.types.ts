/** Loads one of the app's pictures in advance, so that it can be shown when there is no network. */
export type KeepAtHand = (picture: unknown) => void;
