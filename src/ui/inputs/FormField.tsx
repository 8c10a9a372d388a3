import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { keepsFocus } from '~/platform/input';
import { ReadAloud } from '../layout/ReadAloud';
import { ZofLightText, ZofMediumText } from '../text';
import { ThemeColors } from '../theme';
import { errorRed } from './CheckedField';
import { TextField, type TextFieldProps } from './TextField';

export interface FormFieldProps extends TextFieldProps {
  label?: string;
  /** Shown after the label, in a lighter font. */
  hint?: string;
  /** The value is wrong: the line turns red, and `remark` says why. */
  failed?: boolean;
  remark?: string;
  /** A button at the end of the line, for example an eye or a light bulb. */
  control?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A text field with a line below it and its label above it. */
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

/** The line of a field, with `control` at its end. */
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

/** The label of a field. Also for controls between the fields that aren't text fields themselves. */
export const FieldLabel = ({ text, hint, remark }: FieldLabelProps) => (
  <View style={styles.label}>
    <ZofMediumText fontSize={14}>{text}</ZofMediumText>
    {!!hint && <ZofLightText fontSize={13}>{hint}</ZofLightText>}
    <ReadAloud says={remark}>
      {!!remark && (
        <ZofMediumText fontSize={13} style={styles.remark}>
          {remark}
        </ZofMediumText>
      )}
    </ReadAloud>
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
  failed: { borderBottomColor: errorRed },
  refused: { borderBottomColor: ThemeColors.error },
  // So that the icon of the button ends where the line ends.
  control: { marginRight: -12 },
  input: { flex: 1, minWidth: 0, height: 44, paddingHorizontal: 0, paddingVertical: 8, fontSize: 16 },
});
