/** For each filter a function that returns an item's values, written as the query writes them. */
export type Traits<T, Name extends string> = Record<Name, (one: T) => readonly string[]>;

/** An item matches if it has, for every filter in use, at least one of the wanted values. */
export function fits<T, Name extends string>(
  traits: Traits<T, Name>,
  wanted: { [name in NoInfer<Name>]?: string[] },
): (one: T) => boolean {
  const asked = (Object.keys(traits) as Name[]).flatMap((name) => {
    const values = wanted[name];
    return values?.length ? [{ has: traits[name], values: new Set(values) }] : [];
  });
  return (one) => asked.every(({ has, values }) => has(one).some((value) => values.has(value)));
}

/** Counts, for each filter in `names`, how many items have each value. */
export function countFacets<T, Name extends string, Some extends Name>(
  things: T[],
  traits: Traits<T, Name>,
  names: readonly Some[],
) {
  const count = (name: Some) => {
    const counts: Record<string, number> = {};
    for (const one of things) for (const value of traits[name](one)) counts[value] = (counts[value] ?? 0) + 1;
    return counts;
  };
  return Object.fromEntries(names.map((name) => [name, count(name)])) as Record<Some, Record<string, number>>;
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

const joining = ['de', 'del', 'con', 'para', 'y'];

/**
 * Returns a function that tells whether a text has all words of the query, in any order. Upper case, accents,
 * gender and plural don't matter.
 */
export function says(query: string): (text: string) => boolean {
  const words = plain(query).split(/[^a-z0-9]+/);
  const stems = words
    .filter((word) => word && !joining.includes(word))
    .map((word) => ` ${word.length > 3 ? word.replace(/[aeo]?s?$/, '') : word}`);
  return (text) => {
    const spoken = ` ${plain(text).replace(/[^a-z0-9]+/g, ' ')}`;
    return stems.every((stem) => spoken.includes(stem));
  };
}
