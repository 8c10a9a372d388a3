import type { Id } from '~/base/address';
import { knownError } from '~/base/errorTexts';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { useErrorDialog } from '~/blocks/useErrorDialog';
import { isFailure, type Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { addBuyerComment } from '~/state/product/creators';

interface Options {
  /** The texts of the dialog when a request for comments fails. */
  failure: { title: string; message: string };
  onSent?: () => void;
}

/** The comment that the user is writing about a product, and the function that sends it. */
export function useCommentBox(productId: Id, { failure, onSent }: Options) {
  const dispatch = useAppDispatch();
  const { validateWithCallback } = useAuthGuard();
  const error = useErrorDialog();
  const tellFailure = (last: Outcome) =>
    error.tell(last, { ...failure, message: knownError(last.meta?.message) ?? failure.message });
  const { submit, ...message } = useMessage(async (text) => {
    const last = await dispatch(addBuyerComment(productId, { comment: text.trim() }));
    if (addBuyerComment.done.match(last)) onSent?.();
    if (isFailure(last)) tellFailure(last);
    return !isFailure(last);
  });
  /** A guest has to sign in first. Her text stays in the field. */
  const send = () => validateWithCallback(() => void submit());

  return { ...message, send, tellFailure, errorDialog: error.dialog };
}
