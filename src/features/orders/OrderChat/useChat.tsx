import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { modalErrors } from '~/base/errorTexts';
import type { CommentRecord } from '~/base/records/comment';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { ask, isFailure, type Asked } from '~/state/core/ask';
import { list, optional, record, type Raw } from '~/state/core/body';
import { orderService } from '~/state/order/service';

/** The first message carries the others; without any there is nothing. */
function messagesIn(body: Raw<Partial<CommentRecord>>): CommentRecord[] {
  const first = optional(body);
  const messages = first?.id ? [first, ...(first.child_comments ?? [])] : [];
  return list(messages as unknown as Raw<CommentRecord[]>, 'id', 'author');
}

/** What the two sides of an order write to each other. One request runs at a time. */
export function useChat(orderId: number) {
  const error = useErrorDialog();
  const [messages, setMessages] = useState<CommentRecord[]>();
  const [loading, setLoading] = useState<'opening' | 'refreshing' | null>('opening');
  const tellIfFailed = (last: Asked<unknown>) => {
    if (isFailure(last)) error.show({ message: modalErrors(last.meta?.message) });
  };
  const load = () =>
    ask(() => orderService.getComments(orderId), messagesIn).then((last) => {
      setLoading(null);
      if (last.body) setMessages(last.body);
      tellIfFailed(last);
    });
  const isFocused = useIsFocused();
  const open = useEffectEvent(load);
  useEffect(() => {
    if (!isFocused) return;
    void open();
    // What is written meanwhile is read when she is back.
    return () => setLoading('opening');
  }, [isFocused]);

  const message = useMessage(async (comment) => {
    const last = await ask(
      () => orderService.sendComment(orderId, { comment }),
      (body) => record(body, 'id', 'author'),
    );
    if (last.body) setMessages((held = []) => [...held, last.body]);
    tellIfFailed(last);
    return !isFailure(last);
  });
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
