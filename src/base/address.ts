/** Records have ids as numbers, links as text. */
export type Id = number | string;

type Value = Id | boolean;

/** Thrown for a path with a part that is missing, or that would lead to another path, as ".." does. */
export class BadAddress extends Error {}

/**
 * Builds the path of a request: address`/users/${id}/pins`. Each value is encoded as a single segment, so
 * that no value can change which path is requested.
 */
export function address(fixed: TemplateStringsArray, ...values: (Value | null | undefined)[]): string {
  return fixed.reduce((path, text, i) => {
    const value = String(values[i - 1] ?? '');
    if (value === '' || value === '.' || value === '..') throw new BadAddress(`${path}?${text}`);
    return path + encodeURIComponent(value) + text;
  });
}

type Query = Record<string, Value | readonly Value[] | null | undefined>;

/**
 * Builds a query with its "?", or "" if there is none. Names aren't encoded, a list repeats its name for each
 * value, and null is left out.
 */
export function query(values: Query): string {
  const pairs = Object.entries(values).flatMap(([name, value]) =>
    [value ?? []].flat().map((one) => `${name}=${encodeURIComponent(one)}`),
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}

/** Decodes percent-encoded text. If the encoding is broken, the text is returned unchanged. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
