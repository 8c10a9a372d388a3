import { isDraft, original } from '@reduxjs/toolkit';

interface Item {
  id: number | string;
}

/**
 * The list itself instead of the proxy that a slice gets. Reading a long list through the proxy is slow,
 * because it makes another proxy for each item.
 */
const plain = <Value>(value: Value): Value => (isDraft(value) ? (original(value as never) as Value) : value);

/**
 * Adds a page to a list, or starts the list anew if `append` is false. Items that the list already has are
 * skipped: when something is added on the server, the others move down, and the next page repeats some of
 * them.
 */
export function withPage<One extends Item>(
  held: readonly One[] | undefined,
  page: readonly One[],
  append: boolean,
): One[] {
  const start = append ? (plain(held) ?? []) : [];
  const known = new Set(start.map(({ id }) => id));
  return [...start, ...page.filter(({ id }) => !known.has(id) && known.add(id))];
}

/** The same for the result of a search. Its other fields, for example the counts, are those of the new page. */
export const withAnswer = <Answer extends { items: Item[] }>(
  held: Partial<Answer>,
  answer: Answer,
  append: boolean,
): Answer => ({ ...answer, items: withPage(held.items, answer.items, append) });

/** The number of the last page that was loaded. */
export const pageAfter = (page: number | undefined, append: boolean): number =>
  append ? (page ?? 0) + 1 : 1;
