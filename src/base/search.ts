/** As a name is typed in a hurry: "Núñez" and "nunez" are the same. */
export const plain = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim();

/** Every list of the app is searched by this: those in whose text the typed one stands, accents and capitals aside. */
export function matching<Item>(
  items: readonly Item[],
  typed: string,
  textOf: (item: Item) => string,
): readonly Item[] {
  const wanted = plain(typed);
  return wanted ? items.filter((item) => plain(textOf(item)).includes(wanted)) : items;
}
