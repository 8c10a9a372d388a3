/*
 * Joins the loading of an order's messages with the sending of new ones, so that both work on one
 * list and report failures in one dialog.
 */
import { modalErrors } from '~/base/errorTexts';
import { useConversation } from '~/blocks/conversation/useConversation';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useVisit } from '~/blocks/useVisit';
import { isFailure, type Asked } from '~/state/core/ask';
import { getChat, lastOwn, writeInChat } from '~/state/order/chat';

const failureOf = ({ meta }: Asked<unknown>) => ({ message: modalErrors(meta?.message) });

/** The messages between the buyer and the seller of an order. They are loaded again at each visit. */
export function useOrderChat(orderId: number) {
  const error = useErrorDialog();
  const chat = useConversation(useVisit(), async () => {
    const last = await getChat(orderId);
    if (isFailure(last)) error.tell(last, failureOf(last));
    return last.body;
  });
  const { answer: messages = [], change, refresh } = chat;
  // The user's latest message goes to useMessage together with refresh, so that a text whose
  // response was lost can be compared with what the chat holds.
  const own = lastOwn(messages);
  const message = useMessage({
    to: `order ${orderId}`,
    // The new message is added to the list held at that moment, not to the one from the render.
    // The result is returned even when it is a failure.
    post: async ({ text }) => {
      const last = await writeInChat(orderId, text, messages);
      if (last.body) change((held) => [...held, last.body]);
      return last;
    },
    failure: failureOf,
    last: own && { id: own.id, text: own.comment },
    refresh,
  });
  return { chat, message, errorDialog: error.dialog };
}
