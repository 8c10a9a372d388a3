import type { Id } from '~/base/address';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { addBuyerComment } from '~/state/product/creators';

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
  const showFailure = () => error.show(failure);
  const { submit, ...message } = useMessage(async (text) => {
    const last = await dispatch(addBuyerComment(productId, { comment: text.trim() }));
    if (addBuyerComment.done.match(last)) onSent?.();
    if (isFailure(last)) error.tell(last, failure);
    return !isFailure(last);
  });
  /** A guest signs in first, and finds her text when she is back. */
  const send = () => validateWithCallback(() => void submit());

  return { ...message, send, showFailure, errorDialog: error.dialog };
}
