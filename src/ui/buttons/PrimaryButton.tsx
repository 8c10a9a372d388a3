import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Loader } from '../layout/Loader';
import { Picture, type PictureProps } from '../Picture';
import { ButtonPress } from '../press';
import { ZofMediumText } from '../text';
import { ThemeColors } from '../theme';

export interface PrimaryButtonProps {
  text: string;
  onPress?: () => unknown;
  disabled?: boolean;
  loading?: boolean;
  /** Grey, but still to be pressed. */
  active?: boolean;
  icon?: PictureProps['name'];
  iconRight?: boolean;
  loaderColor?: string;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Takes the place of the grey fill. */
  disabledStyle?: StyleProp<ViewStyle>;
  textDisabledStyle?: StyleProp<TextStyle>;
  iconStyle?: PictureProps['style'];
  disabledIconStyle?: PictureProps['style'];
}

export function PrimaryButton(props: PrimaryButtonProps) {
  const { text, disabled = false, loading = false, icon, iconRight = false } = props;
  const picture = icon && (
    <Picture
      name={icon}
      size={20}
      tint={ThemeColors.lightGray}
      style={(disabled && props.disabledIconStyle) || props.iconStyle}
    />
  );
  return (
    <ButtonPress
      label={text}
      onPress={props.onPress}
      disabled={disabled || loading}
      aria-busy={loading}
      style={[
        styles.box,
        props.active && styles.grey,
        props.style,
        props.buttonStyle,
        disabled && (props.disabledStyle ?? styles.grey),
      ]}
    >
      {loading ? (
        <Loader size="small" color={props.loaderColor ?? 'white'} />
      ) : (
        <View style={styles.row}>
          {!iconRight && picture}
          <ZofMediumText
            numberOfLines={2}
            fontSize={14}
            style={[styles.text, (disabled && props.textDisabledStyle) || props.textStyle]}
          >
            {text}
          </ZofMediumText>
          {iconRight && picture}
        </View>
      )}
    </ButtonPress>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 43,
    minWidth: 90,
    borderRadius: 11,
    paddingHorizontal: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.zofRed,
  },
  grey: { backgroundColor: ThemeColors.fontColorGray },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  text: { flexShrink: 1, textAlign: 'center', color: ThemeColors.lightGray },
});
