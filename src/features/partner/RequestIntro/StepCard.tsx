/*
 * Draws one card of the explanation: a chip with the number of the step, the text, and a picture
 * on a white ground. The card and its chip share two colours, which change places from one step to
 * the next.
 */
import { StyleSheet, View } from 'react-native';
import { RemotePicture } from '~/ui/RemotePicture';
import { ZofBoldText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

const colours = ['#7FB2AC', '#A7D6A3'] as const;

interface StepCardProps {
  /** The first step is 1. */
  step: number;
  text: string;
  picture: string;
}

export function StepCard({ step, text, picture }: StepCardProps) {
  // Odd steps take the pair as it stands, even steps take it swapped. Step 1 is a #7FB2AC card
  // with a #A7D6A3 chip, and step 2 is the reverse.
  const [ground, other] = step % 2 ? colours : [colours[1], colours[0]];
  return (
    <View style={[styles.card, { backgroundColor: ground }]}>
      <View style={[styles.chip, { backgroundColor: other }]}>
        <ZofBoldText style={styles.number}>PASO {step}</ZofBoldText>
      </View>
      <ZofText style={styles.text}>{text}</ZofText>
      <View style={styles.picture}>
        <RemotePicture source={picture} contentFit="contain" style={styles.drawing} />
      </View>
    </View>
  );
}

/**
 * The chip has an absolute position, so it takes no room in the row and sticks out 12 above the
 * card. Cards in a list need a larger gap than that, or a chip would cover the card before it.
 */
const styles = StyleSheet.create({
  card: {
    width: '95%',
    height: 150,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 10,
    paddingHorizontal: 10,
    borderRadius: 15,
  },
  // Overlaps the upper edge of the card.
  chip: {
    position: 'absolute',
    top: -12,
    left: -4,
    width: 120,
    paddingVertical: 4,
    alignItems: 'center',
    borderRadius: 15,
  },
  number: { fontSize: 18, color: ThemeColors.black },
  text: { flex: 1, paddingTop: 14, fontSize: 14, lineHeight: 19, color: ThemeColors.black },
  picture: { padding: 10, borderRadius: 12, backgroundColor: ThemeColors.white },
  drawing: { width: 110, height: 110 },
});
