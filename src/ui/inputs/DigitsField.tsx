import { LabeledTextInput, type LabeledTextInputProps } from './LabeledTextInput';

/**
 * Removes everything that isn't a digit. `maxLength` counts only the digits, so
 * that a pasted text with dots isn't cut off.
 */
export const DigitsField = ({ onChangeText, maxLength, ...rest }: LabeledTextInputProps) => (
  <LabeledTextInput
    keyboardType="number-pad"
    {...rest}
    onChangeText={(text) => onChangeText?.(text.replace(/\D/g, '').slice(0, maxLength))}
  />
);
