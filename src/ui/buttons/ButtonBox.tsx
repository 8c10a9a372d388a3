import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Loader } from '../layout/Loader';
import { ButtonPress } from '../press';
import { ZofMediumText } from '../text';

interface ButtonBoxProps {
  text: string;
  /** The accessible name, for a text that is only complete with its icon. */
  label?: string;
  textStyle: StyleProp<TextStyle>;
  icon?: ReactNode;
  iconRight?: boolean;
  loading?: boolean;
  loaderColor: string;
  loaderSize?: 'small' | 'large';
  disabled?: boolean;
  onPress?: () => unknown;
  style: StyleProp<ViewStyle>;
}

/** The least height that a finger can hit easily. */
const TOUCH = 44;

/** How far touches beyond the edges count, so that a lower button is as easy to hit as the others. */
function roomAround(style: StyleProp<ViewStyle>): number | undefined {
  const { height } = StyleSheet.flatten(style) ?? {};
  return typeof height === 'number' && height < TOUCH ? (TOUCH - height) / 2 : undefined;
}

/** The base of the filled, the outlined and the text button: icon and text in a row, or the spinner. */
export const ButtonBox = (props: ButtonBoxProps) => (
  <ButtonPress
    label={props.label ?? props.text}
    onPress={props.onPress}
    disabled={props.disabled}
    loading={props.loading}
    hitSlop={roomAround(props.style)}
    style={[styles.box, props.style]}
  >
    {props.loading ? (
      <Loader size={props.loaderSize ?? 'small'} color={props.loaderColor} />
    ) : (
      <View style={[styles.row, props.iconRight && styles.iconRight]}>
        {props.icon}
        {!!props.text && (
          <ZofMediumText numberOfLines={2} style={[styles.text, props.textStyle]}>
            {props.text}
          </ZofMediumText>
        )}
      </View>
    )}
  </ButtonPress>
);

const styles = StyleSheet.create({
  box: { height: TOUCH, paddingHorizontal: 10, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  iconRight: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, textAlign: 'center' },
});
