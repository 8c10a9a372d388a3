import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { Picture } from '~/ui/Picture';
import { badgeOf } from '~/blocks/products/promotions';

/** In the corner of the pictures: what lowers the price. */
export function ProductPriceBadge({ product }: { product: ProductRecord }) {
  const icon = badgeOf(product);
  return (
    icon && (
      <View style={styles.badge}>
        <Picture name={icon} size={60} />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  // Touches go to the pictures.
  badge: { position: 'absolute', top: 28, left: 10, zIndex: 1, pointerEvents: 'none' },
});
