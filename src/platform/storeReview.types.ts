/** Asks for a rating in the store's own sheet, over the app; false where there is none. Fails when it can't show. */
export type AskForRating = () => Promise<boolean>;
