/*
 * Draws the blocks of `means` one below the other in a scrolling page, each with an optional
 * title, subtitle and grid of logos. The content and its order come from `means`, and the page
 * keeps no state. The rule about dividers goes by position, so reordering the blocks there changes
 * which of them are separated here.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShopButtons } from '~/blocks/header/ShopButtons';
import { useHeader } from '~/ui/header/useHeader';
import { Divider } from '~/ui/layout/Divider';
import { ScreenSafeArea } from '~/ui/layout/ScreenSafeArea';
import { ScrollArea } from '~/ui/list/ScrollArea';
import { Picture } from '~/ui/Picture';
import { ZofBoldText, ZofLightText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { means, type Means } from './means';

/**
 * Sets both the width of a cell (100 / 4 = 25%) and which cells start a row: those at 0, 4, 8 and
 * so on, which stay aligned to the left.
 */
const IN_A_ROW = 4;

/**
 * A logo is also its key, so it may occur just once in a block. Its label is the name with the
 * first hyphen turned into a space: `banco-ciudad` is read as "banco ciudad".
 */
const Block = ({ title, subTitle, logos = [] }: Means) => (
  <View style={styles.block}>
    {title && (
      <ZofBoldText accessibilityRole="header" fontSize={19}>
        {title}
      </ZofBoldText>
    )}
    {subTitle && <ZofLightText fontSize={15}>{subTitle}</ZofLightText>}
    {logos.length > 0 && (
      <View style={styles.logos}>
        {logos.map((logo, i) => (
          <View key={logo} style={[styles.cell, i % IN_A_ROW > 0 && styles.inRow]}>
            <Picture name={logo} label={logo.replace('-', ' ')} style={styles.logo} />
          </View>
        ))}
      </View>
    )}
  </View>
);

/** Shows the ways to pay for a product. */
export default function ProductPaymentMethods() {
  useHeader({ right: ShopButtons });
  return (
    <ScreenSafeArea style={styles.page}>
      <ScrollArea contentContainerStyle={styles.content}>
        {means.map((one, i) => (
          <Fragment key={i}>
            {/* No line between the first two blocks, because both are about credit cards. */}
            {i > 1 && <Divider style={styles.line} />}
            <Block {...one} />
          </Fragment>
        ))}
      </ScrollArea>
    </ScreenSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: ThemeColors.lightGray },
  content: { rowGap: 20, padding: 24 },
  block: { rowGap: 6 },
  line: { width: '50%', height: 0.5 },
  logos: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8, marginTop: 6, paddingRight: 8 },
  cell: { width: `${100 / IN_A_ROW}%` },
  inRow: { alignItems: 'center' },
  logo: { width: '92%', aspectRatio: 1.6 },
});
