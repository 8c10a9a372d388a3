/*
 * Draws the back of a payment card at a fixed size: a dark stripe, then a row with a striped strip
 * beside a white box for the code. It holds no state and prints `code` just as it gets it, so an
 * empty string leaves the box blank.
 */
import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { CardFaceGradient } from './CardFaceGradient';

/**
 * Four bars of height 9 make the strip 36 high, as high as the code box beside it, so the number
 * of bars and both heights belong together.
 */
const bars = ['rgb(200,196,192)', 'rgb(226,222,218)', 'rgb(200,196,192)', 'rgb(226,222,218)'];

/** The back of a card, with the security code. */
export const CardBack = ({ code }: { code: string }) => (
  <CardFaceGradient style={styles.card}>
    <View style={styles.stripe} />
    <View style={styles.line}>
      <View style={styles.signature}>
        {bars.map((backgroundColor, i) => (
          <View key={i} style={[styles.bar, { backgroundColor }]} />
        ))}
      </View>
      <View style={styles.code}>
        <ZofMediumText fontSize={16}>{code}</ZofMediumText>
      </View>
    </View>
  </CardFaceGradient>
);

/**
 * The width, height and corners equal those of the large card in `CardFront`, so the two faces
 * match.
 */
const styles = StyleSheet.create({
  card: { width: 300, height: 175, paddingTop: 24, borderRadius: 15, boxShadow: softShadow },
  stripe: { height: 36, backgroundColor: ThemeColors.darkGrey },
  line: { flexDirection: 'row', alignItems: 'center', columnGap: 10, marginTop: 22, paddingHorizontal: 20 },
  signature: { flex: 1 },
  bar: { height: 9 },
  code: {
    width: 60,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: ThemeColors.white,
  },
});
