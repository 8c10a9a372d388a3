/*
 * Shows a product's photo, title, size and condition in one row, with the time its seller was last
 * active. The seller's stats are asked for here if the product in the store comes without them,
 * and the row renders without that line until they arrive.
 */
import { StyleSheet, View } from 'react-native';
import { lastSeen } from '~/base/dates';
import { labelOf } from '~/base/labels/labelOf';
import { conditionLabels } from '~/base/labels/products';
import { getUserPublicStats } from '~/state/product/creators';
import type { SelectedProduct } from '~/state/product/state';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ZofLightText, ZofMediumText, ZofText } from '~/ui/text';
import { useSection } from '../shared/useSection';

/** The product that the comments are about. */
export function ProductSummary({ product }: { product: SelectedProduct }) {
  const { id, user } = product;
  // The condition is true only while the stats are missing, so a seller whose stats are already in
  // the store needs no further request. The product's id goes along with the seller's.
  useSection(!user.stats, user.stats, () => getUserPublicStats(user.id, id));
  // `seen` is empty-handed when there are no stats yet, and the line with the last connection is
  // then left out instead of showing a label without a time.
  const seen = lastSeen(user.stats?.last_activity);
  return (
    <View style={styles.row}>
      <ProductImage source={product.main_image?.product_small} style={styles.photo} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={18} numberOfLines={2} accessibilityRole="header">
          {product.title}
        </ZofMediumText>
        <ZofText fontSize={14}>{`Talle ${product.size.name}`}</ZofText>
        <ZofText fontSize={14}>{labelOf(conditionLabels, product.condition)}</ZofText>
        {!!seen && <ZofLightText fontSize={12}>{`Última conexión: ${seen}`}</ZofLightText>}
      </View>
    </View>
  );
}

/**
 * The row has a fixed height, so it doesn't move the list below when the last line appears. The
 * photo keeps the ratio 4:5, as 70 / 87.5 = 0.8.
 */
const styles = StyleSheet.create({
  row: { height: 120, flexDirection: 'row', alignItems: 'center', columnGap: 14, paddingHorizontal: 24 },
  photo: { width: 70, height: 87.5 },
  texts: { flex: 1 },
});
