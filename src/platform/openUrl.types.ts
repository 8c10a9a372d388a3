/** Opens an address outside the app where the system can; else nothing happens. */
export type OpenUrl = (url: string) => Promise<void>;
