/*
 * Lays out a labelled input for the ticket form and marks it when there is an error. Props that it
 * doesn't use itself go on to `TextField`, so callers set the keyboard, value and handlers as they
 * would there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckedField, errorRed } from '~/ui/inputs/CheckedField';
import { TextField, type TextFieldProps } from '~/ui/inputs/TextField';
import { ZofMediumText } from '~/ui/text';
import { fitFontSize, ThemeColors } from '~/ui/theme';

interface TicketFieldProps extends TextFieldProps {
  /**
   * Also the accessibility label of the input, by which the tests find it. A caller's own
   * `accessibilityLabel` would replace it, since the other props are spread later.
   */
  label: string;
  /** Shown to the right of the label. */
  aside?: ReactNode;
  /**
   * Undefined or empty means that the field keeps its normal border.
   */
  error?: string;
}

/** A text field with its label above it and an error below it. */
export const TicketField = ({ label, aside, error, style, ...rest }: TicketFieldProps) => (
  <View style={styles.field}>
    <View style={styles.head}>
      <ZofMediumText fontSize={14} style={styles.label}>
        {label}
      </ZofMediumText>
      {aside}
    </View>
    <CheckedField error={error}>
      <TextField
        accessibilityLabel={label}
        {...rest}
        style={[styles.box, !!error && styles.refused, rest.multiline && styles.tall, style]}
      />
    </CheckedField>
  </View>
);

/**
 * Later styles win, so `refused` and `tall` must follow `box`: a multiline field gets the height
 * 150 instead of 46. The caller's `style` comes last and can override them all.
 */
const styles = StyleSheet.create({
  field: { rowGap: 6 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 8 },
  label: { flexShrink: 1 },
  box: {
    height: 46,
    paddingHorizontal: 14,
    fontSize: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: ThemeColors.fontColorGray,
    backgroundColor: ThemeColors.white,
  },
  refused: { borderColor: errorRed },
  tall: { height: 150, paddingVertical: 12, lineHeight: fitFontSize(21), textAlignVertical: 'top' },
});
