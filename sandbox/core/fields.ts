import { refuse } from './refuse';

/** Reads one value of a query or body. Throws a 400 if the value isn't valid. */
export type Field<T> = (value: unknown, name: string) => T;
export type Fields = Record<string, Field<unknown>>;
export type Values<F extends Fields> = { [Name in keyof F]: ReturnType<F[Name]> };

/** A file uploaded with a form. */
export interface Upload {
  name: string;
  type: string;
  bytes: Uint8Array;
}

const wrong = (name: string, wanted: string) => refuse(400, `${name} must be ${wanted}`);

export const text: Field<string> = (value, name) => {
  if (typeof value === 'number') return String(value);
  if (typeof value !== 'string' || value.length > 10_000) throw wrong(name, 'a text');
  return value;
};

/** A text that isn't blank. Blanks at its ends are removed. */
export const filled: Field<string> = (value, name) => {
  const found = text(value, name).trim();
  if (!found) throw wrong(name, 'filled in');
  return found;
};

/** A password: kept as typed, blanks at its ends included. */
export const secret: Field<string> = (value, name) => {
  filled(value, name);
  return text(value, name);
};

/** A text of 1 to `most` characters, not trimmed. */
export const upTo =
  (most: number): Field<string> =>
  (value, name) => {
    const found = text(value, name);
    if (!found || found.length > most) throw wrong(name, `a text of 1 to ${most} characters`);
    return found;
  };

/** A text that matches a pattern: `like(/^\d{6}$/, 'six digits')`. */
export const like =
  (pattern: RegExp, wanted: string): Field<string> =>
  (value, name) => {
    const found = text(value, name).trim();
    if (!pattern.test(found)) throw wrong(name, wanted);
    return found;
  };

export const email = like(/^[^\s@<>"]{1,64}@[^\s@<>"]+\.[^\s@<>".]+$/, 'an e-mail address');

export const number: Field<number> = (value, name) => {
  const found = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof found !== 'number' || !Number.isFinite(found)) throw wrong(name, 'a number');
  return found;
};

export const integer =
  (least: number, most: number): Field<number> =>
  (value, name) => {
    const found = number(value, name);
    if (!Number.isInteger(found) || found < least || found > most) {
      throw wrong(name, `a whole number from ${least} to ${most}`);
    }
    return found;
  };

/** Ids come as numbers or as digits. */
export const id = integer(0, Number.MAX_SAFE_INTEGER);

export const flag: Field<boolean> = (value, name) => {
  if ([true, 'true', 1, '1'].includes(value as string)) return true;
  if ([false, 'false', 0, '0'].includes(value as string)) return false;
  throw wrong(name, 'true or false');
};

export const oneOf =
  <const T extends string | number>(...allowed: readonly T[]): Field<T> =>
  (value, name) => {
    const found = allowed.find((one) => String(one) === String(value));
    if (found === undefined) throw wrong(name, `one of ${allowed.join(', ')}`);
    return found;
  };

/** A moment, kept as a Date. */
export const moment: Field<Date> = (value, name) => {
  const found = new Date(text(value, name));
  if (Number.isNaN(found.getTime())) throw wrong(name, 'a date');
  return found;
};

export const file: Field<Upload> = (value, name) => {
  if (!value || typeof value !== 'object' || !('bytes' in value)) throw wrong(name, 'a file');
  return value as Upload;
};

export const list =
  <T>(of: Field<T>): Field<T[]> =>
  (value, name) => {
    if (!Array.isArray(value)) throw wrong(name, 'a list');
    return value.map((one) => of(one, name));
  };

/** The value may be absent. Null counts as absent, because the app sends null in some places. */
export const optional =
  <T>(of: Field<T>): Field<T | undefined> =>
  (value, name) =>
    value === undefined || value === null ? undefined : of(value, name);

/** The value may be absent or null. Null is kept, for fields that the app empties by sending null. */
export const nullable =
  <T>(of: Field<T>): Field<T | null | undefined> =>
  (value, name) =>
    value === undefined || value === null ? value : of(value, name);

export const record =
  <F extends Fields>(fields: F): Field<Values<F>> =>
  (value, name) => {
    if (!value || typeof value !== 'object' || Array.isArray(value)) throw wrong(name, 'an object');
    return readFields(fields, value);
  };

export function readFields<F extends Fields>(fields: F, from: object): Values<F> {
  const own = (name: string) =>
    Object.hasOwn(from, name) ? (from as Record<string, unknown>)[name] : undefined;
  return Object.fromEntries(
    Object.entries(fields).map(([name, read]) => [name, read(own(name), name)]),
  ) as Values<F>;
}
