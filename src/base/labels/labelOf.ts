/** The label for a code from the server, or "" if the table doesn't have that code. */
export const labelOf = (
  table: Readonly<Record<string, string>>,
  code: string | number | null | undefined,
): string => (code != null && Object.hasOwn(table, code) ? (table[code] ?? '') : '');
