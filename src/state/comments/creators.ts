import type { Id } from '~/base/address';
import type { CommentRecord, MessageThreadRecord } from '~/base/records/comment';
import { ask, type Asked } from '../core/ask';
import { items, optional, record, type Raw } from '../core/body';
import { getUser } from '../core/session';
import { reloadComments } from '../product/creators';
import type { AppThunk } from '../store';
import { lastBy, messageDeed } from './messageDeed';
import { commentService } from './service';

function threadIn(body: Raw<MessageThreadRecord>): MessageThreadRecord {
  const thread = record(body, 'id', 'author', 'product');
  items(thread.child_comments ?? [], 'id', 'author');
  return thread;
}

/** Returns null if the response doesn't have the reply. The request has succeeded all the same. */
function replyIn(body: Raw<CommentRecord | null>): CommentRecord | null {
  const reply = optional(body);
  return reply?.id && reply.author ? reply : null;
}

export const getThread = (parentId: Id): Promise<Asked<MessageThreadRecord>> =>
  ask(() => commentService.getCommentsByParentId(parentId), threadIn);

/**
 * Sends a reply to a question. `thread` is the question as the page showed it when the user wrote her reply. The
 * comments of the product are loaded again, because its page shows the reply too.
 */
export const replyTo =
  (thread: MessageThreadRecord, comment: string): AppThunk<Promise<Asked<CommentRecord | null>>> =>
  async (dispatch) => {
    const { id, product } = thread;
    const user = getUser();
    const deed = messageDeed({
      to: `question ${id}`,
      text: comment,
      last: lastBy(user, thread),
      readLast: async () => lastBy(user, threadIn((await commentService.getCommentsByParentId(id)).data)),
      textOf: (said) => said.comment,
    });
    const last = await ask(() => commentService.addReply(id, { comment }), replyIn, 'any', deed);
    dispatch(reloadComments(product.id));
    return last;
  };

export const markAsSeen = (parentId: Id): Promise<Asked<boolean>> =>
  ask(
    () => commentService.markCommentAsSeen(parentId),
    (body) => !!optional(body),
  );
