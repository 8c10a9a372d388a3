/** "null" is what a page without an origin of its own answers. */
export const pageOrigin = (): string => {
  const origin = globalThis.location?.origin;
  return origin && origin !== 'null' ? origin : '';
};

export const pagePath = (): string => globalThis.location?.pathname ?? '';
