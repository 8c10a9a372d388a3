/*
 * Draws an underlined grey text inside a pressable area that is larger than the text itself.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ButtonPress } from '../press';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';

interface UnderlinedLinkButtonProps {
  text: string;
  /** The accessible name, for a text that is only clear beside the other texts of the page. */
  label?: string;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied over the default text style, so a caller can change the colour and keep the underline.
   */
  textStyle?: StyleProp<TextStyle>;
}

export const UnderlinedLinkButton = ({
  text,
  label,
  onPress,
  style,
  textStyle,
}: UnderlinedLinkButtonProps) => (
  <ButtonPress label={label} onPress={onPress} style={[styles.area, style]}>
    <ZofText style={[styles.text, textStyle]}>{text}</ZofText>
  </ButtonPress>
);

/**
 * The area is 45 high although the text has size 13, so a single short word is still easy to hit.
 */
const styles = StyleSheet.create({
  area: { minWidth: 45, height: 45, justifyContent: 'center' },
  text: { fontSize: 13, color: ThemeColors.warmGray, textDecorationLine: 'underline' },
});
