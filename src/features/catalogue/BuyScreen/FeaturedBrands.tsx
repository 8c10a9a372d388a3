/*
 * Lays out brands as a grid of two columns, each tile with a photo on the right and the brand's
 * name in a band across the bottom. A brand without a medium photo gets a pink heart instead.
 * Pressing a tile hands the whole brand record to the parent.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { BrandRecord } from '~/base/records/catalogue';
import { Picture } from '~/ui/Picture';
import { Press } from '~/ui/press';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ZofMediumText } from '~/ui/text';

interface FeaturedBrandsProps {
  brands: readonly BrandRecord[];
  onPress: (brand: BrandRecord) => unknown;
}

export function FeaturedBrands({ brands, onPress }: FeaturedBrandsProps) {
  // Each tile gives up 15 for its side margins, 10 outside and 5 inside. At a width of 390 a tile
  // is 390 / 2 - 15 = 180 wide, and two of them with margins fill 2 × 195 = 390. A change to the
  // margins must change the 15 too, and the grid must span the window, or the second tile wraps.
  const { width } = useWindowDimensions();
  return (
    <View style={styles.grid}>
      {brands.map((brand, i) => (
        <Press
          key={brand.id}
          onPress={() => onPress(brand)}
          style={[styles.tile, { width: width / 2 - 15 }, i % 2 ? styles.right : styles.left]}
        >
          {brand.media?.brand_medium ? (
            <ProductImage source={brand.media.brand_medium} style={styles.photo} />
          ) : (
            <Picture name="heart/heart-pink" style={styles.photo} />
          )}
          <View style={styles.band}>
            <ZofMediumText fontSize={15}>{brand.name.toUpperCase()}</ZofMediumText>
          </View>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: {
    height: 115,
    marginBottom: 10,
    borderRadius: 8,
    overflow: 'hidden',
    alignItems: 'flex-end',
    backgroundColor: 'rgb(239, 237, 237)',
  },
  left: { marginLeft: 10, marginRight: 5 },
  right: { marginLeft: 5, marginRight: 10 },
  photo: { width: 115, height: 115 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: 5,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(239, 237, 237, 0.5)',
  },
});
