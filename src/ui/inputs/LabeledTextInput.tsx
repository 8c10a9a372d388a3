import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';
import { CheckedField, errorRed } from './CheckedField';
import { TextField, type TextFieldProps } from './TextField';

export interface LabeledTextInputProps extends TextFieldProps {
  label?: string;
  styleLabel?: StyleProp<TextStyle>;
  /** What is missing or wrong. */
  error?: string;
}

/** A text field below its label. `style` replaces the default style, instead of being merged with it. */
export const LabeledTextInput = ({ label, styleLabel, error, style, ...rest }: LabeledTextInputProps) => (
  <CheckedField error={error} style={[styles.block, !!error && styles.withError]}>
    {!!label && <ZofText style={[styles.label, styleLabel]}>{label}</ZofText>}
    <TextField
      accessibilityLabel={label}
      {...rest}
      style={[style ?? styles.input, !!error && styles.refused]}
    />
  </CheckedField>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 10 },
  // The error takes most of its height from here, so that the fields below hardly move.
  withError: { paddingBottom: 0 },
  label: { fontSize: 16, color: ThemeColors.fontColorGray },
  input: { height: 45, fontSize: 20, borderBottomWidth: 1, borderBottomColor: ThemeColors.fontColorGray },
  refused: { borderBottomColor: errorRed },
});
