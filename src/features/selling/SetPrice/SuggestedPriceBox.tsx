/*
 * Renders a gray box with a suggested price or price range as a link, above a note that it is
 * based on similar published products. The caller supplies both numbers and the press handler, so
 * the component holds no state and loads nothing.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '~/base/money';
import { UnderlinedLinkButton } from '~/ui/buttons/UnderlinedLinkButton';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface SuggestedPriceBoxProps {
  suggestedPrices: { min: number; max: number };
  handleShowSimilarProducts: () => void;
}

/** Shows the price range of similar products, which opens a list of them. */
export function SuggestedPriceBox({ suggestedPrices, handleShowSimilarProducts }: SuggestedPriceBoxProps) {
  const { min, max } = suggestedPrices;
  // Equal bounds would show the same price twice, so they collapse into one entry. With 300 and
  // 500 the link shows both formatted prices joined by " - "; with 500 and 500 it shows a single
  // one.
  const range = min === max ? [min] : [min, max];
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <ZofBoldText fontSize={13}>Precio de venta sugerido</ZofBoldText>
        <UnderlinedLinkButton
          text={`${range.map((price) => `$${formatPrice(price)}`).join(' - ')} >`}
          onPress={handleShowSimilarProducts}
          textStyle={styles.link}
        />
      </View>
      <ZofText fontSize={12}>Basado en productos similares publicados</ZofText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 14,
    paddingBottom: 12,
    borderRadius: 10,
    backgroundColor: ThemeColors.mediumGray,
  },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  link: { color: ThemeColors.zofRed, textDecorationLine: 'none' },
});
