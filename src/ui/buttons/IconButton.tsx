/*
 * Draws a picture with an optional text beside it inside one pressable area. `color` tints the
 * picture and colours the text, and both keep their defaults without it. The visible text also
 * serves as the accessible name unless a separate one is given.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { Picture, type PictureProps } from '../Picture';
import { ButtonPress } from '../press';
import { ZofBoldText, ZofLightText } from '../text';

/** The type demands one of the two, because a button without text needs an accessible name. */
type Named = { label: string; accessibilityLabel?: string } | { label?: string; accessibilityLabel: string };

type IconButtonProps = Named & {
  icon: PictureProps['name'];
  onPress?: () => unknown;
  color?: string;
  fontSize?: number;
  bold?: boolean;
  small?: boolean;
  /**
   * Wins over `small`: with both set the picture is 20 wide, with `small` alone 15, with neither
   * 25.
   */
  medium?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * The `!!` before the text turns an empty label into `false`, because a bare string must not stand
 * outside a text component.
 */
export function IconButton({ icon, label, color, medium, small, bold, ...props }: IconButtonProps) {
  const Label = bold ? ZofBoldText : ZofLightText;
  return (
    <ButtonPress
      label={props.accessibilityLabel ?? label}
      onPress={props.onPress}
      disabled={props.disabled}
      style={[styles.area, props.style]}
    >
      <Picture name={icon} size={medium ? 20 : small ? 15 : 25} tint={color} />
      {!!label && (
        <Label fontSize={props.fontSize} style={[styles.label, color !== undefined && { color }]}>
          {label}
        </Label>
      )}
    </ButtonPress>
  );
}

const styles = StyleSheet.create({
  area: { minWidth: 45, height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { marginLeft: 5 },
});
