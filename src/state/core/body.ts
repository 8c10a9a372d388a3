declare const unread: unique symbol;

/**
 * What the server sent, while nobody has looked whether it is what it should be. Only the functions below open it: a
 * body of another kind makes them throw, and its request fails instead of handing it on.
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

/** `needed` are the fields without which no page could draw an item. An empty place makes it no list. */
export function list<Item>(body: Raw<Item[]>, ...needed: (keyof Item)[]): Item[] {
  mustBe(Array.isArray(body), 'a list');
  const items = body as unknown as Item[];
  mustBe(!items.some((item) => lacks(item, needed)), `a list of items with ${needed.join()}`);
  return items;
}

/** A list inside a record that was opened: each of its items has these fields. */
export const items = <Item>(found: Item[], ...needed: (keyof Item)[]): Item[] =>
  list(found as unknown as Raw<Item[]>, ...needed);

/** A list in which some places may be empty: they are left out where `needed` is looked for. */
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

/** A record in which these fields are amounts. */
export function amounts<Fields extends object>(body: Raw<Fields>, ...names: (keyof Fields)[]): Fields {
  const fields = record(body);
  names.forEach((name) =>
    mustBe(Number.isFinite(fields[name]), `a record with an amount of ${String(name)}`),
  );
  return fields;
}

/** A file, written as text. */
export function base64(body: Raw<string>): string {
  mustBe(typeof body === 'string' && /^[\w+/=\s]+$/.test(body), 'a file');
  return body as unknown as string;
}

/** What a search found, with its counts. */
export function search<Found extends { items: unknown[] }>(
  body: Raw<Found>,
  ...needed: (keyof Found['items'][number])[]
): Found {
  const found = lists(body, 'items');
  items(found.items as Found['items'][number][], ...needed);
  return found;
}

/** No body comes as an empty text, and some servers write a record without fields as a list. */
const isNothing = (body: unknown) => !body || (Array.isArray(body) && body.length === 0);

/** Null where the server has nothing to say. */
export const optional = <Fields extends object>(body: Raw<Fields | null>): Fields | null =>
  isNothing(body) ? null : record(body);
