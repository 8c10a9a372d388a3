/** Lets the user send a link to somebody. Closing the sheet is no failure. */
export type Share = (title: string, link: string) => Promise<void>;
