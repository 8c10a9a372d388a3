/*
 * Draws a size as a round button that turns red when it is chosen.
 */
import { StyleSheet } from 'react-native';
import { Press } from '~/ui/press';
import { ZofMediumText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';

interface SizeCircleProps {
  name: string;
  /** The diameter. */
  width: number;
  /**
   * Undefined makes it a plain button. False makes it a checkbox that isn't checked, so the two
   * aren't interchangeable.
   */
  chosen?: boolean;
  onPress: () => unknown;
}

/**
 * Names of more than 4 characters shrink with the circle: at a width of 50 the font size is 50 *
 * 0.22 = 11, and it never exceeds 15.
 */
export const SizeCircle = ({ name, width, chosen, onPress }: SizeCircleProps) => (
  <Press
    accessibilityRole={chosen === undefined ? 'button' : 'checkbox'}
    aria-checked={chosen}
    label={name}
    onPress={onPress}
    style={[styles.circle, { width, height: width, borderRadius: width / 2 }, chosen && styles.chosen]}
  >
    <ZofMediumText
      fontSize={name.length > 4 ? Math.min(15, width * 0.22) : 15}
      numberOfLines={2}
      style={[styles.name, chosen && styles.chosenName]}
    >
      {name}
    </ZofMediumText>
  </Press>
);

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 3,
    backgroundColor: ThemeColors.mediumGray,
  },
  chosen: { backgroundColor: ThemeColors.zofRed },
  name: { textAlign: 'center' },
  chosenName: { color: ThemeColors.white },
});
