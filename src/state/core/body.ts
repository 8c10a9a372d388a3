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

export function list<Item>(body: Raw<Item[]>): Item[] {
  mustBe(Array.isArray(body), 'a list');
  return body as unknown as Item[];
}

/** `needed` are the fields without which nobody could use it. */
export function record<Fields extends object>(body: Raw<Fields | null>, ...needed: (keyof Fields)[]): Fields {
  mustBe(isRecord(body), 'a record');
  const fields = body as unknown as Fields;
  needed.forEach((name) => mustBe(fields[name] != null, `a record with ${String(name)}`));
  return fields;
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

/** What a search found, with its counts. */
export const search = <Found extends { items: unknown[] }>(body: Raw<Found>): Found => lists(body, 'items');

/** No body comes as an empty text, and some servers write a record without fields as a list. */
const isNothing = (body: unknown) => !body || (Array.isArray(body) && body.length === 0);

/** Null where the server has nothing to say. */
export const optional = <Fields extends object>(body: Raw<Fields | null>): Fields | null =>
  isNothing(body) ? null : record(body);
