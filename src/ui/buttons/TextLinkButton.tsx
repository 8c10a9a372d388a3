/*
 * Draws a text, with an optional icon, as a button by handing both to `ButtonBox` with hardly any
 * box style. The text turns grey while the button is disabled, but the tint of the icon doesn't
 * depend on that state.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { ThemeColors } from '../theme';
import { ButtonBox } from './ButtonBox';

interface TextLinkButtonProps {
  text: string;
  onPress?: () => unknown;
  icon?: PictureProps['name'];
  iconRight?: boolean;
  /** White by default, for dark backgrounds. */
  iconTint?: string;
  /**
   * Also used while the button is disabled if there is no `disabledIconStyle`.
   */
  iconStyle?: PictureProps['style'];
  /** Used instead of `iconStyle` while the button is disabled. */
  disabledIconStyle?: PictureProps['style'];
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after `style`, so it wins where both set the same property.
   */
  buttonStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
  /**
   * To make the icon look disabled too, the caller has to pass `disabledIconStyle`.
   */
  disabled?: boolean;
}

/** A button without background and border. */
export const TextLinkButton = ({ icon, disabled, ...props }: TextLinkButtonProps) => (
  <ButtonBox
    text={props.text}
    textStyle={[styles.text, disabled && styles.disabled]}
    icon={
      icon && (
        <Picture
          name={icon}
          size={20}
          tint={props.iconTint ?? ThemeColors.white}
          style={(disabled && props.disabledIconStyle) || props.iconStyle}
        />
      )
    }
    iconRight={props.iconRight}
    loading={props.loading}
    loaderColor={ThemeColors.disabledGrey}
    loaderSize="large"
    disabled={disabled}
    onPress={props.onPress}
    style={[styles.box, props.style, props.buttonStyle]}
  />
);

const styles = StyleSheet.create({
  box: { borderRadius: 15 },
  text: { fontSize: 16, color: ThemeColors.zofRed },
  disabled: { color: ThemeColors.warmGray },
});
