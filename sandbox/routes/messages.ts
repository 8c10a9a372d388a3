import { member } from '../core/call';
import { filled, oneOf, optional } from '../core/fields';
import { pageOf, paging } from '../core/paging';
import { refuse } from '../core/refuse';
import { isUnanswered, reply } from '../data/comments';
import { found, mustBeWelcome } from '../data/find';
import type { Market, Thread, User } from '../data/model';
import { commentRecord, messageRecord } from '../data/productRecords';

const query = { ...paging, filter: optional(oneOf('all', 'seen', 'unseen')) };

/** One side's questions; what waits for her is "unseen". */
function inbox(
  threads: Thread[],
  waits: (thread: Thread) => boolean,
  { filter = 'all', ...page }: { filter?: 'all' | 'seen' | 'unseen'; offset?: number; pageSize?: number },
) {
  const unseen = threads.filter(waits);
  const seen = threads.filter((thread) => !waits(thread));
  return {
    comments: pageOf({ all: threads, seen, unseen }[filter], { pageSize: 10, ...page }).map(messageRecord),
    totals: { seen: String(seen.length), unseen: String(unseen.length) },
  };
}

function ownThread(market: Market, me: User, id: number): Thread {
  const threads = [...market.products.values()].flatMap((product) => product.threads);
  const thread = found(threads.find((one) => one.id === id));
  if (thread.author !== me && thread.product.seller !== me) throw refuse(403, 'This belongs to others');
  return thread;
}

const newestFirst = (a: Thread, b: Thread) => b.at.getTime() - a.at.getTime();

export const messages = [
  member('GET /users/{user}/seller/comments', { query }, ({ me, query }) =>
    inbox(me.products.flatMap(({ threads }) => threads).sort(newestFirst), isUnanswered, query),
  ),
  member('GET /users/{user}/buyer/comments', { query }, ({ me, query }) =>
    inbox(me.threads, (thread) => !thread.seenByBuyer, query),
  ),
  member('GET /comments/{id}', {}, ({ me, market, path }) => messageRecord(ownThread(market, me, path.id))),
  member('POST /comments/{id}/comments', { body: { comment: filled } }, ({ me, market, path, body }) => {
    const thread = ownThread(market, me, path.id);
    mustBeWelcome(me, thread.product.seller);
    return commentRecord(reply(market, me, thread, { text: body.comment }));
  }),
  member('POST /comments/{id}/seens', {}, ({ me, market, path }) => {
    const thread = ownThread(market, me, path.id);
    if (thread.author === me) thread.seenByBuyer = true;
    else thread.seenBySeller = true;
    return {};
  }),
];
