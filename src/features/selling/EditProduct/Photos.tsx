/*
 * Shows the photos of a product, the main one large and the others in a row below, with buttons
 * that open the page where they are edited. If new photos failed to be saved, a link below leads
 * to them.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductRecord } from '~/base/records/product';
import { ProductImage } from '~/blocks/products/ProductImage';
import { navigate } from '~/navigation/navigation';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ThemeColors, windowSize } from '~/ui/theme';
import { useNewPhotos } from '../shared/unsaved';
import { EditButton } from './EditButton';

/**
 * On a window 360 wide this gives 198, and the style makes the height 5/4 of it, 247.5. From about
 * 582 on, the width stays at 320.
 */
const width = Math.min(windowSize.windowWidth * 0.55, 320);
const GAP = 8;
/** The width of a small photo: five of them fit in a row. */
const small = (Math.min(windowSize.windowWidth - 40, 480) - 4 * GAP) / 5;

/**
 * The main photo counts as number 1, so the labels of the others start with "Foto 2".
 */
export const Photos = ({ product }: { product: ProductRecord }) => {
  const others = product.secondary_images ?? [];
  // More than three small photos leave no room for a button.
  const hasButton = others.length <= 3;
  return (
    <View style={styles.photos}>
      <View style={styles.row}>
        <View style={styles.slot} />
        <ProductImage source={product.main_image?.product_big} label="Foto principal" style={styles.large} />
        <EditButton label="las fotos" to="EditProductImage" />
      </View>
      {others.length > 0 && (
        <View style={styles.row}>
          {hasButton && <View style={styles.slot} />}
          <View style={styles.others}>
            {others.map((photo, i) => (
              <ProductImage
                key={photo.original}
                source={photo.product_small || photo.default_small}
                label={`Foto ${i + 2}`}
                style={styles.small}
              />
            ))}
          </View>
          {hasButton && <EditButton label="las otras fotos" to="EditProductImage" />}
        </View>
      )}
      <UnsavedPhotos product={product} />
    </View>
  );
};

/** Leads to new photos that failed to be saved. */
function UnsavedPhotos({ product }: { product: ProductRecord }) {
  // While a request is running the photos may still be saved, so the link waits until it has
  // ended. It also needs at least one file that is waiting.
  const { waiting, isSending } = useNewPhotos(product);
  if (isSending || !waiting.files.length) return null;
  return (
    <UnderlinedLinkButton
      text="Tus fotos nuevas no se guardaron. Ver y guardar"
      onPress={() => navigate('EditProductImage')}
      style={styles.unsaved}
      textStyle={styles.red}
    />
  );
}

/**
 * `large` and `small` share the ratio of 4 to 5, so a change of one height should be made in both.
 */
const styles = StyleSheet.create({
  photos: { rowGap: GAP },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As wide as the button on the other side, so that the photos are centred.
  slot: { width: 45 },
  large: { width, height: (width * 5) / 4, borderRadius: 6 },
  others: { flex: 1, flexDirection: 'row', justifyContent: 'center', columnGap: GAP },
  unsaved: { alignSelf: 'center' },
  red: { color: ThemeColors.zofRed },
  small: { width: small, height: (small * 5) / 4, borderRadius: 4 },
});
