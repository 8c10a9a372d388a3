/** The first `length` characters, and "..." where there are more. An emoji is never cut in half. */
export function elipsisString(text: string | null | undefined, length: number): string {
  const characters = Array.from(text ?? '');
  return characters.length > length ? `${characters.slice(0, length).join('')}...` : (text ?? '');
}

/** "lunes, martes y jueves" */
export const listed = (names: readonly string[]): string =>
  names.length > 1 ? `${names.slice(0, -1).join(', ')} y ${names.at(-1)}` : (names[0] ?? '');

/** "1 pedido", "3 pedidos". */
export const counted = (count: number, one: string): string => `${count} ${one}${count === 1 ? '' : 's'}`;

/** Replaces blanks by non-breaking ones, so that the text doesn't wrap. */
export const unbroken = (text: string): string => text.replaceAll(' ', '\u00a0');
