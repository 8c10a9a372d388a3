import type { CommentRecord } from '~/base/records/comment';
import { withPage } from '../core/paging';

/** The questions about a product that are loaded, each with its replies. */
export interface Comments {
  items: CommentRecord[];
  /** Where the next page begins; 0 or nothing when there is none. */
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
  // A reply that stood alone came back inside its thread.
  const held = items.filter((item) => !isReply(item) || !page.some(isBySame(item)));
  return { items: withPage(held, page, true), next: page.length < pageSize ? null : offset + pageSize };
}

/** Whoever asks has one thread for each product: what she adds to it is a reply, and brings it to the front. */
export function withOwnComment({ items, next }: Comments = { items: [] }, comment: CommentRecord): Comments {
  if (!isReply(comment)) return { items: withPage([comment], items, true), next: next && next + 1 };
  const isHers = isBySame(comment);
  const thread = items.find(isHers);
  const own = thread ? { ...thread, child_comments: [...(thread.child_comments ?? []), comment] } : comment;
  return { items: [own, ...items.filter((item) => !isHers(item))], next };
}
