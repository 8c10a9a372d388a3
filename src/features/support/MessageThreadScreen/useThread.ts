import { useEffect, useEffectEvent, useState } from 'react';
import type { Id } from '~/base/address';
import { modalErrors } from '~/base/errorTexts';
import type { CommentRecord, MessageThreadRecord } from '~/base/records/comment';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { commentService } from '~/state/comments/service';
import { ask, isFailure } from '~/state/core/ask';
import { items, optional, record, type Raw } from '~/state/core/body';
import { useAppDispatch } from '~/state/hooks';
import { reloadComments } from '~/state/product/creators';

function threadIn(body: Raw<MessageThreadRecord>): MessageThreadRecord {
  const thread = record(body, 'id', 'author', 'product');
  items(thread.child_comments ?? [], 'id', 'author');
  return thread;
}

/** A reply that the server doesn't tell about was taken all the same. */
function replyIn(body: Raw<CommentRecord | null>): CommentRecord | null {
  const reply = optional(body);
  return reply?.id && reply.author ? reply : null;
}

/** A question with its replies, and what can be done with it: one thing at a time. */
export function useThread(parentId: Id) {
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const [thread, setThread] = useState<MessageThreadRecord>();
  /** Why there is no thread, in words for the user. */
  const [failure, setFailure] = useState<string>();
  const [isMarking, setMarking] = useState(false);

  const load = () =>
    ask(() => commentService.getCommentsByParentId(parentId), threadIn).then((last) => {
      if (last.body) setThread(last.body);
      setFailure(isFailure(last) ? modalErrors(last.meta?.message) : undefined);
    });
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);

  const message = useMessage(async (text) => {
    const last = await ask(
      () => commentService.addSellerComment(parentId, { comment: text.trim() }),
      replyIn,
    );
    if (isFailure(last)) {
      error.show({ title: 'Error!', message: modalErrors(last.meta?.message) });
      return false;
    }
    const reply = last.body;
    if (reply) {
      setThread((held) => held && { ...held, child_comments: [...(held.child_comments ?? []), reply] });
    } else await load();
    if (thread) dispatch(reloadComments(thread.product.id));
    return true;
  });

  const markAsSeen = async () => {
    setMarking(true);
    const last = await ask(
      () => commentService.markCommentAsSeen(parentId),
      (body) => !!optional(body),
    );
    if (isFailure(last)) {
      const text = 'Hubo un error al marcar el producto como visto. Intenta de nuevo';
      error.show({ title: 'Error!', message: text });
    } else if (last.body) setThread((held) => held && { ...held, seen_by_seller: true });
    else await load();
    setMarking(false);
  };

  return {
    thread,
    failure,
    retry: () => {
      setFailure(undefined);
      return load();
    },
    message,
    markAsSeen,
    isBusy: message.isSending || isMarking,
    errorDialog: error.dialog,
  };
}
