import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { generateShareLink } from '~/base/urls';
import { FavouriteButton } from '~/blocks/products/FavouriteButton';
import { ShareButton } from '~/blocks/products/ShareButton';
import { ThemeColors } from '~/ui/theme';

/** Heart and share button, over the upper right corner of the pictures. */
export const ProductSocialActions = ({ product }: { product: ProductRecord }) => (
  <View style={styles.box}>
    <FavouriteButton
      product={product}
      productId={product.id}
      count={product.count_favourite}
      style={[styles.half, styles.line]}
    />
    <ShareButton title="Compartir producto" link={generateShareLink(product.id)} style={styles.half} />
  </View>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    right: 0,
    // Not `width`, because a long number of likes makes the box wider.
    minWidth: 57,
    height: 88,
    borderBottomLeftRadius: 12,
    backgroundColor: ThemeColors.white,
  },
  half: { height: 44, paddingHorizontal: 6 },
  line: { borderBottomWidth: 0.5, borderColor: ThemeColors.fontColorGray },
});
