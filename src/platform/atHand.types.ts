/** Has a picture of the app ready for when there is no network to fetch it from. */
export type KeepAtHand = (picture: unknown) => void;
