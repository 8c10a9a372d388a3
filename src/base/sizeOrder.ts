/** XS, S, M, L, XL; "3XL" is an XXXL. */
function rankOf(name: string): number | undefined {
  const [, times, more = '', letter] = /^(\d*)(X*)([SML])$/i.exec(name) ?? [];
  if (!letter) return undefined;
  const far = 1 + (Number(times) || more.length);
  return { S: -far, M: 0, L: far }[letter.toUpperCase()];
}

/** First letters, then numbers, the smallest first; what is neither comes last and keeps its place. */
function compare(a: string, b: string): number {
  const [letterA, letterB] = [rankOf(a), rankOf(b)];
  if (letterA !== undefined || letterB !== undefined) return (letterA ?? Infinity) - (letterB ?? Infinity);
  return (Number(a) || Infinity) - (Number(b) || Infinity) || 0;
}

/** Sizes as people look for them. */
export const inOrder = <Size extends { name: string }>(sizes: readonly Size[]): Size[] =>
  [...sizes].sort((a, b) => compare(a.name, b.name));
