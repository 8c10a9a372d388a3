import type { Id } from '~/base/address';
import { knownError } from '~/base/errorTexts';
import { useMessage } from '~/blocks/conversation/useMessage';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import type { Outcome } from '~/state/core/ask';
import { useAppDispatch } from '~/state/hooks';
import { addBuyerComment } from '~/state/product/creators';

/** The texts of the dialog when a request for comments fails. */
export const commentFailure =
  (texts: { title: string; message: string }) =>
  ({ meta }: Outcome) => ({ ...texts, message: knownError(meta?.message) ?? texts.message });

interface Options {
  failure: ReturnType<typeof commentFailure>;
  onSent?: () => void;
}

/** The comment that the user is writing about a product, and the function that sends it. */
export function useCommentBox(productId: Id, { failure, onSent }: Options) {
  const dispatch = useAppDispatch();
  const { validateWithCallback } = useAuthGuard();
  const { submit, ...message } = useMessage({
    to: `product ${productId}`,
    what: 'enviar tu comentario',
    post: async ({ text }) => {
      const last = await dispatch(addBuyerComment(productId, { comment: text.trim() }));
      if (addBuyerComment.done.match(last)) onSent?.();
      return last;
    },
    failure,
    // On the product's own page the field is far below what she would see first.
    page: { key: '', name: 'ProductComments', params: { productId } },
  });
  /** A guest has to sign in first. Her text stays in the field. */
  const send = () => validateWithCallback(submit);

  return { ...message, send };
}
