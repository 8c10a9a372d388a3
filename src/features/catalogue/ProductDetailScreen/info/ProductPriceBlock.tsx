/*
 * Shows the earlier prices struck through, then the price that holds at the moment `at`, then the
 * reduction in percent. pricesOf decides which prices appear, and percentOff whether a percentage
 * does.
 */
import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import { pricesOf } from '~/blocks/products/prices';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import type { Shown } from '../useShown';
import { percentOff } from './percentOff';

export function ProductPriceBlock({ product, at }: Shown) {
  const { before, now } = pricesOf(product, at);
  // Measured from the original price: 10000 lowered to 6400 gives 36. It is undefined instead of
  // 0, so `percent &&` can't leave a bare 0 outside of a text.
  const percent = percentOff(product, now);
  return (
    <View style={styles.row}>
      {before.map((price) => (
        <ZofMediumText key={price} fontSize={18} style={styles.before}>
          ${formatCurrency(price)}
        </ZofMediumText>
      ))}
      <ZofBoldText fontSize={26}>${formatCurrency(now)}</ZofBoldText>
      {percent && (
        <ZofBoldText fontSize={18} style={styles.percent}>
          {percent}% OFF
        </ZofBoldText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 6, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10 },
  before: { textDecorationLine: 'line-through' },
  percent: { color: ThemeColors.zofRed },
});
