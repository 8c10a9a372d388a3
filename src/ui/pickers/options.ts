/** The name of a field that the options have. */
export type Field<T> = keyof T & string;

export const textOf = <T extends object>(option: T, field: Field<T>): string => String(option[field] ?? '');

/** The text in which the search looks: the option's `name` if it has one, even if the list shows another field. */
export const nameOf = <T extends object>(option: T, optName: Field<T>): string =>
  String((option as { name?: unknown }).name ?? option[optName] ?? '');

/**
 * The text that the field shows for the chosen record: the one of the same
 * option in the list, or else the record's own.
 */
export const selectedText = <T extends object>(
  selected: Partial<T> | null | undefined,
  options: readonly T[],
  optName: Field<T>,
  optValue: Field<T>,
): string => {
  const listed = selected && options.find((option) => option[optValue] === selected[optValue]);
  return String((listed ?? selected)?.[optName] ?? '');
};
