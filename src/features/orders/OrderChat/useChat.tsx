import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { modalErrors } from '~/base/errorTexts';
import type { CommentRecord } from '~/base/records/comment';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { getChat, lastOwn, writeInChat } from '~/state/order/chat';

/** What the two sides of an order write to each other. One request runs at a time. */
export function useChat(orderId: number) {
  const error = useErrorDialog();
  const [messages, setMessages] = useState<CommentRecord[]>();
  const [loading, setLoading] = useState<'opening' | 'refreshing' | null>('opening');

  const message = useMessage(async (comment) => {
    const last = await writeInChat(orderId, comment, messages ?? []);
    if (last.body) setMessages((held = []) => [...held, last.body]);
    if (isFailure(last)) error.tell(last, { message: modalErrors(last.meta?.message) });
    return !isFailure(last);
  });
  /** A message whose answer was lost may have arrived since: then nobody has to send it again. */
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
      if (isFailure(last)) error.show({ message: modalErrors(last.meta?.message) });
    });
  const isFocused = useIsFocused();
  const open = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused) return;
    void open();
    // What is written meanwhile is read when she is back.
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
