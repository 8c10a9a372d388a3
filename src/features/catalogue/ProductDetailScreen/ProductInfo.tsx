/*
 * Lays out what a product's page says about the product itself, from the price badge and photos
 * down to the description. It takes everything from its two props and requests nothing itself. The
 * one thing it works out is the width of the photos, from the size of the window.
 */
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { labelOf } from '~/base/labels/labelOf';
import { conditionLabels } from '~/base/labels/products';
import type { ProductRecord } from '~/base/records/product';
import { ColorSwatch } from '~/ui/pickers/ColorSwatch';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ProductGallery } from './gallery/ProductGallery';
import { ProductDescription } from './info/ProductDescription';
import { ProductPriceBadge } from './info/ProductPriceBadge';
import { ProductPriceBlock } from './info/ProductPriceBlock';
import { ProductPromotionBanner } from './info/ProductPromotionBanner';
import { ProductSocialActions } from './info/ProductSocialActions';
import { ProductTagChips } from './info/ProductTagChips';
import { ProductViewCount } from './info/ProductViewCount';
import type { Shown } from './useShown';

/**
 * The second dash is added only if there is a colour, so that the line doesn't end in a dash with
 * nothing behind it. The swatch comes without its name, as the text before it is already long.
 */
const Details = ({ product: { size, condition, color } }: { product: ProductRecord }) => (
  <View style={styles.details}>
    <ZofText fontSize={16}>
      {`Talle ${size.name} - ${labelOf(conditionLabels, condition)}`}
      {color && ' - '}
    </ZofText>
    <ColorSwatch color={color} size={20} withText={false} />
  </View>
);

/** The product itself: photos, title, prices and description. */
export const ProductInfo = memo(function ProductInfo({ product, at }: Shown) {
  // The hook renders the component again when the window changes, as when a tablet is turned. On a
  // window of 390 x 844 the width is min(330, 439) = 330, set by the margins. On one of 1024 x 768
  // it is min(964, 399) = 399, set by the height.
  const window = useWindowDimensions();
  // Photos are upright. The limit by the height makes a whole photo fit into the window of a tablet.
  const width = Math.min(window.width - 60, Math.round(0.52 * window.height));
  // The badge, the price block and the promotion banner get the same `at`, so the three can't
  // disagree about it within one render.
  return (
    <>
      <ProductPriceBadge product={product} at={at} />
      <ProductViewCount product={product} />
      <View style={styles.pictures}>
        <ProductGallery product={product} width={width} />
        <ProductSocialActions product={product} />
      </View>
      <ZofMediumText fontSize={24} numberOfLines={2} accessibilityRole="header" style={styles.title}>
        {product.title}
      </ZofMediumText>
      <ProductPriceBlock product={product} at={at} />
      <Details product={product} />
      <ProductPromotionBanner product={product} at={at} />
      <ProductTagChips product={product} />
      <ProductDescription product={product} />
    </>
  );
});

/**
 * `pictures` is centred because the photos can be much narrower than the window. The social
 * actions sit in the same box and so keep to the photos rather than to the edge of the screen.
 */
const styles = StyleSheet.create({
  pictures: { alignSelf: 'center' },
  title: { marginTop: 16 },
  details: { marginTop: 6, flexDirection: 'row', alignItems: 'center' },
});
