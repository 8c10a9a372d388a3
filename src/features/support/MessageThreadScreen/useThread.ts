import { useState } from 'react';
import type { Id } from '~/base/address';
import { modalErrors } from '~/base/errorTexts';
import { useConversation } from '~/blocks/conversation/useConversation';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { getThread, markAsSeen, replyTo } from '~/state/comments/creators';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';

/** Loads a question with its replies. The user can reply and mark it as seen, but only one of them at a time. */
export function useThread(parentId: Id) {
  const dispatch = useAppDispatch();
  const error = useErrorDialog();
  const asked = useConversation(parentId, async (id) => (await getThread(id)).body);
  const { answer: thread, change, refresh } = asked;
  const [isMarking, setMarking] = useState(false);

  const message = useMessage({
    to: `question ${parentId}`,
    what: 'enviar tu respuesta',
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
    failure: ({ meta }) => ({ title: 'Error!', message: modalErrors(meta?.message) }),
    refresh,
  });

  const mark = async () => {
    setMarking(true);
    const last = await markAsSeen(parentId);
    if (isFailure(last)) {
      const text = 'Hubo un error al marcar el producto como visto. Intenta de nuevo';
      error.tell(last, { title: 'Error!', message: text });
    } else if (last.body) change((held) => ({ ...held, seen_by_seller: true }));
    else refresh();
    setMarking(false);
  };

  return {
    asked,
    message,
    markAsSeen: mark,
    isBusy: message.isSending || isMarking || asked.refreshing,
    errorDialog: error.dialog,
  };
}
