/*
 * Draws a colour as a circle, with a check mark when selected and its name if wanted. One value
 * stands for several colours and gets a gradient instead of a plain background. The same content
 * is wrapped in a checkbox if it can be pressed, otherwise in a view that is announced as an
 * image.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Picture } from '../Picture';
import { Press } from '../press';
import { ZofMediumText } from '../text';

interface ColorSwatchProps {
  color?: { hex: string; name: string } | null;
  selected?: boolean;
  /** Without `onPress` the colour is only shown. */
  onPress?: () => unknown;
  /**
   * The diameter of the circle. The check mark is half as large.
   */
  size?: number;
  withText?: boolean;
  /** Shows the name below the circle instead of beside it. */
  col?: boolean;
}

/** Not a real colour: the server sends this value for products of several colours. */
const MULTICOLOUR = '#gggggg';
/** On a dark colour the check mark has to be white. */
const isDark = (hex: string): boolean => {
  // Reads the pairs of hex digits as numbers from 0 to 255; a pair that isn't found counts as 0.
  const [red = 0, green = 0, blue = 0] = (hex.match(/[\da-f]{2}/gi) ?? []).map((part) => parseInt(part, 16));
  // The weights add up to 1, so the result also lies between 0 and 255. '#ff0000' gives 76.5 and
  // is dark, '#2fc9e2' gives 157.3 and isn't.
  return 0.3 * red + 0.6 * green + 0.1 * blue < 128;
};

const rainbow = [
  '#ff0000',
  '#ff9a00',
  '#d0de21',
  '#4fdc4a',
  '#3fdad8',
  '#2fc9e2',
  '#1c7fee',
  '#5f15f2',
  '#ba0cf8',
  '#fb07d9',
  '#ff0000',
] as const;

export function ColorSwatch({ color, selected, onPress, size = 50, withText = true, col }: ColorSwatchProps) {
  if (!color) return null;
  const several = color.hex === MULTICOLOUR;
  const circle = [styles.circle, { width: size, height: size, borderRadius: size / 2 }];
  // `several` is checked first because '#gggggg' has no hex digits: `isDark` would count it as
  // black and turn the mark white.
  const check = selected && (
    <Picture name="check/check" size={size / 2} tint={!several && isDark(color.hex) ? 'white' : undefined} />
  );
  const style = [styles.box, !col && styles.beside, several && { minWidth: size + 50 }];
  const content = (
    <>
      {several ? (
        <LinearGradient colors={rainbow} style={circle}>
          {check}
        </LinearGradient>
      ) : (
        <View style={[circle, { backgroundColor: color.hex }]}>{check}</View>
      )}
      {withText && (
        <ZofMediumText fontSize={several ? size / 3.5 : undefined} style={styles.name}>
          {color.name}
        </ZofMediumText>
      )}
    </>
  );
  // A small circle gets a touch area of 44: with a size of 30, `hitSlop` adds 7 on each side.
  return onPress ? (
    <Press
      label={color.name}
      accessibilityRole="checkbox"
      aria-checked={!!selected}
      hitSlop={size < 44 ? (44 - size) / 2 : undefined}
      onPress={onPress}
      style={style}
    >
      {content}
    </Press>
  ) : (
    <View accessible accessibilityRole="image" accessibilityLabel={color.name} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  beside: { flexDirection: 'row' },
  circle: { marginHorizontal: 4, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  name: { textAlign: 'center' },
});
