/*
 * Serves the questions about products, to the seller who received them and to the buyer who asked.
 * Both inboxes share one function and differ in the threads they pass and in the flag that marks
 * them as seen. The calls for a single thread go through `ownThread`, which lets only its two
 * parties in.
 */
import { member } from '../core/call';
import { filled, oneOf, optional } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { refuse } from '../core/refuse';
import { reply } from '../data/comments';
import { found, mustBeWelcome } from '../data/find';
import type { Market, Thread, User } from '../data/model';
import { commentRecord, messageRecord } from '../data/productRecords';
import { isOnSale } from '../data/products';

const query = { ...paging, filter: optional(oneOf('all', 'seen', 'unseen')) };

/**
 * The questions that a user received or asked, those with the latest message first. `waits` tells which ones
 * she hasn't seen.
 */
function inbox(
  all: Thread[],
  waits: (thread: Thread) => boolean,
  { filter = 'all', ...page }: { filter?: 'all' | 'seen' | 'unseen'; offset?: number; pageSize?: number },
) {
  // `toSorted` gives a new array, so the member's own list of threads keeps its order. `seen` and
  // `unseen` are filtered from the sorted copy and inherit its order.
  const threads = all.toSorted((a, b) => lastWord(b) - lastWord(a));
  const unseen = threads.filter(waits);
  const seen = threads.filter((thread) => !waits(thread));
  // The totals count whole lists, whatever the filter or page: with 12 threads of which 3 wait,
  // they are "9" and "3" even on a page of unseen ones.
  return {
    comments: pageOf({ all: threads, seen, unseen }[filter], { pageSize: 10, ...page }).map(messageRecord),
    totals: { seen: String(seen.length), unseen: String(unseen.length) },
  };
}

/**
 * A thread without replies counts from the moment of the question itself.
 */
const lastWord = (thread: Thread) => (thread.replies.at(-1) ?? thread).at.getTime();

/**
 * Searches the threads of every product in the market. An unknown id is handled by `found` before
 * the check of ownership, so 403 is given only for a thread that exists.
 */
function ownThread(market: Market, me: User, id: number): Thread {
  const threads = [...market.products.values()].flatMap((product) => product.threads);
  const thread = found(threads.find((one) => one.id === id));
  if (thread.author !== me && thread.product.seller !== me) throw refuse(403, 'This belongs to others');
  return thread;
}

export const messages = [
  member('GET /users/{user}/seller/comments', { query }, ({ me, query }) =>
    inbox(
      me.products.flatMap(({ threads }) => threads),
      (thread) => !thread.seenBySeller,
      query,
    ),
  ),
  member('GET /users/{user}/buyer/comments', { query }, ({ me, query }) =>
    inbox(me.threads, (thread) => !thread.seenByBuyer, query),
  ),
  member('GET /comments/{id}', {}, ({ me, market, path }) => {
    const thread = ownThread(market, me, path.id);
    // Opening a thread marks it as seen for its author only. A seller who opens it leaves her flag
    // alone and sets it with the `seens` call.
    if (thread.author === me) thread.seenByBuyer = true;
    return messageRecord(thread);
  }),
  member('POST /comments/{id}/comments', { body: { comment: filled } }, ({ me, market, path, body }) => {
    const thread = ownThread(market, me, path.id);
    mustBeWelcome(me, thread.product.seller);
    // A reserved product is no longer on sale, yet its threads stay open for replies. In any other
    // status off sale, the reply is refused.
    if (!isOnSale(thread.product) && thread.product.status !== 'STATUS_RESERVED')
      throw refuse(400, 'Product is not live');
    return commentRecord(reply(market, me, thread, { text: body.comment }));
  }),
  member('POST /comments/{id}/seens', {}, ({ me, market, path }) => {
    const thread = ownThread(market, me, path.id);
    // `ownThread` has let only the author or the seller through, so whoever isn't the author is
    // the seller.
    if (thread.author === me) thread.seenByBuyer = true;
    else thread.seenBySeller = true;
    return {};
  }),
];
