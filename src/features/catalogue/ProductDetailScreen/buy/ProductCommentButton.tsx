import type { ProductRecord } from '../../../../base/records/product';
import { OutlineButton } from '../../../../ui/buttons/OutlineButton';
import { useAuthGuard } from '../../../../ui/guard/authGuard';
import { ThemeColors } from '../../../../ui/theme';

const cream = { minWidth: 0, borderWidth: 0, backgroundColor: ThemeColors.cream };

/** Leads to all comments, where she adds hers. */
export function ProductCommentButton({ product }: { product: ProductRecord }) {
  const { navigate } = useAuthGuard();
  return (
    <OutlineButton
      text="Comentar"
      textColor={ThemeColors.warmGray}
      icon="message-circle"
      iconRight
      onPress={() => navigate('ProductComments', { productId: product.id })}
      style={cream}
    />
  );
}
