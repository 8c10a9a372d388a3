import { isDraft, original } from '@reduxjs/toolkit';

interface Item {
  id: number | string;
}

/** Reading a long list inside a slice would wrap each of its items. */
const plain = <Value>(value: Value): Value => (isDraft(value) ? (original(value as never) as Value) : value);

/**
 * What a list holds with its next page, or with its first one. The server's pages move when something is added or
 * sold meanwhile: what the list holds already doesn't come twice.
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

/** What a search holds with its next answer, or with its first one: its counts are always the latest. */
export const withAnswer = <Answer extends { items: Item[] }>(
  held: Partial<Answer>,
  answer: Answer,
  append: boolean,
): Answer => ({ ...answer, items: withPage(held.items, answer.items, append) });

/** The number of the last page that was loaded. */
export const pageAfter = (page: number | undefined, append: boolean): number =>
  append ? (page ?? 0) + 1 : 1;
