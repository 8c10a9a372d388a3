import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { ZofText } from '../text';
import { ThemeColors } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

export interface LabeledTextInputProps extends TextFieldProps {
  label?: string;
  styleLabel?: StyleProp<TextStyle>;
}

/** A text field below its label. `style` replaces the default style, instead of being merged with it. */
export const LabeledTextInput = ({ label, styleLabel, style, ...rest }: LabeledTextInputProps) => (
  <View style={styles.block}>
    {!!label && <ZofText style={[styles.label, styleLabel]}>{label}</ZofText>}
    <TextField accessibilityLabel={label} {...rest} style={style ?? styles.input} />
  </View>
);

const styles = StyleSheet.create({
  block: { paddingVertical: 10 },
  label: { fontSize: 16, color: ThemeColors.fontColorGray },
  input: { height: 45, fontSize: 20, borderBottomWidth: 1, borderBottomColor: ThemeColors.fontColorGray },
});
