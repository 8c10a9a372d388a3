import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { labelOf } from '../../../base/labels/labelOf';
import { conditionLabels } from '../../../base/labels/products';
import type { ProductRecord } from '../../../base/records/product';
import { ColorSwatch } from '../../../ui/pickers/ColorSwatch';
import { ZofMediumText, ZofText } from '../../../ui/text';
import { ProductGallery } from './gallery/ProductGallery';
import { ProductDescription } from './info/ProductDescription';
import { ProductPriceBlock } from './info/ProductPriceBlock';
import { ProductPromotionBanner } from './info/ProductPromotionBanner';
import { ProductSocialActions } from './info/ProductSocialActions';
import { ProductTagChips } from './info/ProductTagChips';
import { ProductViewCount } from './info/ProductViewCount';

const Details = ({ product: { size, condition, color } }: { product: ProductRecord }) => (
  <View style={styles.details}>
    <ZofText fontSize={16}>
      {`Talle ${size.name} - ${labelOf(conditionLabels, condition)}`}
      {color && ' - '}
    </ZofText>
    <ColorSwatch color={color} size={20} withText={false} />
  </View>
);

/** What a buyer needs to judge the product. */
export function ProductInfo({ product }: { product: ProductRecord }) {
  const width = useWindowDimensions().width - 60;
  return (
    <>
      <ProductViewCount product={product} />
      <View style={styles.pictures}>
        <ProductGallery product={product} width={width} />
        <ProductSocialActions product={product} />
      </View>
      <ZofMediumText fontSize={24} numberOfLines={2} accessibilityRole="header" style={styles.title}>
        {product.title}
      </ZofMediumText>
      <ProductPriceBlock product={product} />
      <Details product={product} />
      <ProductPromotionBanner product={product} />
      <ProductTagChips product={product} />
      <ProductDescription product={product} />
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { alignSelf: 'center' },
  title: { marginTop: 16 },
  details: { marginTop: 6, flexDirection: 'row', alignItems: 'center' },
});
