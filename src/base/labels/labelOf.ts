/** The label of a code that the server sent; a code that the table lacks has none. */
export const labelOf = (
  table: Readonly<Record<string, string>>,
  code: string | number | null | undefined,
): string => (code != null && Object.hasOwn(table, code) ? (table[code] ?? '') : '');
