/** A number by which letter sizes can be sorted, from XS to XL and further: "3XL" is the same as XXXL. */
function rankOf(name: string): number | undefined {
  const [, times, more = '', letter] = /^(\d*)(X*)([SML])$/i.exec(name) ?? [];
  if (!letter) return undefined;
  const far = 1 + (Number(times) || more.length);
  return { S: -far, M: 0, L: far }[letter.toUpperCase()];
}

/** Sorts letters before numbers, and small before large. All other names come last and keep their order. */
function compare(a: string, b: string): number {
  const [letterA, letterB] = [rankOf(a), rankOf(b)];
  if (letterA !== undefined || letterB !== undefined) return (letterA ?? Infinity) - (letterB ?? Infinity);
  return (Number(a) || Infinity) - (Number(b) || Infinity) || 0;
}

export const sortedSizes = <Size extends { name: string }>(sizes: readonly Size[]): Size[] =>
  [...sizes].sort((a, b) => compare(a.name, b.name));
