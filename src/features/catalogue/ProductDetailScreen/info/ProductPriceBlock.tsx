import { StyleSheet, View } from 'react-native';
import { formatCurrency } from '~/base/money';
import type { ProductRecord } from '~/base/records/product';
import { pricesOf } from '~/blocks/products/prices';
import { ZofBoldText, ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { percentOff } from './percentOff';

export function ProductPriceBlock({ product }: { product: ProductRecord }) {
  const { before, now } = pricesOf(product);
  const percent = percentOff(product);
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
