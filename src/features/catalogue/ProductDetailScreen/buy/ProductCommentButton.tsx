import type { ProductRecord } from '~/base/records/product';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { openComments } from '~/navigation/openPage';
import { TalkButton } from '../TalkButton';

/** Leads to all comments, where she adds hers. */
export function ProductCommentButton({ product }: { product: ProductRecord }) {
  const { validateWithCallback } = useAuthGuard();
  return (
    <TalkButton
      text="Comentar"
      icon="message-circle"
      onPress={() => validateWithCallback(() => openComments(product.id))}
    />
  );
}
