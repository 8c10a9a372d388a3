/*
 * Draws one row of products: the photo on the left, and beside it the title, a red notice if the
 * return is compulsory, and a line of details. It keeps no state and handles no presses, so
 * whatever encloses it has to do the choosing. The row fills its parent because of `flex: 1`.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { OrderItem } from '~/base/records/order';
import { ProductImage } from '~/blocks/products/ProductImage';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface ExchangeItemProps {
  item: OrderItem;
  /** The product was free, and has to be returned together with the others. */
  mandatory: boolean;
}

/** A product that the buyer can return. */
export function ExchangeItem({ item: { product, buying_price }, mandatory }: ExchangeItemProps) {
  const { title, main_image, size, sku } = product;
  // Size and SKU may be missing, and `filter(Boolean)` drops them before the join, so no separator
  // is left dangling. With size M and no SKU the line is the price, then ' · ', then 'Talle M'.
  // The price itself always stays, because its string starts with '$' and so is never empty.
  const details = [
    `$${formatCurrency(buying_price)}`,
    size && `Talle ${size.name}`,
    sku && `Sku: ${sku}`,
  ].filter(Boolean);
  return (
    <View style={styles.item}>
      <ProductImage source={main_image?.product_small} style={styles.photo} />
      <View style={styles.texts}>
        <ZofMediumText fontSize={15} numberOfLines={2}>
          {title}
        </ZofMediumText>
        {mandatory && (
          <ZofMediumText fontSize={13} style={styles.mandatory}>
            Cambio obligatorio
          </ZofMediumText>
        )}
        <ZofText fontSize={14}>{details.join(' · ')}</ZofText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  item: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  photo: { width: 60, height: 75, borderRadius: 4 },
  texts: { flex: 1, rowGap: 3 },
  mandatory: { color: ThemeColors.zofRed },
});
