/*
 * Draws grey blocks in the order of a card's parts: seller, photo, title, prices, size and footer.
 * The photo block uses the same `photoHeight` as the real card, so both grow alike with the
 * window.
 */
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { photoHeight, tile } from './tile';

interface ProductCardSkeletonProps {
  /** The same as the prop of `ProductCard`. */
  windowWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** Shown in place of a `ProductCard` while the product loads. */
export function ProductCardSkeleton({ windowWidth, style }: ProductCardSkeletonProps) {
  const { width } = useWindowDimensions();
  return (
    <View aria-hidden style={[tile, styles.card, style]}>
      <View style={styles.seller}>
        <View style={[styles.block, styles.person]} />
        <View style={[styles.block, styles.name]} />
      </View>
      <View style={[styles.block, { height: photoHeight(windowWidth ?? width) }]} />
      <View style={[styles.block, { height: 28 }]} />
      <View style={[styles.block, { height: 35 }]} />
      <View style={[styles.block, { height: 17 }]} />
      <View style={[styles.block, { height: 40 }]} />
    </View>
  );
}

/**
 * Besides the photo, the blocks add up to 156, the five gaps to 25 and the padding to 9. Change
 * these together with the card's own heights, or the list moves when the products arrive.
 */
const styles = StyleSheet.create({
  card: { gap: 5, paddingBottom: 9 },
  block: { borderRadius: 4, backgroundColor: '#eeeeee' },
  seller: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  person: { width: 36, height: 36, borderRadius: 18 },
  name: { flex: 1, height: 14 },
});
