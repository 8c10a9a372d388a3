import { useState } from 'react';
import type { Id } from '~/base/address';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { addBuyerComment } from '~/state/product/creators';
import { useErrorDialog } from '../useErrorDialog';
import { useAuthGuard } from '../guard/authGuard';

interface Options {
  /** What the user reads when something about the comments fails. */
  failure: { title: string; message: string };
  onSent?: () => void;
}

/** What the user writes about a product, and sending it. */
export function useCommentBox(productId: Id, { failure, onSent }: Options) {
  const dispatch = useAppDispatch();
  const { validateWithCallback } = useAuthGuard();
  const error = useErrorDialog();
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  const showFailure = () => error.show(failure);

  const post = async (comment: string) => {
    setText('');
    setIsSending(true);
    const last = await dispatch(addBuyerComment(productId, { comment }));
    setIsSending(false);
    if (addBuyerComment.done.match(last)) onSent?.();
    if (!isFailure(last)) return;
    // She may be writing the next one already.
    setText((since) => since || text);
    showFailure();
  };
  /** A guest signs in first, and finds her text when she is back. */
  const send = () => validateWithCallback(() => void post(text.trim()));

  return { text, setText, isSending, send, showFailure, errorDialog: error.dialog };
}
