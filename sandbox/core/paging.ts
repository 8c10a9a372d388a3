import { integer, optional } from './fields';

const count = optional(integer(0, 1_000_000));

/**
 * The fields of `query` for a list that is requested page by page. The first page is 1; `offset` is the
 * alternative.
 */
export const paging = { page: count, offset: count, pageSize: count };

export function pageOf<T>(
  list: T[],
  { page, offset, pageSize = 20 }: { page?: number; offset?: number; pageSize?: number },
): T[] {
  const start = offset ?? (Math.max(page ?? 1, 1) - 1) * pageSize;
  return list.slice(start, start + pageSize);
}
