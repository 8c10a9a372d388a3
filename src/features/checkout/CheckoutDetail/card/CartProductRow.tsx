/*
 * Shows one product of the cart with its price, and buttons to mark it as a favourite or remove
 * it. Both prices arrive worked out, and the row only decides whether the earlier one is shown.
 * The picture and texts open the product, while the two buttons lie outside that touch area. A
 * press on the bin only reports the product, so the parent can ask first.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { FavouriteButton } from '~/blocks/products/FavouriteButton';
import { ProductImage } from '~/blocks/products/ProductImage';
import { openProduct } from '~/navigation/openPage';
import { Press } from '~/ui/press';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CartTrashButton } from './CartTrashButton';

interface CartProductRowProps {
  product: ProductRecord;
  /** The present price, with the closet's promotion. */
  price: number;
  /** The price without the promotion. */
  before: number;
  /**
   * Comes after the row's own styles, so a colour in it also replaces the red of the earlier
   * price.
   */
  textStyle: StyleProp<TextStyle>;
  onRemove: (product: ProductRecord) => void;
}

/**
 * With a `price` of 800 and a `before` of 1000, 1000 is struck through in front of 800. If they
 * are equal, only `price` is shown.
 */
export function CartProductRow({ product, price, before, textStyle, onRemove }: CartProductRowProps) {
  const { id, title } = product;
  return (
    <View style={styles.row}>
      <Press
        label={`${title}, $${formatCurrency(price)}`}
        onPress={() => openProduct(id)}
        style={styles.product}
      >
        <ProductImage source={product.main_image?.product_small} style={styles.photo} />
        <View style={styles.texts}>
          <ZofText fontSize={14} numberOfLines={2} style={textStyle}>
            {title}
          </ZofText>
          <View style={styles.prices}>
            {price < before && (
              <ZofText fontSize={13} style={[styles.before, textStyle]}>
                ${formatCurrency(before)}
              </ZofText>
            )}
            <ZofBoldText fontSize={15} style={textStyle}>
              ${formatCurrency(price)}
            </ZofBoldText>
          </View>
        </View>
      </Press>
      <FavouriteButton product={product} productId={id} count={product.count_favourite} noCounter />
      <CartTrashButton label={`Eliminar ${title}`} onPress={() => onRemove(product)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  product: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 10 },
  photo: { width: 50, height: 50, borderRadius: 4 },
  texts: { flex: 1, rowGap: 2 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  before: { textDecorationLine: 'line-through', color: ThemeColors.liveRed },
});
