/**
 * Asks the user to rate the app, in the app store's own dialog. Resolves to false where there is no such
 * dialog, and rejects when it can't be shown.
 */
export type AskForRating = () => Promise<boolean>;
