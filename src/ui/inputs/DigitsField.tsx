import { LabeledTextInput, type LabeledTextInputProps } from './LabeledTextInput';

/** What isn't a digit goes at once; `maxLength` counts those that stay, also of a text that is pasted. */
export const DigitsField = ({ onChangeText, maxLength, ...rest }: LabeledTextInputProps) => (
  <LabeledTextInput
    keyboardType="number-pad"
    {...rest}
    onChangeText={(text) => onChangeText?.(text.replace(/\D/g, '').slice(0, maxLength))}
  />
);
