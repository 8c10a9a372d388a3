/*
 * Prints the earlier prices struck through, followed by the current one in bold; `pricesOf`
 * decides which ones appear.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { formatPrice } from '~/base/money';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { pricesOf, type PricedProduct } from './prices';

interface ProductPriceRowProps {
  product: PricedProduct;
  style?: StyleProp<ViewStyle>;
}

export function ProductPriceRow({ product, style }: ProductPriceRowProps) {
  // `lowered` is separate from `before`: prices of 900, 700 and 700 strike out 900, yet 700 isn't
  // red.
  const { before, now, lowered } = pricesOf(product);
  return (
    <View style={[styles.row, style]}>
      {before.map((price, i) => (
        <ZofText key={i} fontSize={12} style={styles.before}>
          ${formatPrice(price)}
        </ZofText>
      ))}
      <ZofBoldText fontSize={17} style={lowered && styles.lowered}>
        ${formatPrice(now)}
      </ZofBoldText>
    </View>
  );
}

/**
 * The height is fixed, so cards with and without earlier prices stay aligned, and long prices can
 * wrap onto a second line.
 */
const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  before: { textDecorationLine: 'line-through' },
  lowered: { color: ThemeColors.zofRed },
});
