import { StyleSheet, View } from 'react-native';
import { Picture } from '~/ui/Picture';
import { badgeOf } from '~/blocks/products/promotions';
import type { Shown } from '../useShown';

/** The badge in the corner of the photos, which shows why the price is reduced. */
export function ProductPriceBadge({ product, at }: Shown) {
  const icon = badgeOf(product, at);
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
