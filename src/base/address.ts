/** Links hold ids as text. */
export type Id = number | string;

type Value = Id | boolean;

/** A path that cannot be asked for: one of its parts is empty or would lead to another one. */
export class BadAddress extends Error {}

/**
 * The path of a call: address`/users/${id}/pins`. Each value is one segment, encoded once, so that no value
 * changes which path is asked for.
 */
export function address(fixed: TemplateStringsArray, ...values: (Value | null | undefined)[]): string {
  return fixed.reduce((path, text, i) => {
    const value = String(values[i - 1] ?? '');
    if (value === '' || value === '.' || value === '..') throw new BadAddress(`${path}?${text}`);
    return path + encodeURIComponent(value) + text;
  });
}

type Query = Record<string, Value | readonly Value[] | null | undefined>;

/** The query text, "?" included, or nothing. Names go as written, lists once for each value, null not at all. */
export function query(values: Query): string {
  const pairs = Object.entries(values).flatMap(([name, value]) =>
    [value ?? []].flat().map((one) => `${name}=${encodeURIComponent(one)}`),
  );
  return pairs.length ? `?${pairs.join('&')}` : '';
}

/** Decodes once; what is broken stays as it was written. */
export function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
