/** The origin of the page that the app runs in; a phone has none. */
export const pageOrigin = (): string => '';

/** The path that the page was opened with. */
export const pagePath = (): string => '';
