/*
 * Shows a heading and one carousel for each section that `useContinueSections` returns. The
 * sections come first without products, and a carousel counts as loading until its list is set; an
 * empty list ends the loading too. `source` is the key, so it has to be unique among the sections.
 */
import { StyleSheet, View } from 'react-native';
import { ProductCarouselSection } from '~/blocks/products/ProductCarouselSection';
import { useLinkRouter } from '~/links/router';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { useContinueSections } from './useContinueSections';

/** More products that the buyer might like, below the purchase that she has just made. */
export function KeepShoppingCarousels() {
  // The router gets the target without its leading slash: "/a/b" becomes "a/b".
  const router = useLinkRouter();
  const sections = useContinueSections();
  return (
    <View>
      <View style={styles.band}>
        <ZofMediumText fontSize={16} style={styles.title}>
          Seguí comprando!
        </ZofMediumText>
      </View>
      <View style={styles.rows}>
        {sections.map(({ title, source, target, products }) => (
          <ProductCarouselSection
            key={source}
            title={title}
            products={products}
            isLoading={!products}
            onViewAllPress={() => router.navigate(target.replace(/^\//, ''))}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    height: 70,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.backgroundYellow,
  },
  title: { color: ThemeColors.zofRed },
  rows: { paddingBottom: 20, borderRadius: 12, backgroundColor: ThemeColors.backgroundGrey },
});
