/*
 * Restyles `PrimaryButton` as a dark button with white text and passes the press and the disabled
 * state on unchanged.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { ThemeColors } from '../theme';
import { PrimaryButton } from './PrimaryButton';

interface SecondaryButtonProps {
  text: string;
  onPress?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/**
 * `style` is given twice, because `disabledStyle` is applied after `buttonStyle`. Without the
 * second one the grey would cover the caller's own background while disabled.
 */
export const SecondaryButton = ({ style, textStyle, ...rest }: SecondaryButtonProps) => (
  <PrimaryButton
    {...rest}
    buttonStyle={[styles.dark, style]}
    disabledStyle={[styles.grey, style]}
    textStyle={[styles.text, textStyle]}
  />
);

const styles = StyleSheet.create({
  dark: { backgroundColor: ThemeColors.darkGrey },
  grey: { backgroundColor: ThemeColors.fontColorGray },
  text: { fontSize: 15, color: ThemeColors.white },
});
