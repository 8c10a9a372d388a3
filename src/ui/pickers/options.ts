/** The name of a field of an option's record. */
export type Field<T> = keyof T & string;

export const textOf = <T extends object>(option: T, field: Field<T>): string => String(option[field] ?? '');

/** What the list of names is searched by: the `name`, whatever else an option shows. */
export const nameOf = <T extends object>(option: T, optName: Field<T>): string =>
  String((option as { name?: unknown }).name ?? option[optName] ?? '');

/** What the field shows for a chosen record: its name in the list, else the one it brings along. */
export const selectedText = <T extends object>(
  selected: Partial<T> | null | undefined,
  options: readonly T[],
  optName: Field<T>,
  optValue: Field<T>,
): string => {
  const listed = selected && options.find((option) => option[optValue] === selected[optValue]);
  return String((listed ?? selected)?.[optName] ?? '');
};
