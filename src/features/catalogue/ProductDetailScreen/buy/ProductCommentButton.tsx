import type { ProductRecord } from '~/base/records/product';
import { useAuthGuard } from '~/blocks/guard/authGuard';
import { openComments } from '~/navigation/openPage';
import { TalkButton } from '../TalkButton';

/** Opens the page with all comments, where the user can write one. */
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
