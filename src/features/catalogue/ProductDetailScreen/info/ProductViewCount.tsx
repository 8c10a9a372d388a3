/*
 * Tells how many people have seen the product, with an eye beside the text.
 */
import { StyleSheet, View } from 'react-native';
import { formatFollowers } from '~/base/counts';
import type { ProductRecord } from '~/base/records/product';
import { Picture } from '~/ui/Picture';
import { ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

export function ProductViewCount({ product }: { product: ProductRecord }) {
  // At least 1, because the user is looking at the product.
  const views = product.views || 1;
  // The verb is singular for exactly 1, so it is chosen by the raw number and not by the formatted
  // one. 0 becomes "1 vio", and 1500 becomes "1.5k vieron".
  return (
    <View style={styles.row}>
      <Picture name="eye" size={18} tint={ThemeColors.warmGray} />
      <ZofLightText fontSize={17} style={styles.text}>
        {`${formatFollowers(views, 1)} ${views === 1 ? 'vio' : 'vieron'} este producto`}
      </ZofLightText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    marginVertical: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  text: { color: ThemeColors.warmGray },
});
