/** For a page without an origin, such as a local file, the browser returns the text "null". */
export const pageOrigin = (): string => {
  const origin = globalThis.location?.origin;
  return origin && origin !== 'null' ? origin : '';
};

export const pagePath = (): string => globalThis.location?.pathname ?? '';
