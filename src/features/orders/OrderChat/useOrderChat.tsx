import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { modalErrors } from '~/base/errorTexts';
import type { CommentRecord } from '~/base/records/comment';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { getChat, lastOwn, writeInChat } from '~/state/order/chat';

/** The messages between the buyer and the seller of an order. Only one request runs at a time. */
export function useOrderChat(orderId: number) {
  const error = useErrorDialog();
  const [messages, setMessages] = useState<CommentRecord[]>();
  const [loading, setLoading] = useState<'opening' | 'refreshing' | null>('opening');

  const message = useMessage(async (comment) => {
    const last = await writeInChat(orderId, comment, messages ?? []);
    if (last.body) setMessages((held = []) => [...held, last.body]);
    if (isFailure(last)) error.tell(last, { message: modalErrors(last.meta?.message) });
    return !isFailure(last);
  });
  /**
   * If the response to a sent message was lost, the message is still in the text field. When the loaded messages
   * contain it, the field is cleared, so that the user doesn't send it twice.
   */
  const show = (news: CommentRecord[]) => {
    const own = lastOwn(news);
    if (own && own.id !== lastOwn(messages ?? [])?.id)
      message.setText((text) => (text === own.comment ? '' : text));
    setMessages(news);
  };
  const load = () =>
    getChat(orderId).then((last) => {
      setLoading(null);
      if (last.body) show(last.body);
      if (isFailure(last)) error.tell(last, { message: modalErrors(last.meta?.message) });
    });
  const isFocused = useIsFocused();
  const open = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused) return;
    void open();
    // When the user returns to this page, the messages are loaded again.
    return () => setLoading('opening');
  }, [isFocused]);

  const start = (why: 'opening' | 'refreshing') => {
    if (loading || message.isSending) return undefined;
    setLoading(why);
    return load();
  };
  return {
    messages,
    message,
    loading,
    retry: () => start('opening'),
    refresh: () => start('refreshing'),
    errorDialog: error.dialog,
  };
}
