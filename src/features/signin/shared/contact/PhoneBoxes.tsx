import { useRef, type Ref } from 'react';
import { StyleSheet, View, type DimensionValue } from 'react-native';
import { withoutGaps, type PhoneMarks, type PhoneParts } from '~/base/fieldRules';
import { FormField, type FormFieldProps } from '~/ui/inputs/FormField';
import type { FieldRef } from '~/ui/inputs/TextField';
import { ZofLightText } from '~/ui/text';

interface PhoneBoxesProps {
  parts: PhoneParts;
  marks: PhoneMarks;
  onChange: (parts: PhoneParts) => void;
  /** Called when the user presses "send" on the keyboard in the last box. */
  onSubmit?: () => unknown;
}

/** A phone number, typed in three parts. */
export function PhoneBoxes({ parts, marks, onChange, onSubmit }: PhoneBoxesProps) {
  const areaCode = useRef<FieldRef>(null);
  const number = useRef<FieldRef>(null);
  const box = (part: keyof PhoneParts, digits: number) => ({
    value: parts[part],
    // Dashes and blanks take no room from the digits.
    maxLength: digits + parts[part].length - withoutGaps(parts[part]).length,
    failed: marks[part],
    onChangeText: (text: string) => onChange({ ...parts, [part]: text }),
  });
  return (
    <View style={styles.row}>
      <Box
        {...box('countryCode', 4)}
        {...leadsOn}
        caption="Cód País"
        width="22%"
        onSubmitEditing={() => areaCode.current?.focus()}
      />
      <Box
        // One more than the longest code, because many people type its 0.
        {...box('areaCode', 5)}
        {...leadsOn}
        inputRef={areaCode}
        caption="Cód área"
        placeholder="Sin 0"
        width="22%"
        onSubmitEditing={() => number.current?.focus()}
      />
      <Box
        {...box('number', 10)}
        inputRef={number}
        caption="Número"
        returnKeyType={onSubmit ? 'send' : 'done'}
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const leadsOn = { returnKeyType: 'next', submitBehavior: 'submit' } as const;

interface BoxProps extends FormFieldProps {
  caption: string;
  /** Without a width the box fills the rest of the row. */
  width?: DimensionValue;
  inputRef?: Ref<FieldRef>;
}

const Box = ({ caption, width, ...field }: BoxProps) => (
  <View style={width ? { width } : styles.rest}>
    <FormField accessibilityLabel={caption} keyboardType="phone-pad" style={styles.text} {...field} />
    <ZofLightText fontSize={13} style={styles.caption}>
      {caption}
    </ZofLightText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 16 },
  rest: { flex: 1 },
  text: { textAlign: 'center' },
  caption: { marginTop: 6, textAlign: 'center' },
});
