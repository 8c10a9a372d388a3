/*
 * Draws a small card with a picture of a person and three bars in place of lines of text. It takes
 * no props, so what the buyer types doesn't appear on it.
 */
import { StyleSheet, View } from 'react-native';
import { softShadow } from '~/ui/layout/shadow';
import { Picture } from '~/ui/Picture';
import { CardFaceGradient, cardTones } from '../shared/CardFaceGradient';

/** A drawing of an identity card, above the field for the buyer's document number. */
export const CardId = () => (
  <CardFaceGradient colors={[cardTones[1], cardTones[1]]} style={styles.card}>
    <Picture name="User-gris" size={84} />
    <View style={styles.lines}>
      {(['100%', '100%', '60%'] as const).map((width, i) => (
        <View key={i} style={[styles.bar, { width }]} />
      ))}
    </View>
  </CardFaceGradient>
);

/**
 * With the picture at 84, the padding and the gap leave 148 of the 300 for the bars, so the short
 * one is about 89 wide.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    height: 175,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 20,
    padding: 24,
    borderRadius: 15,
    boxShadow: softShadow,
  },
  lines: { flex: 1, rowGap: 14 },
  bar: { height: 12, borderRadius: 6, backgroundColor: 'rgb(211,203,197)' },
});
