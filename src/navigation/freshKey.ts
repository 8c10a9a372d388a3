let keys = 0;
/** A new `key` for a page's params. With it `navigate` opens a new page, even if one of that name is open. */
export const freshKey = (): number => ++keys;
