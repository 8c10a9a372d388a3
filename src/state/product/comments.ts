import type { CommentRecord } from '~/base/records/comment';
import { withPage } from '../core/paging';

/** The loaded questions about a product, each with its replies. */
export interface Comments {
  items: CommentRecord[];
  /** The offset of the next page. 0, null or undefined if there is none. */
  next?: number | null;
}

export const isReply = ({ type }: CommentRecord) => type === 'App\\Entity\\Comment';
const isBySame =
  ({ author }: CommentRecord) =>
  (other: CommentRecord) =>
    other.author.id === author.id;

export const firstComments = (page: CommentRecord[]): Comments => ({ items: page, next: page.length });

export function moreComments(
  { items, next }: Comments = { items: [] },
  page: CommentRecord[],
  pageSize: number,
): Comments {
  const offset = (items.length && next) || 0;
  // A reply without its thread was added by `withOwnComment`. Now that the thread is loaded, it has the reply too.
  const held = items.filter((item) => !isReply(item) || !page.some(isBySame(item)));
  return { items: withPage(held, page, true), next: page.length < pageSize ? null : offset + pageSize };
}

/**
 * Adds a comment that the user has just sent. She has one thread for each product: whatever she writes after her first
 * question is a reply in that thread, and moves it to the top. If the thread isn't loaded, the reply is added alone.
 */
export function withOwnComment({ items, next }: Comments = { items: [] }, comment: CommentRecord): Comments {
  if (!isReply(comment)) return { items: withPage([comment], items, true), next: next && next + 1 };
  const isHers = isBySame(comment);
  const thread = items.find(isHers);
  const own = thread ? { ...thread, child_comments: [...(thread.child_comments ?? []), comment] } : comment;
  return { items: [own, ...items.filter((item) => !isHers(item))], next };
}
