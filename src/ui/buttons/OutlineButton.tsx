/*
 * Draws a white button with a coloured border by handing the styles, the icon and the spinner
 * colour to `ButtonBox`. `color` replaces the default red of border, text and spinner, while the
 * icon follows its own order of colours in `tintOf`.
 */
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { ThemeColors } from '../theme';
import { ButtonBox } from './ButtonBox';

export interface OutlineButtonProps {
  text: string;
  /** The accessible name, for a text that is only complete with its icon. */
  label?: string;
  onPress?: () => unknown;
  loading?: boolean;
  disabled?: boolean;
  icon?: PictureProps['name'];
  iconRight?: boolean;
  iconSize?: number;
  iconColor?: string;
  /** The icon keeps its own colours. */
  iconNoColor?: boolean;
  iconStyle?: PictureProps['style'];
  /** The colour of border, text and spinner. */
  color?: string;
  textColor?: string;
  styleText?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/**
 * The first truthy value wins. With `iconRight` and `color` 'blue' the icon is blue, even while
 * disabled. With the icon on the left `color` plays no part: a disabled button gives black, an
 * enabled one `iconColor` or else red.
 */
const tintOf = ({ iconNoColor, iconRight, color, disabled, iconColor }: OutlineButtonProps) => {
  if (iconNoColor) return undefined;
  return (iconRight && color) || (disabled && ThemeColors.black) || iconColor || ThemeColors.zofRed;
};

/**
 * Later entries in a style array win, so their order matters. The disabled box style stands last,
 * and its grey beats `color` and the caller's styles. In the text the explicit colour stands last,
 * so it also stays while the button is disabled.
 */
export function OutlineButton(props: OutlineButtonProps) {
  const { color, disabled, icon } = props;
  const textColor = color ?? props.textColor;
  return (
    <ButtonBox
      text={props.text}
      label={props.label}
      textStyle={[
        styles.text,
        props.styleText,
        disabled && styles.textDisabled,
        textColor !== undefined && { color: textColor },
      ]}
      icon={
        icon && (
          <Picture name={icon} size={props.iconSize ?? 20} tint={tintOf(props)} style={props.iconStyle} />
        )
      }
      iconRight={props.iconRight}
      loading={props.loading}
      loaderColor={color ?? ThemeColors.zofRed}
      disabled={disabled}
      onPress={props.onPress}
      style={[
        styles.box,
        color !== undefined && { borderColor: color },
        props.style,
        props.buttonStyle,
        disabled && styles.disabled,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  box: {
    minWidth: 200,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: ThemeColors.zofRed,
    backgroundColor: ThemeColors.white,
  },
  disabled: { borderColor: ThemeColors.fontColorGray, backgroundColor: ThemeColors.fontColorGray },
  text: { fontSize: 13, color: ThemeColors.zofRed },
  textDisabled: { color: ThemeColors.white },
});
