import { integer, optional } from './fields';

const count = optional(integer(0, 1_000_000));

/** For `query`: lists are asked for by page (from 1) or by offset. */
export const paging = { page: count, offset: count, pageSize: count };

export function pageOf<T>(
  list: T[],
  { page, offset, pageSize = 20 }: { page?: number; offset?: number; pageSize?: number },
): T[] {
  const start = offset ?? (Math.max(page ?? 1, 1) - 1) * pageSize;
  return list.slice(start, start + pageSize);
}
