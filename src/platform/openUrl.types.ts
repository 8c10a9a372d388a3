/** Opens an address outside the app. Does nothing if the system can't open it. */
export type OpenUrl = (url: string) => Promise<void>;
