declare const unread: unique symbol;

/**
 * A response body that wasn't checked yet. TypeScript doesn't let you read it: one of the functions below has
 * to check it first. They throw if the body isn't what they expect, and then the request fails.
 *
 *     done: (body) => ({ product: record(body, 'id', 'size') })
 *
 * `needed` are the fields that must not be missing or null, because a page would crash without them.
 */
export interface Raw<Body> {
  readonly [unread]: Body;
}

const mustBe = (isRight: boolean, kind: string) => {
  if (!isRight) throw new TypeError(`The answer is not ${kind}`);
};
const isRecord = (body: unknown) => typeof body === 'object' && body !== null && !Array.isArray(body);

const lacks = (item: unknown, needed: PropertyKey[]) =>
  item == null || needed.some((name) => (item as Record<PropertyKey, unknown>)[name] == null);

/** A list in which no item is null, and each has the `needed` fields. */
export function list<Item>(body: Raw<Item[]>, ...needed: (keyof Item)[]): Item[] {
  mustBe(Array.isArray(body), 'a list');
  const items = body as unknown as Item[];
  mustBe(!items.some((item) => lacks(item, needed)), `a list of items with ${needed.join()}`);
  return items;
}

/** The same check for a list that is a field of a record, after the record was checked. */
export const items = <Item>(found: Item[], ...needed: (keyof Item)[]): Item[] =>
  list(found as unknown as Raw<Item[]>, ...needed);

/** A list in which some items may be null. The others have the `needed` fields. */
export function places<Item extends object>(
  body: Raw<(Item | null)[]>,
  ...needed: (keyof Item)[]
): (Item | null)[] {
  mustBe(Array.isArray(body), 'a list');
  const found = body as unknown as (Item | null)[];
  const isOdd = (item: Item | null) => item !== null && (!isRecord(item) || lacks(item, needed));
  mustBe(!found.some(isOdd), `a list of items with ${needed.join()}`);
  return found;
}

export function record<Fields extends object>(body: Raw<Fields | null>, ...needed: (keyof Fields)[]): Fields {
  mustBe(isRecord(body) && !lacks(body, needed), `a record with ${needed.join()}`);
  return body as unknown as Fields;
}

/** A record in which these fields are lists. */
export function lists<Fields extends object>(body: Raw<Fields>, ...names: (keyof Fields)[]): Fields {
  const fields = record(body);
  names.forEach((name) => mustBe(Array.isArray(fields[name]), `a record with a list of ${String(name)}`));
  return fields;
}

/** A record in which these fields are numbers. */
export function amounts<Fields extends object>(body: Raw<Fields>, ...names: (keyof Fields)[]): Fields {
  const fields = record(body);
  names.forEach((name) =>
    mustBe(Number.isFinite(fields[name]), `a record with an amount of ${String(name)}`),
  );
  return fields;
}

/** The content of a file, as base64 text. */
export function base64(body: Raw<string>): string {
  mustBe(typeof body === 'string' && /^[\w+/=\s]+$/.test(body), 'a file');
  return body as unknown as string;
}

/** The result of a search: a record whose `items` have the `needed` fields. */
export function search<Found extends { items: unknown[] }>(
  body: Raw<Found>,
  ...needed: (keyof Found['items'][number])[]
): Found {
  const found = lists(body, 'items');
  items(found.items as Found['items'][number][], ...needed);
  return found;
}

/** A response without a body has an empty text as its body. In some, an empty record is written as `[]`. */
const isNothing = (body: unknown) => !body || (Array.isArray(body) && body.length === 0);

/** A record, or null if the response has no body. */
export const optional = <Fields extends object>(body: Raw<Fields | null>): Fields | null =>
  isNothing(body) ? null : record(body);
