/*
 * Draws a filled button, red by default, by choosing the styles for its state and handing them to
 * `ButtonBox`. Other components restyle it through its style props, so the order in which these
 * are applied is part of what callers rely on.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { ThemeColors } from '../theme';
import { ButtonBox } from './ButtonBox';

export interface PrimaryButtonProps {
  text: string;
  /** The accessible name, for a button that shows only an icon. */
  label?: string;
  onPress?: () => unknown;
  disabled?: boolean;
  loading?: boolean;
  /** Grey like a disabled button, but it can be pressed. */
  active?: boolean;
  icon?: PictureProps['name'];
  iconRight?: boolean;
  loaderColor?: string;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Used instead of the grey background while the button is disabled. */
  disabledStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces `textStyle` while the button is disabled, it isn't merged with it. Without it
   * `textStyle` stays in use, and the icon styles follow the same rule.
   */
  textDisabledStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
  disabledIconStyle?: PictureProps['style'];
}

/**
 * The disabled box style is added last, so it overrides `style` and `buttonStyle`, but only in the
 * properties it sets: a width from `style` stays. The grey of `active` comes before them, so a
 * background from the caller covers it.
 */
export const PrimaryButton = ({ disabled, icon, ...props }: PrimaryButtonProps) => (
  <ButtonBox
    text={props.text}
    label={props.label}
    textStyle={[styles.text, (disabled && props.textDisabledStyle) || props.textStyle]}
    icon={
      icon && (
        <Picture
          name={icon}
          size={20}
          tint={ThemeColors.lightGray}
          style={(disabled && props.disabledIconStyle) || props.iconStyle}
        />
      )
    }
    iconRight={props.iconRight}
    loading={props.loading}
    loaderColor={props.loaderColor ?? ThemeColors.white}
    disabled={disabled}
    onPress={props.onPress}
    style={[
      styles.box,
      props.active && styles.grey,
      props.style,
      props.buttonStyle,
      disabled && (props.disabledStyle ?? styles.grey),
    ]}
  />
);

const styles = StyleSheet.create({
  box: { minWidth: 90, borderRadius: 11, backgroundColor: ThemeColors.zofRed },
  grey: { backgroundColor: ThemeColors.fontColorGray },
  text: { fontSize: 14, color: ThemeColors.lightGray },
});
