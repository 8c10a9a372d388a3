import { LabeledTextInput, type LabeledTextInputProps } from './LabeledTextInput';

/** For names: a single space counts as empty. */
export const NameField = ({ onChangeText, ...rest }: LabeledTextInputProps) => (
  <LabeledTextInput {...rest} onChangeText={(text) => onChangeText?.(text === ' ' ? '' : text)} />
);
