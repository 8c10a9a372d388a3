/*
 * Gives `TextField` a rounded, centred look with defaults for numbers. The caller's props follow
 * those defaults, so `DateMaskField` can ask for another keyboard, and a passed `style` is applied
 * over the field's own.
 */
import { StyleSheet } from 'react-native';
import { TextField, type TextFieldProps } from '~/ui/inputs/TextField';
import { softShadow } from '~/ui/layout/shadow';
import { ThemeColors } from '~/ui/theme';

/** A field for a number or a date. */
export const RoundField = ({ style, ...rest }: TextFieldProps) => (
  <TextField keyboardType="numeric" returnKeyType="done" {...rest} style={[styles.field, style]} />
);

const styles = StyleSheet.create({
  field: {
    height: 45,
    paddingHorizontal: 15,
    borderRadius: 20,
    fontSize: 16,
    textAlign: 'center',
    backgroundColor: ThemeColors.white,
    boxShadow: softShadow,
  },
});
