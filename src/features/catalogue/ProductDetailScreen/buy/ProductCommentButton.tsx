import type { ProductRecord } from '../../../../base/records/product';
import { OutlineButton } from '../../../../ui/buttons/OutlineButton';
import { useAuthGuard } from '../../../../ui/guard/authGuard';
import { openComments } from '../../../../ui/openPage';
import { ThemeColors } from '../../../../ui/theme';

const cream = { minWidth: 0, borderWidth: 0, backgroundColor: ThemeColors.cream };

/** Leads to all comments, where she adds hers. */
export function ProductCommentButton({ product }: { product: ProductRecord }) {
  const { validateWithCallback } = useAuthGuard();
  return (
    <OutlineButton
      text="Comentar"
      textColor={ThemeColors.warmGray}
      icon="message-circle"
      iconRight
      onPress={() => validateWithCallback(() => openComments(product.id))}
      style={cream}
    />
  );
}
