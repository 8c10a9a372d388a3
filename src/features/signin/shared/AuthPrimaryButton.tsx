/*
 * Gives `PrimaryButton` the fixed corners, colours and text size of the sign-in, and leaves its
 * width, its outer style and the remaining properties to the caller.
 */
import { StyleSheet, type DimensionValue } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '~/ui/buttons/PrimaryButton';
import { ThemeColors } from '~/ui/theme';

/**
 * The three omitted styles are set after `...rest`, where a caller's value would be lost without a
 * word. The type turns such a value into an error.
 */
interface AuthPrimaryButtonProps extends Omit<
  PrimaryButtonProps,
  'active' | 'textStyle' | 'disabledStyle' | 'textDisabledStyle'
> {
  /** Overrides the width in `buttonStyle`. */
  width?: DimensionValue;
}

/** The main button on the pages of the sign-in and the registration. */
export const AuthPrimaryButton = ({ width = 200, style, buttonStyle, ...rest }: AuthPrimaryButtonProps) => (
  <PrimaryButton
    {...rest}
    style={[styles.box, style]}
    buttonStyle={[buttonStyle, { width }]}
    disabledStyle={styles.disabled}
    textStyle={styles.text}
    textDisabledStyle={styles.textDisabled}
  />
);

const styles = StyleSheet.create({
  box: { borderRadius: 15 },
  disabled: { backgroundColor: ThemeColors.disabledGrey },
  text: { fontSize: 14, color: ThemeColors.white },
  textDisabled: { fontSize: 14, color: ThemeColors.warmGray },
});
