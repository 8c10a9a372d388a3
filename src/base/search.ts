/** Removes accents and capitals, so that "nunez" finds "Núñez". */
export const normalized = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .trim();

/**
 * Returns the items whose text contains the typed one, without regard to accents and capitals. All lists of
 * the app are searched with it.
 */
export function matching<Item>(
  items: readonly Item[],
  typed: string,
  textOf: (item: Item) => string,
): readonly Item[] {
  const wanted = normalized(typed);
  return wanted ? items.filter((item) => normalized(textOf(item)).includes(wanted)) : items;
}
