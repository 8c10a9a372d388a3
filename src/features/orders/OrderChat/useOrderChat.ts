import { useState } from 'react';
import { modalErrors } from '~/base/errorTexts';
import { useConversation } from '~/blocks/conversation/useConversation';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { useVisit } from '~/blocks/useVisit';
import { isFailure, type Asked } from '~/state/core/ask';
import { getChat, lastOwn, writeInChat } from '~/state/order/chat';

/** The messages between the buyer and the seller of an order. They are loaded again at each visit. */
export function useOrderChat(orderId: number) {
  const error = useErrorDialog();
  const tell = (last: Asked<unknown>) => {
    if (isFailure(last)) error.tell(last, { message: modalErrors(last.meta?.message) });
  };
  const chat = useConversation(useVisit(), async () => {
    const last = await getChat(orderId);
    tell(last);
    return last.body;
  });
  const { answer: messages = [], change } = chat;
  /** The id of the user's last message. */
  const [newest, setNewest] = useState<number>();
  const message = useMessage(async (comment) => {
    const last = await writeInChat(orderId, comment, messages);
    if (last.body) {
      setNewest(last.body.id);
      change((held) => [...held, last.body]);
    }
    tell(last);
    return !isFailure(last);
  });
  // If the response to a sent message was lost, the message is still in the text field. When the loaded messages contain
  // it, the field is cleared, so that the user doesn't send it twice.
  const own = lastOwn(messages);
  if (own && own.id !== newest) {
    setNewest(own.id);
    message.setText((text) => (text === own.comment ? '' : text));
  }
  return { chat, message, errorDialog: error.dialog };
}
