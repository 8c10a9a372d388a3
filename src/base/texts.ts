/** The first `length` characters, and "..." where there are more. An emoji is never cut in half. */
export function elipsisString(text: string | null | undefined, length: number): string {
  const characters = Array.from(text ?? '');
  return characters.length > length ? `${characters.slice(0, length).join('')}...` : (text ?? '');
}
