import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { keepsFocus } from '~/platform/input';
import { ZofLightText, ZofMediumText } from '../text';
import { ThemeColors } from '../theme';
import { TextField, type TextFieldProps } from './TextField';

export interface FormFieldProps extends TextFieldProps {
  label?: string;
  /** After the label, in a lighter hand. */
  hint?: string;
  /** What is in it can't be sent: the line turns red, and `remark` says why. */
  failed?: boolean;
  remark?: string;
  /** At the end of the line: an eye, a light bulb. */
  control?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text on a line, under its label. */
export const FormField = ({
  label,
  hint,
  failed,
  remark,
  control,
  containerStyle,
  style,
  ...rest
}: FormFieldProps) => (
  <View style={containerStyle}>
    {!!label && <FieldLabel text={label} hint={hint} remark={failed ? remark : undefined} />}
    <FieldLine control={control} style={failed && (remark ? styles.refused : styles.failed)}>
      <TextField accessibilityLabel={label} {...rest} style={[styles.input, style]} />
    </FieldLine>
  </View>
);

interface FieldLineProps {
  control?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What is written on the line, and the control at its end. */
export const FieldLine = ({ control, style, children }: FieldLineProps) => (
  <View style={[styles.line, style]}>
    {children}
    {!!control && (
      <View {...keepsFocus} style={styles.control}>
        {control}
      </View>
    )}
  </View>
);

interface FieldLabelProps {
  text: string;
  hint?: string;
  remark?: string;
}

/** For what isn't a text but stands among such fields. */
export const FieldLabel = ({ text, hint, remark }: FieldLabelProps) => (
  <View style={styles.label}>
    <ZofMediumText fontSize={14}>{text}</ZofMediumText>
    {!!hint && <ZofLightText fontSize={13}>{hint}</ZofLightText>}
    {!!remark && (
      <ZofMediumText fontSize={13} accessibilityLiveRegion="polite" style={styles.remark}>
        {remark}
      </ZofMediumText>
    )}
  </View>
);

const styles = StyleSheet.create({
  label: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5 },
  remark: { color: ThemeColors.error },
  line: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.darkGrey,
  },
  failed: { borderBottomColor: '#ba0d0d' },
  refused: { borderBottomColor: ThemeColors.error },
  // Its picture ends where the line does.
  control: { marginRight: -12 },
  input: { flex: 1, minWidth: 0, height: 44, paddingHorizontal: 0, paddingVertical: 8, fontSize: 16 },
});
