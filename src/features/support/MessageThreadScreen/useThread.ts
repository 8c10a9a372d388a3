/*
 * Joins the loaded question with the two things that change it, a reply and the seen mark. Both
 * follow the same path: a response with a body is applied to the held thread at once, and a
 * success without one makes the thread load again. Failures are returned to the sending hooks,
 * which report them.
 */
import type { Id } from '~/base/address';
import { useConversation } from '~/blocks/conversation/useConversation';
import { useMessage } from '~/blocks/conversation/useMessage';
import { generalFailure, useSending } from '~/blocks/sending/useSending';
import { getThread, markAsSeen, replyTo } from '~/state/comments/creators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';

/** Loads a question with its replies. The user can reply and mark it as seen, but only one of them at a time. */
export function useThread(parentId: Id) {
  const dispatch = useAppDispatch();
  const marking = useSending();
  const asked = useConversation(parentId, async (id) => (await getThread(id)).body);
  const { answer: thread, change, refresh } = asked;

  const message = useMessage({
    to: `question ${parentId}`,
    what: 'enviar tu respuesta',
    // Runs only after the thread has loaded, as the box is not shown before. Hence the `!` on
    // `thread`.
    post: async ({ text }) => {
      const last = await dispatch(replyTo(thread!, text.trim()));
      const reply = last.body;
      if (reply)
        change((held) => ({
          ...held,
          child_comments: [...(held.child_comments ?? []), reply],
          // A seller who replies has also seen the question.
          seen_by_seller: held.seen_by_seller || reply.author.id !== held.author.id,
        }));
      else if (!isFailure(last)) refresh();
      return last;
    },
    failure: generalFailure,
    refresh,
  });

  // Returns the result even when it failed, because `send` needs it to decide whether to show
  // `notMarked`.
  const mark = async () => {
    const last = await markAsSeen(parentId);
    if (last.body) change((held) => ({ ...held, seen_by_seller: true }));
    else if (!isFailure(last)) refresh();
    return last;
  };
  const notMarked = {
    title: 'Error!',
    message: 'Hubo un error al marcar el producto como visto. Intenta de nuevo',
  };

  // `isBusy` also covers a reload, so nothing can be sent while the thread is about to be
  // replaced.
  return {
    asked,
    message,
    markAsSeen: () => marking.send('marcar la pregunta como vista', mark(), { failure: notMarked }),
    isBusy: message.isSending || marking.isSending || asked.refreshing,
  };
}
