import { useEffect, useState } from 'react';

/** How long the user has to pause before she reads what is missing or wrong. */
const PAUSE = 2000;

/**
 * Whether the user has paused since she changed `value`. Before that she may still be typing, or on her way to the next
 * field.
 */
export function useHasPaused(value: string): boolean {
  const [left, setLeft] = useState<string>();
  useEffect(() => {
    const pause = setTimeout(setLeft, PAUSE, value);
    return () => clearTimeout(pause);
  }, [value]);
  return value === left;
}

/** A text for each field that the user has to complete or correct. */
export type FieldErrors<Field extends string> = Partial<Record<Field, string>>;

/**
 * Checks whether a form can be sent. `missing` has the text for each field that must not stay empty, `wrong` the texts
 * for values that aren't accepted.
 *
 * `errors` are the texts to show now. There are none while the user is still filling in the form: until she pauses, and
 * while several fields are empty, or all of them.
 */
export function useCheckedForm<Field extends string>(
  values: Record<Field, unknown>,
  missing: Record<Field, string>,
  wrong: Partial<Record<Field, string | false>> = {},
): { isWhole: boolean; errors: FieldErrors<Field> } {
  const hasPaused = useHasPaused(JSON.stringify(values));
  const fields = Object.keys(missing) as Field[];
  const empty = fields.filter((field) => !values[field]).length;
  const errors: FieldErrors<Field> = {};
  for (const field of fields) {
    const text: string | false | undefined = values[field] ? wrong[field] : missing[field];
    if (text) errors[field] = text;
  }
  return {
    isWhole: Object.keys(errors).length === 0,
    errors: !hasPaused || empty > 1 || empty === fields.length ? {} : errors,
  };
}
