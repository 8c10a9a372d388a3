let keys = 0;
/** A key that opens a new page of a route that is open already. */
export const freshKey = (): number => ++keys;
