import { StyleSheet, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native';
import { ButtonBox } from '../../../ui/buttons/ButtonBox';
import { Picture, type PictureProps } from '../../../ui/Picture';
import { ThemeColors } from '../../../ui/theme';

interface AuthPrimaryButtonProps {
  text: string;
  onPress?: () => unknown;
  loading?: boolean;
  disabled?: boolean;
  /** Wins over any width in a style. */
  width?: DimensionValue;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  icon?: PictureProps['name'];
  iconRight?: boolean;
  iconStyle?: PictureProps['style'];
  disabledIconStyle?: PictureProps['style'];
}

export const AuthPrimaryButton = ({ width = 200, disabled, icon, ...props }: AuthPrimaryButtonProps) => (
  <ButtonBox
    text={props.text}
    textStyle={[styles.text, disabled && styles.textDisabled]}
    icon={
      icon && (
        <Picture
          name={icon}
          size={20}
          tint={ThemeColors.white}
          style={(disabled && props.disabledIconStyle) || props.iconStyle}
        />
      )
    }
    iconRight={props.iconRight}
    loading={props.loading}
    loaderColor={ThemeColors.white}
    disabled={disabled}
    onPress={props.onPress}
    style={[styles.box, props.style, props.buttonStyle, disabled && styles.disabled, { width }]}
  />
);

const styles = StyleSheet.create({
  box: { borderRadius: 15, backgroundColor: ThemeColors.zofRed },
  disabled: { backgroundColor: ThemeColors.disabledGrey },
  text: { fontSize: 14, color: ThemeColors.white },
  textDisabled: { color: ThemeColors.warmGray },
});
