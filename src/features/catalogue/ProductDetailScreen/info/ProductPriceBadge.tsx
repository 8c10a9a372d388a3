import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { Picture } from '~/ui/Picture';
import { badgeOf } from '~/blocks/products/promotions';

/** The badge in the corner of the photos, which shows why the price is reduced. */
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
  // Lets the photos below get the touches.
  badge: { position: 'absolute', top: 28, left: 10, zIndex: 1, pointerEvents: 'none' },
});
